import type { PhoneInforVORow } from "../../../src/config/town/PhoneInforVO";
import { BASE, byLevel, goods } from "../cells";
import type { GoodName } from "../goodIds";

type Gift = [good: GoodName | number, amount: number];

const MONTHS = 12;
const LONGEST_MONTH = 31;

/** Gifts of a week; the seventh is the best. */
const WEEK: Gift[] = [
    ["GOLD", 10000],
    ["JAR", 10],
    ["BUN", 1],
    ["TRAIN_ORDER", 10],
    ["PURSE", 2],
    ["GIFT_BASKET", 1],
    ["INGOT", 60],
];

/** The month's festival good comes on the 15th, the big jar on the last day. */
function daily(month: number): Gift[] {
    return byLevel(LONGEST_MONTH, day => {
        if (day === 15) return [1900 + month, 1];
        if (day === LONGEST_MONTH) return ["GREAT_JAR", 1];
        const [good, amount] = WEEK[(day - 1) % 7];
        return [good, good === "INGOT" ? amount : amount * Math.ceil(day / 7)];
    });
}

const NOBLES = 1525;
/** Tokens of great heroes; the main attribute alternates from season to season. */
const GREAT = [1522, 1523, 1524, 1522];

/** After 3, 7, 14 and 21 days, and for a whole month. */
const milestones = (month: number): Gift[] => [
    ["SOUP", 1],
    ["OLD_JAR", 1],
    ["TICKET", 1],
    ["INGOT", 100],
    [month % 3 === 0 ? GREAT[month / 3 - 1] : NOBLES, 1],
];

/** The seventh day brings 诸葛亮 himself. */
const firstWeek: Gift[] = [
    ["INGOT", 100],
    ["BIG_JAR", 10],
    ["TICKET", 2],
    ["CASH_BOX", 1],
    ["GEM_BAG", 3],
    ["SOUP", 2],
    [1521, 1],
];

const row = (id: number, gifts: Gift[]) => ({ id, list: gifts.map(gift => goods(...gift)).join("|") });

export const reward = [
    ...byLevel(MONTHS, month => row(BASE.phone + month, daily(month))),
    ...byLevel(MONTHS, month => row(BASE.phone + 20 + month, milestones(month))),
    row(BASE.phone + 40, firstWeek),
];

const months = (base: number): string => byLevel(MONTHS, month => base + month).join("&");

export const phone: PhoneInforVORow[] = [
    { id: 2, name: "签到", label: "sign", func_arg: `${months(BASE.phone)};${months(BASE.phone + 20)}` },
    { id: 3, name: "七日礼", label: "seven", func_arg: String(BASE.phone + 40) },
    { id: 100, name: "信箱" },
    { id: 101, name: "拨号", label: "dial" },
    { id: 102, name: "百科" },
    { id: 104, name: "敌人图鉴" },
    { id: 103, name: "抓羊" },
    { id: 1, name: "兑换码" },
];
