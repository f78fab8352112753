import { skins } from "../look";

/** Generals who cannot be hired. */
export const GENERALS = skins(`
    201 华雄 build:giant eye:fierce brow:6 mouth:grin blush:0 hair:wild beard:short hat:helm/#7a3a3a plume:#3a2a3a wear:plate/#7a3a3a/#3a2f3a cape:#4a2430 weapon:glaive
    202 颜良 eye:hero brow:6 mouth:stern blush:0 hair:top beard:short hat:wing/#c8923c plume:#e8433c wear:plate/#c8923c/#7a3a34 cape:#a8482a weapon:glaive
    203 文丑 skin:dark eye:fierce brow:5 mouth:fang blush:0 hair:long beard:full hat:helm/#4a5a6a plume:#f2c14a wear:plate/#4a5a6a/#c8923c weapon:spear mount:war/#4a3a40
    204 纪灵 build:fat eye:round brow:5 mouth:stern beard:three hat:cap/#c8a03c wear:lamellar/#c8a03c/#5a3a6a weapon:fork
    205 张宝 build:slim skin:pale eye:fierce brow:5 mouth:open blush:0 hair:long beard:full hat:scarf/#f2c230 wear:robe/#c8902a/#5a3a2a weapon:staff/#8ad8ff trail:#a8e8ff
    206 张梁 build:giant skin:tan eye:fierce brow:6 mouth:open blush:0.2 hair:wild beard:stubble hat:scarf/#f2c230 wear:rags/#8a6a3a/#f2c230 weapon:hammer
    207 李傕 eye:fierce brow:5 mouth:fang blush:0 scar hair:long beard:goatee hat:fur/#5a3a34 trim:#c8b8a0 wear:plate/#5a3a44/#a83a2a weapon:sabre
    208 庞德 eye:fierce brow:6 mouth:stern blush:0 hair:top beard:full hat:helm/#e8e4ea plume:#f4f4f6 wear:plate/#e8e4ea/#5a4650 weapon:glaive mount:war/#f6f2ee
    209 沙摩柯 build:giant skin:red eye:fierce/#3ac8d8 brow:5 mouth:fang blush:0 hair:wild/#3a2420 hat:feather plume:#8ad85a wear:bare/#7a4a2a/#5a8a3a fur:#c8a25a weapon:bow quiver
    210 兀突骨 size:1.1 build:giant skin:green eye:fierce/#ffcf3c brow:6 mouth:fang blush:0 paint:#f2f0e8 hair:bald hat:horns trim:#e8d8b0 wear:bare/#c8a25a/#5a7a3a fur:#c8a25a weapon:club off:rattan
    211 孙坚 eye:hero brow:5 mouth:stern hair:top beard:short hat:band/#e8433c wear:plate/#c8383a/#f2c14a cape:#8a2a2a weapon:sabre
    212 邢道荣 build:fat eye:round brow:6 mouth:open blush:0.5 beard:full hat:kettle/#8a8f9e plume:#e8433c wear:lamellar/#8a6a9a/#e8c86a weapon:axe
`);

/** Who waits at the end of a road. */
export const BOSSES = skins(`
    132 覆海蛟 size:1.08 build:giant skin:blue eye:fierce/#ffe14a brow:6 mouth:fang blush:0 hair:wild/#2a6a7a beard:short hat:horns trim:#f2e6c8 wear:bare/#2a6a7a/#f2c14a weapon:fork
    188 蚩尤 size:1.5 build:giant skin:#6a4a5a creature:ox eye:glow/#ff5a3c hair:top/#c83c34 trim:#f2e6c8 wear:plate/#4a3a5a/#c8963c cape:#7a2434 weapon:axe off:axe
    326 判官 size:1.05 build:fat skin:crimson eye:round brow:5 mouth:open blush:0 hair:top beard:full hat:official/#2a2430 wear:robe/#8a2434/#2a2430 weapon:staff/#ff8a4a trail:#ffb04a
    327 阎罗 size:1.2 build:giant skin:violet eye:fierce/#ffcf3c brow:6 mouth:stern blush:0 hair:top beard:long/#2a2030 hat:crown/#2a2030 wear:robe/#3a2a52/#c8963c cape:#5a1e34 weapon:sword
    328 炎魔 size:1.15 build:giant skin:red eye:glow/#ffe14a brow:6 mouth:fang blush:0 hair:wild/#ff8a3c hat:horns trim:#3a2430 wear:bare/#4a2430/#ff8a3c weapon:axe trail:#ffb04a
    329 月妖 size:1.05 build:slim skin:violet eye:lady/#ffe14a mouth:smile hair:long/#e8e4f8 hat:tiara plume:#c8b8ff wear:dress/#5a4a9a/#d8d0f8/#ffe98a weapon:fan ghost
    330 夜叉 size:1.08 skin:blue eye:fierce/#ffe14a brow:6 mouth:fang blush:0 hair:wild/#3ac8a8 hat:horns trim:#f2c14a wear:bare/#2a4a6a/#f2c14a weapon:fork trail:#7dffd8
    340 程远志 build:fat skin:tan eye:round brow:5 mouth:open blush:0.5 beard:stubble hat:scarf/#f2c230 wear:lamellar/#c8902a/#7a4a2a weapon:cleaver
    341 李儒 build:slim skin:pale eye:calm brow:6 mouth:grin blush:0 hair:top beard:goatee hat:official/#3a2a34 wear:robe/#5a2f3a/#c8a25a weapon:fan
    342 董卓 size:1.15 build:fat eye:fierce brow:5 mouth:grin blush:0.7 hair:top beard:full hat:gold wear:belly/#6a2f44/#c8963c/#c8963c cape:#4a1e30 weapon:sabre
    343 袁绍 eye:hero brow:3 mouth:stern hair:top beard:moustache hat:gold wear:plate/#e8c05a/#f4f0e6 cape:#c8a03c weapon:bow quiver
    344 袁术 build:fat eye:round brow:2 mouth:open blush:0.7 hair:top beard:goatee hat:crown/#c8a03c wear:robe/#f2c14a/#8a3a5a weapon:jar/#ffb84a
    345 张鲁 eye:calm brow:2 mouth:smile hair:top beard:long hat:guan/#5a8a6a wear:robe/#f4f0e0/#5a8a6a weapon:staff/#f2d27a trail:#ffe98a
    346 左慈 build:small skin:tan eye:old mouth:grin blush:0.7 patch hair:wild/#f4f1ee beard:long/#f4f1ee hat:straw/#c8a25a wear:rags/#7a9a8a/#e8d8b0 weapon:jar
    347 于吉 build:slim skin:pale eye:old/#7dd8ff mouth:smile blush:0 hair:long/#f4f1ee beard:long/#f8f5f0 wear:robe/#a8c8d8/#f8f8fa weapon:staff/#7dd8ff ghost trail:#a8e8ff
    348 祢衡 build:slim skin:tan eye:fierce brow:6 mouth:open blush:0.6 hair:wild wear:bare/#c8383a/#f4e8d8 fur:#e8d8b0 weapon:maces off:maces
    349 司马徽 skin:fair eye:old mouth:smile blush:0.5 hair:top/#f4f1ee beard:three/#f4f1ee hat:cap/#a8b8a0 wear:robe/#c8d0b8/#7a8a6a weapon:staff
    350 木鹿大王 build:giant skin:tan eye:round brow:5 mouth:fang blush:0 paint:#f2c14a hair:wild/#f4f1ee hat:horns trim:#f2e6c8 wear:bare/#5a7a3a/#f2c14a fur:#f5a13c weapon:staff/#f2c14a trail:#ffe98a
    351 娄圭 build:slim skin:pale eye:old mouth:smile blush:0.3 hair:long/#e8f0f8 beard:goatee/#e8f0f8 hat:cap/#a8d0e8 wear:robe/#c8e0f0/#5a8aa8 weapon:staff/#a8e8ff trail:#c8f0ff
`);
