import { skins } from "../look";

/** What heroes wear on other days; each loads when it is first seen. */
export const COSTUMES = skins(`
    1413 总算当主将 skin:normal eye:round brow:3/4.6 mouth:grin blush:0.4 hair:top beard:moustache hat:gold/#8fb49a plume:#f2c14a wear:lamellar/#e8b84a/#f0e2bc cape:#e8b84a weapon:sabre off:round/#c8502f mount:horse/#c88a5a
    1607 元宵巡街 skin:fair eye:hero/#3a5a8a brow:4 mouth:smile blush:0.2 hair:top hat:band/#e8433c wear:plate/#e8433c/#ffe9c0 cape:#f2a43c weapon:spear mount:war/#f6f2ee
    1601 赤兔专车 build:normal skin:red eye:calm brow:4/5.5 mouth:stern blush:0 hair:top beard:long/#3a2a34 hat:guan/#2f8f5c wear:plate/#2f9a62/#23644e cape:#2a8a58 weapon:glaive mount:war/#b83a2a
    1603 空城琴师 build:slim skin:fair eye:calm brow:1/3.2 mouth:smile hair:long beard:three hat:band/#8ac8d8 wear:robe/#8ac8d8/#f4f6f8 weapon:flag/#8ac8d8
    1605 改行相亲 size:1.08 skin:fair eye:fierce/#7a2a8a brow:6 mouth:grin blush:0 hair:long hat:official/#3a2430 plume:#e8433c wear:robe/#d8343c/#f2c14a cape:#a82430 weapon:halberd
    1611 月宫值班 build:slim skin:fair eye:lady/#8a3a6a mouth:small hair:long/#3a2430 hat:flower/#ffe98a plume:#ff8ab0 wear:dress/#e8ecfa/#8a9ad8/#ffe98a weapon:fan/#d8e4ff
    1606 赤壁乐队 build:slim skin:fair eye:hero/#8a3a2a brow:3/3.4 mouth:smile hair:long hat:band/#2a2a3a plume:#e8433c wear:plate/#3a3a4a/#ff8a3c cape:#e8542f weapon:flag/#e8542f
    1610 孔明送的裙子 build:slim skin:pale eye:calm/#5a6a2a brow:5/3.6 mouth:smile blush:0 hair:long/#5a5460 beard:three/#6a6470 hat:flower/#ff9ab0 wear:dress/#e88ab0/#fff2f6/#f2c14a cape:#3a2c52 weapon:fan/#6a5a80
    1510 红妆出嫁 build:slim skin:fair eye:lady/#8a4a2a mouth:smile hair:pony/#5a2f2c hat:tiara plume:#e8433c wear:dress/#d8343c/#f2c14a/#f2c14a weapon:bow quiver
    1412 采莲小船 build:slim skin:fair eye:lady/#3a8a8a mouth:smile hair:buns/#5a3a34 hat:straw/#8ac87a trim:#ffd8e4 wear:dress/#f7a8c0/#f0fff4/#ff9ab0 weapon:fan/#e0fff4
    1504 锦帆船长 skin:tan eye:hero/#2a6a7a brow:5 mouth:grin scar hair:pony/#3a2a2a hat:official/#2a3a5e plume:#3fb8c8 wear:plate/#2a3a5e/#f2c14a/#f2c14a cape:#c83c34 weapon:sabre
    1608 雪夜西凉 skin:fair eye:fierce/#8a5a2a brow:4 mouth:stern blush:0.15 hair:pony hat:fur/#f4f6fa trim:#f6ecd8 wear:plate/#f4f6fa/#8ab8d8 cape:#d8e8f4 weapon:spear mount:war/#f6f2ee
`);
