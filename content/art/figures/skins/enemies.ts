import { skins } from "../look";

/** Enemies of every land, each with a troop of ours that beats it. */
export const COMMON = skins(`
    221 工匠 build:small skin:tan eye:dot mouth:smile blush:0.5 hat:straw/#e6c070 wear:vest/#b5743f/#e8d8b0 weapon:hammer
    230 溃兵 eye:dot brow:2 mouth:o hat:band/#8a7a6a wear:rags/#8a7a6a/#b8a890 weapon:sabre
    231 轻骑 skin:tan eye:dot brow:5 mouth:grin hat:band/#7a2f3a wear:vest/#7a5a4a/#7a2f3a weapon:sabre mount:horse/#8a6a5a
    232 重盾 build:fat eye:dot brow:5 mouth:stern hat:kettle/#6d7078 wear:lamellar/#6d7078/#8a3a34 weapon:club off:tower/#5a5a68
    233 神射 build:slim eye:dot brow:4 mouth:stern hat:cap/#6a4a5a wear:vest/#8a5a5a/#d8c8a0 weapon:bow quiver
    234 妖道 build:slim skin:pale eye:glow/#c86ae8 mouth:grin hair:long/#6a6470 hat:official/#4a2a5a wear:robe/#6a4a7a/#c8a8e0 weapon:staff/#c86ae8 trail:#d89af0
    235 力士 size:0.95 build:giant skin:tan eye:fierce brow:6 mouth:open hair:bald beard:short wear:bare/#7a4a3a/#c8963c weapon:hammer
    236 投石车 kind:catapult/#a8483a
    237 刺客 build:slim eye:glow/#e8433c brow:6 hat:scarf/#3a3444 wear:vest/#3a3444/#a83a44 weapon:claw
    238 敌军医 build:slim skin:fair eye:dot mouth:small blush:0.5 hair:buns hat:flower/#c86a7a wear:robe/#b86a6a/#f4e8d8 weapon:jar
    239 抢粮贼 build:small skin:tan eye:dot mouth:grin patch hat:band/#5a7a3a wear:rags/#6a6a3a/#c8b070 weapon:sabre
`);

/** Soldiers of the lords one meets on the way. */
export const FACTIONS = skins(`
    240 黄巾兵 skin:tan eye:dot brow:3 mouth:open hat:scarf/#f2c230 wear:rags/#b5843c/#f2c230 weapon:cleaver
    241 黄巾弓手 eye:dot brow:2 mouth:o hat:scarf/#f2c230 wear:vest/#c8963c/#f4e8c8 weapon:bow quiver
    242 黄巾力士 size:0.92 build:giant skin:tan eye:fierce brow:5 mouth:fang scar hat:scarf/#f2c230 wear:bare/#8a6a3a/#f2c230 weapon:club
    243 黄巾符师 build:slim eye:glow/#f2c230 mouth:grin hair:long hat:scarf/#f2c230 wear:robe/#f0b92e/#7a3a2a weapon:staff/#ffd24a trail:#ffe98a
    244 黄巾狂徒 build:small skin:tan eye:fierce mouth:open blush:0.6 hair:wild hat:band/#f2c230 wear:rags/#a8743c/#f2c230 weapon:axe
    250 董家兵 eye:dot brow:5 mouth:stern hat:helm/#5a3a44 plume:#c83c34 wear:lamellar/#6a3a44/#3a2f3a weapon:halberd
    251 飞熊骑 skin:tan eye:dot brow:6 mouth:fang hat:fur/#3a2a34 trim:#8a6a5a wear:plate/#5a3a44/#c83c34 weapon:spear mount:war/#3a2f34
    252 董家弩手 eye:dot brow:4 mouth:stern hat:cap/#5a3a44 wear:lamellar/#6a3a44/#c8a25a weapon:crossbow
    253 府前护卫 build:fat eye:dot brow:4 mouth:stern hat:helm/#8a6a3a wear:plate/#7a4a3a/#3a2f3a weapon:sabre off:tower/#7a2f34
    260 袁家刀手 eye:dot brow:2 mouth:smile hat:kettle/#c8a03c plume:#f4f0e6 wear:lamellar/#c8a03c/#f4f0e6 weapon:sabre off:round/#c8a03c
    261 大戟士 size:0.92 build:giant eye:dot brow:5 mouth:stern hat:helm/#c8a03c plume:#c83c34 wear:plate/#b8903a/#5a4a3a weapon:halberd
    262 先登弩手 skin:tan eye:dot brow:4 mouth:stern hat:cap/#8a6a3a wear:vest/#c8a03c/#6a4a3a weapon:crossbow
    263 并州狼骑 eye:dot brow:6 mouth:grin hat:fur/#8a8f9e trim:#d8d8e0 wear:lamellar/#5a4c86/#b8b8c8 weapon:spear mount:horse/#7a7480
    270 曹营步卒 eye:dot brow:3 mouth:stern hat:kettle/#5a6a9a plume:#8a2438 wear:lamellar/#3f4f7a/#c8ccd8 weapon:spear
    271 虎豹骑 eye:dot brow:6 mouth:stern hat:helm/#3f4f7a plume:#f0a040 wear:plate/#3f4f7a/#f0a040 weapon:spear mount:war/#2f2f3e
    272 晕船水军 skin:green eye:dot brow:1 mouth:o blush:0 hat:band/#3f4f7a wear:vest/#5a7a9a/#e8ecf2 weapon:fork
    273 曹营术士 build:slim eye:dot brow:3 mouth:smile hat:official/#2c3a5e wear:robe/#4a5a8a/#c8ccd8 weapon:fan
    280 解烦兵 skin:tan eye:dot brow:4 mouth:stern hat:cap/#c8383a wear:lamellar/#c8504a/#f4e8d8 weapon:sabre off:rattan
    281 江东弓手 skin:tan eye:dot brow:3 mouth:grin hair:pony hat:band/#c8383a wear:vest/#d8685a/#f4e8d8 weapon:bow quiver
    282 车下虎士 size:0.92 build:giant eye:fierce brow:5 mouth:stern hat:fur/#c8383a trim:#f2c14a wear:plate/#a83a3a/#f2c14a weapon:cleaver
    290 羌骑 skin:tan eye:dot brow:5 mouth:grin hair:long hat:fur/#a8743c trim:#f0e6d0 wear:vest/#a8743c/#5a7a9a weapon:sabre mount:horse/#c88a5a
    291 羌弓骑 skin:tan eye:dot brow:4 mouth:smile hat:fur/#5a7a9a trim:#f0e6d0 wear:vest/#5a7a9a/#e8d8b0 weapon:bow mount:horse/#e8d8c0
    292 苍狼 size:1.15 kind:wolf/#8c96ac
    300 米教兵 eye:dot mouth:smile blush:0.5 hat:straw/#e6d08a wear:robe/#8ab08a/#f4f0e0 weapon:fork
    301 祭酒 eye:dot brow:2 mouth:stern hair:top beard:three hat:guan/#5a8a6a wear:robe/#5a8a6a/#f2d27a weapon:sword
    302 东川盾手 build:fat eye:dot brow:4 mouth:stern hat:kettle/#7aa08a wear:lamellar/#5a8a6a/#d8b060 weapon:sabre off:tower/#d8b060
    310 南中勇士 skin:tan eye:round mouth:fang paint:#e8433c hair:wild wear:vest/#7a8a3a/#e8d8b0 weapon:club
    311 南中藤甲 skin:tan eye:dot brow:5 mouth:stern paint:#f2f0e8 hat:cap/#c8a25a wear:vest/#c8a25a/#6a7a3a weapon:sabre off:rattan
    312 猛虎 size:1.25 kind:tiger/#f5a13c
    313 南中战象 kind:elephant/#8a8f9e cloth:#c8383a
    314 南中吹箭手 build:small skin:normal eye:dot mouth:o paint:#8ad85a hair:wild hat:feather plume:#e8433c wear:vest/#7a8a3a/#e8433c weapon:blowpipe/#a8c25a
    315 野猪 size:1.15 kind:boar/#9a5f48
`);

/** Staff of the tower below the ground. */
export const DEAD = skins(`
    320 骷髅兵 skin:bone creature:skull eye:glow/#7dffb0 wear:lamellar/#5a6a6e/#6a3a4a weapon:sabre off:round/#5a4a6a
    321 青面小鬼 build:small skin:blue eye:glow/#ffe14a brow:6 mouth:fang blush:0 hair:wild/#e8542f hat:horns trim:#f2e6c8 wear:rags/#6a3a5a/#d8a03c weapon:club
    322 无常 build:slim skin:pale eye:glow/#e8433c brow:1 mouth:smile blush:0.5 hair:long/#3a3444 hat:wuchang/#f4f2f6 wear:robe/#e9e8f2/#8a86a8 weapon:staff/#8fe0ff ghost
    323 牛头 size:0.95 build:giant skin:#8a5a4a creature:ox eye:glow/#ffd23c hair:top/#3a2430 trim:#efe3c2 wear:bare/#5c3a6a/#3a2f4a weapon:fork
    324 骷髅弓手 skin:bone creature:skull eye:glow/#ffb07d hat:scarf/#5a4a6a wear:rags/#6a5a7a/#c8c0b0 weapon:bow quiver
    325 孟婆 build:fat skin:pale eye:old mouth:smile blush:0.6 hair:buns/#e8e4ea wear:dress/#7a6a9a/#e8e0f0/#8ad8a0 weapon:jar/#8ad8a0
`);
