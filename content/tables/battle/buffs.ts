/*
 * Lists the buffs a unit can carry, helpful ones with ids from 100 and harmful ones from 200, and
 * exports them as one table. Rows are put together by spreading small shared pieces for stacking,
 * clip position and interval, so changing a piece changes all rows that spread it. A row without a
 * given piece simply lacks that field.
 */
import type { BuffInforVORow } from "../../../src/config/hero/BuffInforVO";

/** If the unit has the same buff already, it is replaced (1) or kept (2); without a type both are active. */
const RENEW = { type: 1 };
/**
 * Used by 117 and 118, which have neither clip nor tip: a second application leaves the running
 * one in place.
 */
const KEEP = { type: 2 };

/** Where the clip is shown on the unit. Clips are named after the buff, or after another one that `animate` names. */
const FEET = { skin: "0&1" };
/**
 * FEET, BODY and HEAD all set skin, so a row takes one of them at most; with two, the later spread
 * would win.
 */
const BODY = { skin: "1&2" };
/**
 * Used among the harmful buffs alone; the helpful ones stay at the feet or the body.
 */
const HEAD = { skin: "1&3" };

/**
 * For buffs that act repeatedly while they last: 120, 214, 217 and 225.
 */
const TICK = { interval: 1 };

/**
 * Rows without RENEW or KEEP add up, so two copies of 101 are active together. Where animate is
 * set, it names a row that has its own clip and the same skin: 107 borrows the clip of 101, and
 * both are shown at the feet. Keep that when adding rows, because a target that itself borrows
 * would have no clip under its own id.
 */
const GOOD: BuffInforVORow[] = [
    { id: 100, ...FEET, tip: "攻速" },
    { id: 101, ...FEET, tip: "攻击" },
    { id: 102, ...RENEW, ...FEET, tip: "好治" },
    { id: 103, ...RENEW, ...FEET, tip: "恶来" },
    { id: 104, ...RENEW, ...FEET, tip: "背水" },
    { id: 105, ...FEET, tip: "物防" },
    { id: 106, ...FEET, animate: 108, tip: "技伤" },
    { id: 107, ...FEET, animate: 101, tip: "暴击" },
    { id: 108, ...FEET, tip: "法防" },
    { id: 109, ...RENEW, ...FEET, tip: "逆反" },
    { id: 110, ...RENEW, ...FEET, tip: "蛮牛" },
    { id: 111, ...RENEW, ...FEET, tip: "来劲" },
    { id: 112, ...RENEW, ...BODY, tip: "护盾" },
    { id: 113, ...RENEW, ...FEET, animate: 100, tip: "士气" },
    { id: 114, ...RENEW, ...BODY, tip: "打不死" },
    { id: 115, ...RENEW, ...FEET, animate: 108, tip: "法暴" },
    { id: 116, ...RENEW, ...BODY, tip: "回春" },
    { id: 117, ...KEEP },
    { id: 118, ...KEEP },
    { id: 119, ...RENEW, ...BODY, tip: "免法术" },
    { id: 120, ...RENEW, ...TICK, ...FEET, animate: 102 },
    { id: 121, ...RENEW, ...BODY, animate: 119, tip: "百毒不侵" },
    { id: 122, ...FEET, animate: 101 },
    { id: 123, ...FEET, animate: 105 },
    { id: 124, ...FEET, animate: 108 },
    { id: 125, ...FEET, animate: 101 },
    { id: 126, ...FEET, animate: 108 },
    { id: 127, ...FEET, animate: 100 },
    { id: 128, ...FEET, animate: 105 },
    { id: 129, ...FEET, animate: 108 },
    { id: 130 },
    { id: 131, ...FEET, animate: 100, tip: "闪避" },
    { id: 132, ...FEET, animate: 105, tip: "减伤" },
    { id: 133, ...FEET, animate: 108 },
];

/**
 * All of these replace an earlier copy except 214, which has no type, so several poisons run side
 * by side. 217 ticks too but is renewed instead of added.
 */
const BAD: BuffInforVORow[] = [
    { id: 200, ...RENEW, ...HEAD, animate: 202, tip: "没准头" },
    { id: 201, ...RENEW, ...HEAD, tip: "破法防" },
    { id: 202, ...RENEW, ...HEAD, tip: "手软" },
    { id: 203, ...RENEW, ...HEAD, tip: "犯糊涂" },
    { id: 204, ...RENEW, ...HEAD },
    { id: 205, ...RENEW, ...HEAD, tip: "哑火" },
    { id: 206, ...RENEW, ...HEAD, tip: "破甲" },
    { id: 207, ...RENEW, ...FEET, animate: 208, tip: "躲不开" },
    { id: 208, ...RENEW, ...FEET, tip: "走不快" },
    { id: 209, ...RENEW, ...FEET, tip: "定身" },
    { id: 210, ...RENEW, ...HEAD, tip: "快跑" },
    { id: 211, ...RENEW, ...HEAD, animate: 205, tip: "没士气" },
    { id: 212, ...RENEW, ...HEAD, animate: 202, tip: "出手慢" },
    { id: 213, ...RENEW, ...HEAD, tip: "奶不回" },
    { id: 214, ...TICK, ...BODY, tip: "中毒" },
    { id: 215, ...RENEW, ...HEAD, animate: 202, tip: "缴械" },
    { id: 216, ...RENEW, ...HEAD, animate: 205, tip: "泄气" },
    { id: 217, ...RENEW, ...TICK, ...BODY, tip: "着火" },
    { id: 218, ...RENEW, ...HEAD, animate: 213, tip: "难治" },
    { id: 219, ...RENEW, ...BODY, tip: "手拉手" },
    { id: 220, ...RENEW, ...HEAD, tip: "迷糊" },
    { id: 221, ...RENEW, ...FEET, animate: 208, tip: "腿软" },
    { id: 222, ...RENEW, ...FEET, tip: "虚弱" },
    { id: 223, ...RENEW },
    { id: 224, ...RENEW, ...HEAD, animate: 206, tip: "没防备" },
    { id: 225, ...RENEW, ...TICK, ...BODY, animate: 217 },
    { id: 226, ...RENEW, ...HEAD, tip: "反噬" },
];

/**
 * The two id ranges do not overlap, 100 to 133 and 200 to 226, so joining the lists creates no
 * duplicate id.
 */
export const buff = [...GOOD, ...BAD];
