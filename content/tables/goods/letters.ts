/*
 * Lists goods in two groups that take their common fields from a spread constant, while func_arg
 * says what the single good leads to. For invitations it is a list of hero ids joined by &, or
 * just one id; for cases it is one number, which is also the good's id less 1560, as in 1574 and
 * 14.
 */
import { things } from "../things";

/**
 * Has no gain, unlike the constant below, so each invitation must state its own source. The
 * invitations have no selling price either.
 */
const INVITES = { func_type: 1, max: 1 };
/**
 * Spread before a row's own fields, so a row that names another gain would override this one.
 */
const HOLDS_GRAIL = { func_type: 5, max: 1, gain: "寻宝" };

/** Invitations, each of which brings one of several heroes, and old cases with a grail. */
// biome-ignore format: one good a line
export const good = things(1, [
    { id: 1521, name: "卧龙请柬", quality: 5, ...INVITES, func_arg: "603", gain: "七日礼，手机里领", des: "递上它，诸葛亮自己来，不用跑三趟。" },
    { id: 1522, name: "力将请帖", quality: 5, ...INVITES, func_arg: "601&602&605&608", gain: "三月签到、十二月签到，签满才有", des: "关羽、张飞、吕布、马超，请哪位自己选。" },
    { id: 1523, name: "敏将请帖", quality: 5, ...INVITES, func_arg: "607&609&611&613", gain: "六月签到，签满才有", des: "赵云、黄忠、貂蝉、张辽，请哪位自己选。" },
    { id: 1524, name: "智将请帖", quality: 5, ...INVITES, func_arg: "604&606&610&614", gain: "九月签到，签满才有", des: "曹操、周瑜、司马懿、刘备，请哪位自己选。" },
    { id: 1525, name: "名将请帖", quality: 4, ...INVITES, func_arg: "504&505&507&514", gain: "签到，签满一个月，季末除外", des: "甘宁、太史慈、陆逊、华佗，请哪位自己选。" },
    { id: 1561, name: "双股剑匣", quality: 2, ...HOLDS_GRAIL, func_arg: "1", sell: 3000, des: "打开就是双股剑，已经有了就卖掉。" },
    { id: 1567, name: "太平要术匣", quality: 4, ...HOLDS_GRAIL, func_arg: "7", sell: 20000, des: "打开就是太平要术，已经有了就卖掉。" },
    { id: 1568, name: "青釭剑匣", quality: 4, ...HOLDS_GRAIL, func_arg: "8", sell: 20000, des: "打开就是青釭剑，已经有了就卖掉。" },
    { id: 1570, name: "古锭刀匣", quality: 4, ...HOLDS_GRAIL, func_arg: "10", sell: 20000, des: "打开就是古锭刀，已经有了就卖掉。" },
    { id: 1571, name: "衣带诏匣", quality: 3, ...HOLDS_GRAIL, func_arg: "11", sell: 8000, des: "打开就是衣带诏，已经有了就卖掉。" },
    { id: 1574, name: "传国玉玺匣", quality: 5, ...HOLDS_GRAIL, func_arg: "14", sell: 50000, des: "打开就是传国玉玺，已经有了就卖掉。" },
    { id: 1578, name: "的卢鞍匣", quality: 4, ...HOLDS_GRAIL, func_arg: "18", sell: 20000, des: "打开就是的卢鞍，已经有了就卖掉。" },
    { id: 1580, name: "青囊书匣", quality: 3, ...HOLDS_GRAIL, func_arg: "20", sell: 8000, des: "打开就是青囊书，已经有了就卖掉。" },
    { id: 1586, name: "方天画戟匣", quality: 5, ...HOLDS_GRAIL, func_arg: "26", sell: 50000, des: "打开就是方天画戟，已经有了就卖掉。" },
]);
