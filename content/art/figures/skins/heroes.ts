import { skins } from "../look";

/** The generals that a lord can hire, the famous ones first. */
export const HEROES = skins(`
    601 关羽 build:giant skin:red eye:calm brow:4/5.5 mouth:stern blush:0 hair:top beard:long/#3a2a34 hat:guan/#2f8f5c wear:plate/#2f9a62/#23644e cape:#2a8a58 weapon:glaive
    602 张飞 size:1.04 build:fat skin:dark eye:fierce brow:6/6.4 mouth:open blush:0.2 hair:wild/#2e2228 beard:full wear:plate/#3c4658/#8e2f36 cape:#5a2430 weapon:snake
    603 诸葛亮 build:slim skin:fair eye:calm brow:1/3.2 mouth:smile hair:long beard:three hat:guan/#4a6fa8 wear:robe/#f3f0ea/#4a6fa8 weapon:fan
    604 曹操 size:1.03 skin:normal eye:calm/#3a2a4a brow:5/4.4 mouth:grin blush:0 hair:top beard:goatee hat:guan/#2c3a5e wear:plate/#3a5a9a/#2a2f48 cape:#8a2438 weapon:sword
    605 吕布 size:1.08 skin:fair eye:fierce/#7a2a8a brow:6 mouth:grin blush:0 hair:long hat:feather plume:#e8433c wear:plate/#5c4a86/#b8324a cape:#c8324a weapon:halberd
    606 周瑜 build:slim skin:fair eye:hero/#8a3a2a brow:3/3.4 mouth:smile hair:long hat:wing/#f3ece4 plume:#e8433c wear:plate/#d8443c/#fff2e2 cape:#b02c38 weapon:flag/#e8542f
    607 赵云 skin:fair eye:hero/#3a5a8a brow:4 mouth:smile blush:0.2 hair:top hat:wing/#e6edf5 wear:plate/#dfe8f2/#4a86c8 cape:#4a86c8 weapon:spear mount:war/#f6f2ee
    608 马超 skin:fair eye:fierce/#8a5a2a brow:4 mouth:stern blush:0.15 hair:pony hat:fur/#e8b84a trim:#f6ecd8 wear:plate/#e8b84a/#7a2f34 cape:#f0e6d4 weapon:spear mount:war/#5a4650
    609 黄忠 skin:tan eye:old brow:2/5.4 mouth:smile hair:top/#f0ece8 beard:full/#f4f1ee hat:helm/#c8923c plume:#f5f0e8 wear:lamellar/#c8803a/#7a3a34 cape:#8a3a34 weapon:bow quiver
    610 司马懿 build:slim skin:pale eye:calm/#5a6a2a brow:5/3.6 mouth:smile blush:0 hair:long/#5a5460 beard:three/#6a6470 hat:official/#2c2438 wear:robe/#4a3a6a/#2c2438 cape:#3a2c52 weapon:fan/#6a5a80
    611 貂蝉 build:slim skin:fair eye:lady/#8a3a6a mouth:small hair:long/#3a2430 hat:tiara plume:#ff8ab0 wear:dress/#f07aa8/#fff0f4/#f2c14a weapon:fan/#ffc8d8
    612 孙策 skin:normal eye:hero/#a8482a brow:5 mouth:grin blush:0.3 hair:pony/#4a2a24 hat:gold wear:plate/#d8443c/#3a2a30 cape:#e8a03c weapon:halberd
    613 张辽 skin:normal eye:fierce/#2a4a7a brow:5 mouth:stern blush:0 hair:top beard:short hat:helm/#3a5a8a plume:#8ab8f0 wear:plate/#3a5a8a/#c8ccd8 cape:#2a3a5e weapon:spear mount:war/#8a8490
    614 刘备 skin:fair eye:calm brow:1/3.6 mouth:smile blush:0.35 hair:top beard:moustache hat:gold wear:plate/#2f9a62/#f0e2bc cape:#c8a03c weapon:sword off:sword
    615 孙权 skin:fair eye:hero/#3fae7a brow:4 mouth:grin hair:top/#5a3450 beard:short/#7a3a6a hat:crown/#a8322c wear:plate/#c8383a/#f2c14a cape:#7a2a34 weapon:bow quiver
    616 张角 build:slim skin:pale eye:fierce/#b8860b brow:6/4 mouth:grin blush:0 hair:long/#6a6470 beard:goatee hat:scarf/#f2c230 wear:robe/#f0b92e/#7a3a2a weapon:staff/#ffb03c trail:#ffd24a
    501 典韦 build:giant skin:dark eye:fierce brow:6/5.6 mouth:stern blush:0 scar hair:wild/#2a1c20 beard:short wear:bare/#3a4a6a/#8a2f34 fur:#8a6a4a weapon:ji off:ji
    502 许褚 build:fat skin:tan eye:round brow:5/6 mouth:open blush:0.5 hair:bald/#3a2420 beard:stubble hat:fur/#f0a040 trim:#fff2dc wear:belly/#4a78c0/#3a3a52/#e8ecf2 weapon:hammer
    503 夏侯惇 skin:normal eye:fierce brow:6 mouth:grin blush:0 patch hair:long beard:short hat:helm/#4a5a78 plume:#e8433c wear:plate/#4a5a78/#2a2f48 cape:#7a2a34 weapon:sabre
    504 甘宁 skin:tan eye:hero/#2a6a7a brow:5 mouth:grin scar hair:pony/#3a2a2a hat:feather plume:#3fb8c8 wear:vest/#d8584a/#2a6a7a/#f2c14a weapon:sabre
    505 太史慈 skin:normal eye:hero brow:4 mouth:smile hair:top beard:goatee hat:wing/#5a8a94 wear:lamellar/#5a8a94/#f2d8b0 cape:#3a626c weapon:bow quiver
    506 郭嘉 build:slim skin:pale eye:calm/#4a7a8a brow:2/3 mouth:smile blush:0.7 hair:long/#4f4a56 wear:robe/#5a8aa8/#e8eef2/#c8a25a weapon:jar
    507 陆逊 build:slim skin:fair eye:round/#a8582a brow:2/3.2 mouth:smile hair:top hat:guan/#c8584a wear:robe/#fff0e4/#d8584a/#f2c14a weapon:staff/#ff8a3c trail:#ff9a4a
    508 庞统 build:small skin:tan eye:round brow:1/5.6 mouth:grin blush:0.6 hair:mid beard:stubble hat:straw/#d8b060 wear:robe/#8a6a4a/#d8c8a0 weapon:fan/#e8d8a8
    509 贾诩 build:slim skin:pale eye:old/#4a8a3a brow:4/3.4 mouth:smile blush:0 hair:top/#8a8490 beard:goatee/#9a94a0 hat:official/#2f4a3a wear:robe/#3a5a4a/#2a3430 weapon:staff/#8fe05a trail:#a8e86a
    510 孙尚香 build:slim skin:fair eye:lady/#8a4a2a mouth:smile hair:pony/#5a2f2c hat:tiara plume:#e8433c wear:lamellar/#e0524e/#fff0e0 weapon:bow quiver
    511 魏延 skin:red eye:fierce brow:5/5 mouth:stern blush:0 hair:top beard:short hat:helm/#8a4a2a plume:#f2c14a wear:plate/#a8483a/#3a2f34 cape:#2f6a4a weapon:glaive
    512 姜维 skin:fair eye:hero/#2a6a5a brow:3/3.8 mouth:stern hair:pony hat:band/#2f9a62 wear:lamellar/#e8efe8/#2f9a62 cape:#24744c weapon:spear
    513 黄月英 build:slim skin:tan eye:lady/#b8782a mouth:smile hair:buns/#c8903c hat:flower/#ffb84a trim:#f2c14a wear:dress/#5a9a7a/#fff4dc/#c8803a weapon:crossbow/#c8803a
    514 华佗 skin:fair eye:old brow:1/5 mouth:smile blush:0.4 hair:top/#f4f1ee beard:long/#f8f5f0 wear:robe/#7ab88a/#f4f0e0 weapon:staff/#a8f0b0 trail:#b8f8c0
    401 周仓 size:0.96 build:giant skin:dark eye:round brow:5/6 mouth:grin hair:wild/#2e2024 beard:full hat:band/#2f8f5c wear:vest/#3a6a4a/#c8a25a weapon:glaive
    402 曹仁 size:0.96 build:giant skin:normal eye:calm brow:5/5 mouth:stern hair:top beard:short hat:helm/#6d7890 plume:#4a78c0 wear:plate/#6d7890/#3a5a9a cape:#3a4660 weapon:sabre off:tower/#3a5a9a
    403 黄盖 skin:tan eye:old brow:3/5 mouth:open hair:top/#d8d2cc beard:full/#e0dad4 hat:band/#c8383a wear:bare/#4a6a8a/#c8383a weapon:maces off:maces
    404 徐晃 skin:normal eye:hero brow:4 mouth:stern hair:top beard:moustache hat:cap/#5a6a9a plume:#f2f0e8 wear:lamellar/#5a6a9a/#e8e2d0 weapon:axe
    405 夏侯渊 skin:normal eye:hero brow:5 mouth:grin hair:long beard:goatee hat:helm/#4a78c0 plume:#f0f0f0 wear:lamellar/#4a78c0/#2a3a5e weapon:bow quiver
    406 马岱 skin:tan eye:calm brow:3 mouth:smile hair:mid hat:fur/#8a7a5a trim:#f0e6d0 wear:lamellar/#8a9a6a/#5a4a3a weapon:sabre mount:horse/#c88a5a
    407 祝融 build:slim skin:tan eye:lady/#d8582a mouth:smile paint:#e8433c hair:wild/#b83a24 hat:feather plume:#ff8a3c wear:lamellar/#d8582a/#5a2c20 fur:#f0d8a8 weapon:sabre trail:#ff9a4a
    408 蔡文姬 build:slim skin:fair eye:lady/#3a6ab0 mouth:small hair:long/#4a3a52 hat:flower/#a8c8f8 wear:dress/#7a9ad8/#f6f4ff/#d8c06a weapon:staff/#a8d8ff
    409 徐庶 build:slim skin:fair eye:hero brow:3/3.6 mouth:stern hair:top beard:moustache hat:guan/#6a7a8a wear:robe/#8a9aaa/#f4f0e6 weapon:sword
    410 陈宫 skin:normal eye:old brow:4/3.6 mouth:stern blush:0 hair:top beard:three hat:official/#4a3a34 wear:robe/#8a5a4a/#efe2c8 weapon:flag/#7a4ac0
    411 孟获 build:giant skin:tan eye:fierce brow:5/6 mouth:fang blush:0 paint:#e8433c hair:wild/#7a3a24 beard:short/#5a2c20 hat:gold wear:bare/#c8803a/#7a3a24 fur:#f0d8a8 weapon:club/#a8703c
    412 小乔 build:slim skin:fair eye:lady/#3a8a8a mouth:smile hair:buns/#5a3a34 hat:flower/#ff9ab0 trim:#ffd8e4 wear:dress/#8ad8c8/#fff6f8/#ff9ab0 weapon:fan/#e0fff4
    413 廖化 skin:normal eye:round brow:3/4.6 mouth:grin blush:0.4 hair:top beard:moustache hat:kettle/#8fb49a plume:#f2c14a wear:lamellar/#3f9a5c/#f0e2bc cape:#c8502f weapon:sabre off:round/#c8502f
`);
