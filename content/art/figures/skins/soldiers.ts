import { skins } from "../look";

/** Our troops, in blue. */
export const SOLDIERS = skins(`
    101 刀兵 eye:dot brow:3 mouth:smile hat:kettle/#9fb2c4 plume:#3f7ad0 wear:lamellar/#4a86d0/#e8ecf2 weapon:sabre off:round/#4a86d0
    102 枪兵 eye:dot brow:4 mouth:stern hat:cap/#3f7ad0 plume:#f2c14a wear:lamellar/#4a86d0/#f3e2c0 weapon:spear
    103 弓兵 skin:tan eye:dot brow:2 mouth:smile hair:top hat:band/#3f7ad0 wear:vest/#4a86d0/#e9d9b0 weapon:bow quiver
    104 盾兵 eye:dot brow:5 mouth:stern hat:kettle/#d0a050 plume:#3f7ad0 wear:lamellar/#5a7aa8/#d0a050 weapon:sabre off:tower/#4a86d0
    105 矿工 build:small skin:tan eye:dot brow:3 mouth:grin beard:stubble hat:band/#f2c14a wear:vest/#4a86d0/#8a6a4a weapon:pickaxe
    106 弩兵 eye:dot brow:4 mouth:stern hat:cap/#5a7aa8 wear:lamellar/#4a86d0/#6a4a3a weapon:crossbow
    107 藤甲兵 skin:tan eye:dot brow:4 mouth:grin paint:#e8433c hat:cap/#c8a25a wear:vest/#c8a25a/#4a86d0 weapon:sabre off:rattan
    108 骑兵 skin:tan eye:dot brow:4 mouth:stern hat:fur/#3f7ad0 trim:#e8d8c0 wear:lamellar/#4a86d0/#d0a060 weapon:spear mount:horse/#a8623c
    109 樵夫 skin:tan eye:dot brow:2 mouth:smile hat:straw/#e6c070 wear:vest/#4a86d0/#e8d8b0 weapon:axe
    110 舞姬 build:slim skin:fair eye:dot mouth:small blush:0.5 hair:buns/#3a2430 trim:#ffd8e4 wear:dress/#6aa0e0/#fff2f6/#f2c14a weapon:fan/#ffc8d8
    111 哨兵 build:fat eye:dot brow:3 mouth:smile hat:kettle/#c8a25a wear:vest/#4a86d0/#b5743f weapon:hammer
    112 军医 build:slim skin:fair eye:dot brow:1 mouth:smile blush:0.5 hat:cap/#f4f0e0 wear:robe/#8ac0a0/#4a86d0 weapon:jar/#6aa87a
    113 道士 skin:fair eye:dot brow:3 mouth:stern hair:top beard:goatee hat:guan/#3a4a6a wear:robe/#4a86d0/#f2d27a weapon:sword trail:#ffe98a
    114 虎卫 size:0.9 build:giant skin:tan eye:dot brow:6 mouth:stern hat:fur/#f0a040 trim:#3a2a2a wear:plate/#3a6ab8/#f0a040 weapon:cleaver
    115 锤兵 build:fat skin:tan eye:dot brow:5 mouth:open hat:helm/#7a88a0 plume:#3f7ad0 wear:lamellar/#4a86d0/#7a5a4a weapon:hammer
    116 狼牙兵 skin:tan eye:dot brow:5 mouth:fang hat:fur/#8a8f9e trim:#e8e4ea wear:lamellar/#4a86d0/#5a5a6a weapon:club
    117 火巫 build:slim skin:tan eye:dot mouth:grin blush:0.4 paint:#e8433c hair:wild/#d8582a wear:robe/#4a86d0/#ff8a3c weapon:staff/#ff8a3c trail:#ffb04a
    118 水兵 skin:tan eye:dot brow:2 mouth:grin hair:top hat:band/#3fb8c8 wear:vest/#4a86d0/#e8f4f4 weapon:fork
    119 投石兵 build:fat skin:tan eye:dot brow:4 mouth:open hat:band/#8a6a4a wear:vest/#4a86d0/#9aa0ae weapon:jar/#9aa0ae
    120 吹箭手 build:small skin:normal eye:dot mouth:o paint:#f2f0e8 hair:wild hat:feather plume:#8ad85a wear:vest/#4a86d0/#8ad85a weapon:blowpipe
    121 陷阵兵 eye:dot brow:6 mouth:stern hat:helm/#4a5068 plume:#4a86d0 wear:plate/#4a5068/#4a86d0 weapon:halberd
    122 战象 kind:elephant/#9aa4b8 cloth:#3f7ad0
    123 锦帆贼 skin:tan eye:dot brow:4 mouth:grin patch hair:pony hat:feather plume:#3fb8c8 wear:vest/#4a86d0/#f2c14a weapon:sabre
    124 西凉铁骑 build:normal eye:dot brow:6 mouth:stern hat:helm/#8a7a5a trim:#f0e6d0 wear:plate/#4a6ea8/#e8b84a weapon:spear mount:war/#5a4650
    125 鬼兵 build:slim skin:pale eye:glow/#7dd8ff mouth:smile blush:0.5 hair:long/#5a6a8a wear:robe/#5a8ad0/#d8e8ff weapon:claw ghost
    126 死士 build:slim eye:dot brow:6 mouth:stern hat:band/#2a2f48 wear:vest/#33405e/#4a86d0 weapon:sword off:sword
    127 校刀手 eye:dot brow:5 mouth:stern hat:kettle/#2f8f5c plume:#f2c14a wear:lamellar/#3a7ac0/#2f8f5c weapon:glaive
`);
