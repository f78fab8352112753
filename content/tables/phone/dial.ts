/*
 * Turns the list of phone numbers into the rows of the dial and the rewards for calling them. One
 * number, `BASE.dial` plus the call's id, serves as dialog, as argument and as reward id, which
 * ties the two exports together. Call 15, for example, has the number "227" and uses `BASE.dial` +
 * 15 in all three places.
 */
import type { DialInforVORow } from "../../../src/config/town/DialInforVO";
import { BASE, goods } from "../cells";
import { token } from "../goodIds";

/**
 * `tel` is text, not a number, and has nothing to do with `id`, which links the call to its
 * reward.
 */
type Call = [id: number, tel: string, name: string, gift: string];

/** The numbers are the answers to riddles: years, verses and names of the Three Kingdoms. */
const NUMBERS: Call[] = [
    [1, "1", "廖化", goods("JAR", 10)],
    [2, "184", "张角", goods("INGOT", 10)],
    [3, "3", "吕布", goods("HORSE", 3)],
    [4, "200", "袁绍", goods("GOLD", 20000)],
    [5, "5", "华佗", goods("RATION", 5)],
    [6, "12345", "羊圈", goods("FISH", 10)],
    [7, "7", "曹植", goods("MANUSCRIPT", 5)],
    [8, "8", "陆逊", goods("MAP_SOUTH", 1, "MAP_WEST", 1)],
    [9, "9", "姜维", goods("WAR_BOOK", 3)],
    [10, "18", "幽冥塔前台", goods("INGOT", 10)],
    [11, "64", "管半仙", goods("OMEN", 30)],
    [12, "72", "曹操", goods("GOLD", 72000)],
    [13, "82", "周仓", goods("GOLD", 8200)],
    [14, "208", "周瑜", goods("SHEET_MUSIC", 3)],
    [15, "227", "诸葛亮", goods("INGOT", 30)],
    [16, "234", "司马懿", goods("OLD_JAR", 1)],
    [17, "500", "夏侯渊", goods("BUN", 5)],
    [18, "800", "张辽", goods("TRAIN_ORDER", 20)],
    [19, "100000", "孙权", goods("GRAIN", 1000)],
    [20, "77", "赵云", goods("INGOT", 70)],
    [21, "7777777", "孟获", goods(token(411), 7)],
    [22, "2500", "空城", goods("SHEET_MUSIC", 5)],
    [23, "207", "卧龙岗", goods(token(603), 3)],
    [24, "175", "孙策", goods(token(612), 3, token(606), 3)],
    [25, "263", "刘禅", goods("SNACK", 5)],
    [26, "280", "说书的", goods("INGOT", 50)],
    [28, "13625498", "家", goods("INGOT", 520, "SOUP", 5)],
    [29, "36", "程远志", goods("BUN", 3)],
    [30, "4", "阎罗", goods("INGOT", 44)],
];

export const reward = NUMBERS.map(([id, , , list]) => ({ id: BASE.dial + id, list }));

/**
 * Id 27 is left out of `NUMBERS` because its row is written by hand below: it has another
 * `func_type` and no reward. A new call must not take that id.
 */
export const phone_dial: DialInforVORow[] = [
    ...NUMBERS.map(([id, tel, name]) => ({ id, tel, name, dialog: BASE.dial + id, func_type: 1, func_arg: String(BASE.dial + id) })),
    /** Opens the secret room; it can be dialled repeatedly. */
    { id: 27, tel: "524", name: "陌生人", dialog: BASE.dial + 27, func_type: 2, repeat: 1 },
];
