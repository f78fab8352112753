/*
 * Describes the ninth area for campaign(), the last of three on tier 4. Its missions have no
 * events; the variety comes from guests and from the new building 修缮堂.
 */
import { campaign } from "../missions";

/**
 * The field shows need not match the guest: 船厂 has the guest a but shows 解烦兵, the unit that army
 * lists under f. The guests w and c have no entry in army. 军棍房 and 神亭岭 comment on the bosses just
 * before them, 黄盖 and 太史慈, so these pairs have to stay together.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 9,
    name: "江东",
    pos: [810, 455],
    field: "rice",
    army: { f: "解烦兵", a: "江东弓手", g: "车下虎士" },
    tower: "孙坚",
    tier: 4,
    missions: [
        {
            name: "华容小道",
            guests: "g",
            shows: "车下虎士",
            said: ["廖化：曹操走了华容道，二爷放他过去的。", "主公：快进键拿回来了，烤得有点焦。"],
        },
        { name: "船厂", guests: "a", shows: "解烦兵" },
        {
            name: "柴桑",
            boss: "黄盖",
            said: ["黄盖：快打我！使劲打！", "主公：你不是我们这边的吗？", "黄盖：嘘！苦肉计，两边都得挨打。"],
        },
        {
            name: "军棍房",
            builds: ["修缮堂", "箭塔"],
            shows: "修缮堂",
            said: ["廖化：黄盖挨完打很满意，说计成了。", "廖化：修缮堂不拆，别的塔越打越新。"],
        },
        { name: "稻田", guests: "w" },
        {
            name: "曲阿",
            boss: "太史慈",
            guests: "a",
            hero: ["太史慈", 50, 25],
            said: ["太史慈：说好单挑，不许叫人。", "廖化：我身后这些，都是来看热闹的。", "太史慈：那让他们站远点，别挡光。"],
        },
        { name: "神亭岭", guests: "a", said: ["廖化：太史慈说好明早再来，真就来了。", "廖化：神射放冷箭，盾兵能顶着走过去。"] },
        { name: "合肥路口", guests: "c" },
        { name: "枕头山", crowd: 0.92, builds: ["修缮堂", "愈塔"] },
        {
            name: "吴郡",
            crowd: 0.92,
            boss: "孙策",
            guests: "a",
            builds: ["修缮堂", "火塔"],
            said: ["孙策：江东是我打下来的！看……呼……", "主公：我的定时关机键，让他枕着了。", "廖化：嘘。打轻点。"],
        },
    ],
});
