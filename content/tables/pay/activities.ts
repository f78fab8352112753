/*
 * Builds the tables of timed activities, payment rewards, the fair and the tower fund, together
 * with the reward rows they refer to. Payment gifts are split off by `rewarded`, while the fair's
 * daily gifts get their ids from `fairId`. Both kinds end up in the one exported `reward` list.
 */
import type { Hell_Grow_Infor_VORow } from "../../../src/config/campaign/Hell_Grow_Infor_VO";
import type { ActivityInforVORow } from "../../../src/config/pay/ActivityInforVO";
import type { PartyInforVORow } from "../../../src/config/pay/PartyInforVO";
import type { PayRewardInforVORow } from "../../../src/config/pay/PayRewardInforVO";
import { BASE, byLevel, goods, rewarded } from "../cells";

/** Always open. */
const ALWAYS = { start: "2026/01/01" };

/** Saved games refer to the labels. */
export const activity_time: ActivityInforVORow[] = [
    { id: 1, name: "转盘", label: "roulette", ...ALWAYS },
    { id: 2, name: "累充礼", label: "pay", ...ALWAYS },
    { id: 3, name: "开箱子", label: "grid", ...ALWAYS },
    /** A link to another page; no channel has one yet. */
    { id: 4, name: "外传", label: "page", channel: "0&100&200", ...ALWAYS },
    { id: 5, name: "庙会", label: "party", ...ALWAYS },
    { id: 6, name: "战令", label: "hell", ...ALWAYS },
    { id: 100, name: "斗鸟场", label: "bird", ...ALWAYS },
    { id: 200, name: "擂台", label: "solo1", ...ALWAYS },
];

/**
 * The offset of 50 keeps these gifts apart from the fair's, whose ids lie 11 to 37 above the same
 * base. A fair pack numbered 405 would reach 51 and run into this range.
 */
const [activity_reward_pay, payGifts] = rewarded<PayRewardInforVORow>(BASE.activity + 50, [
    { id: 1, need: 6, gift: goods("INGOT", 60, "BUN", 2) },
    { id: 2, need: 30, gift: goods("BIG_JAR", 10, "TICKET", 1, "GOLD", 50000) },
    { id: 3, need: 68, gift: goods("OLD_JAR", 2, "TRAIN_ORDER", 50, "GOLD", 100000) },
    { id: 4, need: 128, gift: goods("TICKET", 3, "GEM_BAG", 3, "GOLD", 200000) },
    { id: 5, need: 328, gift: goods("OLD_JAR", 8, "SILK", 50, "GEM_CASE", 1) },
    { id: 6, need: 648, gift: goods("TICKET", 10, "SILK", 100, "GEM_CASE", 2, "GOLD", 1000000) },
    { id: 7, need: 1500, gift: goods("GREAT_JAR", 3, "SILK", 200, "GEM_CASE", 4) },
    { id: 8, need: 3000, gift: goods("GREAT_JAR", 6, "SILK", 400, "GEM_TREASURE", 1) },
]);

/** Contents of the fair's three packs, for each of seven days. */
const FAIR: [pack: number, day: (day: number) => string][] = [
    [401, day => goods("GOLD", 10000 * day, "BIG_JAR", 2 * day)],
    [402, day => goods("TRAIN_ORDER", 10 * day, "FORGE_STONE", day)],
    [403, day => goods("OMEN", 10 * day, "SILK", 10 * day)],
];

/**
 * The tens tell the pack and the units the day: pack 402 on day 3 gives BASE.activity + 23. This
 * holds for up to nine days a pack.
 */
const fairId = (pack: number, day: number): number => BASE.activity + 10 * (pack - 400) + day;

/**
 * Pack 401 lists BASE.activity + 11 to + 17, one reward id a day in order.
 */
export const activity_party: PartyInforVORow[] = FAIR.map(([id]) => ({ id, reward_list: byLevel(7, day => fairId(id, day)).join("&") }));

/** Premium currency for reaching floors of the tower. */
export const activity_hell: Hell_Grow_Infor_VORow[] = byLevel(20, step => ({ id: step, open: 5 * step, reward: 60 + 12 * step }));

export { activity_reward_pay };
/**
 * Uses the same `fairId` and the same seven days as `activity_party`, so that each id listed there
 * has its row here. Change the number of days in both places.
 */
export const reward = [...payGifts, ...FAIR.flatMap(([pack, gift]) => byLevel(7, day => ({ id: fairId(pack, day), list: gift(day) })))];
