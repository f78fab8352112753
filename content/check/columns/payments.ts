/*
 * Describes the cells of the payment, VIP, activity and server tables, one checker for each
 * column. The checkers look at a cell by itself, while rules/payments.ts compares rows and
 * columns. The satisfies clause holds table names to AllColumns, and Partial lets this object
 * cover just some of them.
 */
import { amount, blank, type Cell, flag, list, numbers, oneReward, row, rows, text, whole } from "../cells";
import type { AllColumns } from "../columns";

/**
 * The pattern demands fixed widths, so 2030/1/31 fails, and the parse then refuses what merely
 * looks like a date, such as month 13.
 */
const day: Cell = (value, place) => {
    if (!/^\d{4}\/\d\d\/\d\d$/.test(String(value)) || Number.isNaN(Date.parse(String(value))))
        place.fault(`"${value}" is no day such as 2030/01/31`);
};
/**
 * The servers rule splits the same column at "&", so both must keep one separator.
 */
const channels = list("&", row("channel"));
const address = blank(text());

/**
 * A blank reward or param passes here, but the products rule demands a reward for label 4 and a
 * param for labels 5 and 11.
 */
export const payments = {
    activity_time: { id: whole(1), name: text(6), start: day, end: blank(day), label: text(), channel: blank(channels) },
    activity_reward_pay: { id: whole(1), need: amount, reward: row("reward") },
    activity_party: { id: row("server_indent"), reward_list: rows("reward", 7, 7) },
    server_indent: {
        id: whole(1),
        label: whole(1, 13),
        price: amount,
        name: text(12),
        reward: blank(list("|", oneReward)),
        param: blank(numbers(1, 2)),
    },
    mall_daypay: { id: whole(1), need: amount, reward: row("reward") },
    mall_grow: { id: whole(1), area_id: row("area"), reward: amount },
    vip: { id: whole(1), need: blank(whole()), reward: row("reward"), open: flag },
    vip_func: { id: whole(1), arg_list: numbers(), des: blank(text(40)), title: blank(text(12)) },
    channel: { id: whole(), url_agreement: address, url_privacy: address, gamepage: address, url_qq: address, contact: blank(text(60)) },
    server: { sid: whole(1), name: text(8), time: text(), channel: channels },
} satisfies Partial<AllColumns>;
