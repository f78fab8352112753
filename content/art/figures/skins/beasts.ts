import { skins } from "../look";

/** The four guardians of the sky, and three who are older. */
export const PETS = skins(`
    180 青龙 size:1.25 kind:dragon/#3f9ab8/#d8f6e8 trim:#f2c14a
    181 白虎 size:1.25 kind:tiger/#eef2f8 iris:#5ac8f0
    182 朱雀 size:1.25 kind:phoenix/#ee5a34/#ffd45a trim:#ffb52e
    183 玄武 size:1.25 kind:tortoise/#4a6a5a/#c8b070 trim:#7ad8a0
    184 麒麟 size:1.25 kind:qilin/#f2b84a/#fff2d0 trim:#e8583c
    185 白泽 size:1.25 kind:baize/#f4f6fa/#bcd8f0 trim:#f2c14a iris:#5a9ae0
    186 穷奇 size:1.25 kind:qiongqi/#5a4a6a/#c83c4a iris:#ff5a3c
`);

/** Called, raised, escorted or chased. */
export const HELPERS = skins(`
    130 降魔金刚 size:0.9 build:giant skin:#f2c14a eye:fierce brow:6 mouth:open blush:0 hair:bald hat:gold wear:bare/#d8963c/#c8383a weapon:club/#f2c14a
    131 饕餮 size:1.3 kind:taotie/#3f8f8a/#f2c14a iris:#ffcf3c
    133 海贼 skin:tan eye:dot mouth:grin patch hat:band/#c8383a wear:vest/#3a6a7a/#f4f0e6 weapon:cleaver
    134 运粮官 build:fat eye:old mouth:open blush:0.5 hair:top beard:moustache hat:official/#5a6a7a wear:robe/#c8a25a/#5a6a7a weapon:flag
    140 肥羊 kind:sheep/#fbf6ec
    187 宝箱怪 kind:chest/#b5743f trim:#f2c14a
    189 骷髅帮工 build:small skin:bone creature:skull eye:glow/#7dd8ff wear:rags/#5a8ad0/#d8c8a0 weapon:club
    222 火蛇 kind:snake/#ff7a3c/#ffd45a
`);

/** Fighting birds, by the ids of their own table. */
export const BIRDS = skins(`
    1 芦花鸡 kind:rooster/#b8b0a8/#f4f0e8
    2 斗鸡 kind:rooster/#d8703a/#ffd98a
    3 苍鹰 kind:hawk/#8a5a3c/#fff2dc
    4 夜鸮 kind:owl/#6a5a7a/#e8d8f0 iris:#ffcf3c
    5 白鹤 kind:crane/#f4f6fa/#ffffff trim:#e8433c
    6 乌骨鸡 kind:rooster/#3a3440/#8a86a8
    7 青鸾 kind:phoenix/#3fa8b8/#d8f6d0 trim:#f2c14a
    8 火凤 kind:phoenix/#e8543c/#ffd45a trim:#ffb52e
`);
