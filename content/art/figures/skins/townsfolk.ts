import { skins } from "../look";

/** The player: pyjamas, slippers, phone. */
export const LORD = skins(`
    360 主公 skin:fair eye:round/#4a6a8a brow:2 mouth:smile blush:0.5 hair:mid/#3a2f34 wear:pyjamas/#8ac8e8/#f4f4f6 weapon:phone
`);

/** Who strolls through the home town. */
export const WALKERS = skins(`
    1 卖炊饼的 build:fat skin:tan eye:round mouth:smile blush:0.6 hat:band/#e8e0d0 wear:vest/#c88a5a/#f4e8d8 weapon:bun
    2 小顽童 build:small skin:fair eye:round mouth:grin blush:0.7 hair:buns wear:vest/#e8685a/#fff0d8 weapon:jar
    3 王婆婆 build:fat skin:normal eye:old mouth:smile blush:0.6 hair:buns/#d8d4da wear:dress/#9a6a8a/#f0e0e8/#f2c14a weapon:fan
    4 落第书生 build:slim skin:fair eye:calm brow:1 mouth:o hair:top hat:cap/#4a5a7a wear:robe/#a8b8c8/#f4f4f6 weapon:fan
    5 巡街衙役 build:fat eye:round brow:4 mouth:stern beard:moustache hat:official/#3a3a4a wear:lamellar/#5a6a8a/#c83c34 weapon:club
    6 采茶姑娘 build:slim skin:fair eye:lady/#3a7a5a mouth:smile hair:pony hat:straw/#e8d08a wear:dress/#7ac08a/#fff8e8/#f2c14a weapon:jar
    7 老乞丐 build:slim skin:tan eye:old mouth:grin blush:0.5 hair:wild/#c8c4ca beard:full/#d8d4da wear:rags/#8a7a6a/#b8a890 weapon:staff
    8 西域客商 skin:tan eye:hero/#3a7ab8 brow:4 mouth:grin beard:full/#7a4a2a hat:scarf/#5a8ab8 wear:robe/#c8963c/#5a8ab8 weapon:jar/#f2c14a
`);

/** Who runs the shops and services of the two streets. */
export const KEEPERS = skins(`
    100 杜三娘 build:fat skin:fair eye:lady mouth:grin blush:0.6 hair:buns hat:flower/#e8433c wear:dress/#d8584a/#fff0e0/#f2c14a weapon:jar
    101 乔里正 skin:normal eye:old mouth:smile blush:0.4 hair:top/#c8c4ca beard:three/#d8d4da hat:cap/#5a6a5a wear:robe/#8a9a7a/#f0ead8 weapon:staff
    102 管半仙 build:slim skin:pale eye:calm brow:1 mouth:grin blush:0.3 hair:long beard:goatee hat:guan/#4a3a6a wear:robe/#5a4a8a/#f2d27a weapon:flag/#f4f0e0
    103 左鸟叔 build:small skin:tan eye:round mouth:o blush:0.6 hair:bald beard:moustache hat:feather plume:#d8703a wear:vest/#5a8a6a/#f2c14a weapon:jar
    104 摸金老丘 skin:tan eye:old mouth:grin blush:0.2 patch hair:wild/#8a8490 beard:stubble hat:fur/#6a5a4a wear:rags/#6a5a4a/#c8a25a weapon:hammer
    200 糜掌柜 build:fat skin:fair eye:round mouth:smile blush:0.6 hair:top beard:moustache hat:official/#7a4a2a wear:robe/#c8963c/#7a2f3a weapon:jar/#f2c14a
    201 蒲铁匠 size:0.95 build:giant skin:tan eye:fierce brow:4 mouth:smile blush:0.3 hair:bald beard:full wear:bare/#5a4a4a/#c8803a fur:#8a5a3a weapon:hammer
    202 裴镖头 skin:tan eye:hero brow:4 mouth:stern scar hair:pony beard:short hat:band/#2a3a5e wear:lamellar/#3a4a7a/#c8a25a weapon:flag/#e8433c
    203 欧冶婆婆 build:small skin:normal eye:old brow:3 mouth:smile blush:0.5 hair:buns/#f0ece8 hat:band/#c8383a wear:dress/#7a4a5a/#f2c14a/#ff8a3c weapon:hammer
    204 王师傅 skin:normal eye:fierce brow:5 mouth:stern blush:0 hair:top/#8a8490 beard:long/#9a94a0 wear:robe/#4a6a7a/#e8ecf2 weapon:sword
`);
