import { skins } from "../look";

/** Enemy camps and towers, and what else stands or rolls on a field. */
export const BUILDINGS = skins(`
    136 哨塔 size:0.7 kind:tower/#3f7ad0 emblem:arrow
    141 望楼 kind:tower/#7a4ac0 emblem:eye
    142 镖车 kind:cart/#f2c14a
    213 敌营 kind:tent/#8a3a34
    214 愈塔 kind:tower/#6ac88a emblem:gourd
    215 火塔 kind:tower/#e8583c emblem:flame
    216 强塔 kind:tower/#f2c14a emblem:sword
    217 弱塔 kind:tower/#8a5ac8 emblem:moon
    218 箭塔 kind:tower/#b5743f emblem:arrow
    219 刺阵 kind:spikes/#7a5a4a/#c8ccd8
    220 修缮堂 kind:tent/#c8963c emblem:hammer
`);
