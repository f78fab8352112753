import { randomBytes } from "node:crypto";
import { num } from "../../src/config/cells";
import type { OrderRecord } from "../../src/net/api/goods";
import type { Context, Routes } from "../Context";
import { DAY, dateText } from "../days";
import { asRecord, asText, asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { give } from "./grants";
import { ownRole } from "./saves";

const MONTH_CARD = 1;
/** Columns of `role` that a purchase sets for ever, by the product's type. */
const FLAGS: Record<number, string> = { 2: "sub_forever", 3: "sub_grow", 13: "sub_hell" };

interface Order {
    id: string;
    product: number;
    price: number;
    /** "new" or "paid". */
    state: string;
    created: number;
}

/** Orders with their claims; if `saved` is above 0, a save contains the goods. */
const ORDERS = "FROM pay_order LEFT JOIN claim ON claim.uid = pay_order.uid AND claim.sid = pay_order.sid AND kind = 'order' AND ref = id";

/** The total of the orders whose goods are in the save. The client adds the others when it receives their goods. */
export const paidTotal = ({ store, uid, sid }: Context): number =>
    sum(store.get(`SELECT sum(price) AS total ${ORDERS} WHERE pay_order.uid = ? AND pay_order.sid = ? AND saved > 0`, uid, sid));

const sum = (row: { total: number | null } | null): number => row?.total ?? 0;

export const orderRoutes = {
    alipay_create_order: (ctx, content) => `order=${create(ctx, content)}`,
    quicksdk_create_order: create,
    wxpay_create_order: (ctx, content) => ({ id: create(ctx, content), detail: {} }),

    alipay_confirm_order(ctx, content) {
        const order = find(ctx, /order=(\w+)/.exec(asText(content, 10_000))?.[1] ?? "");
        pay(ctx, order);
        return order.id;
    },

    indent_confirm(ctx, content) {
        const order = find(ctx, asText(content));
        return JSON.parse(give(ctx, ["order", order.id], TEXTS.order, null, () => JSON.stringify(deliver(ctx, order))));
    },

    indent_get_process: ctx =>
        ctx.store
            .all<Order>(
                `SELECT id, product, created ${ORDERS}
                    WHERE pay_order.uid = ? AND pay_order.sid = ? AND state = 'paid' AND coalesce(saved, 0) = 0 ORDER BY created`,
                ...[ctx.uid, ctx.sid],
            )
            .filter(order => ctx.rules.row("server_indent", order.product))
            .map(order => ({ order_id: order.id, shopid: order.product, create_time: dateText(order.created) })),

    indent_timepay(ctx, content) {
        const { start, end } = asRecord(content);
        return sum(
            ctx.store.get(
                `SELECT sum(price) AS total ${ORDERS} WHERE pay_order.uid = ? AND pay_order.sid = ? AND saved IS NOT NULL AND paid BETWEEN ? AND ?`,
                ...[ctx.uid, ctx.sid, asWhole(start), asWhole(end)],
            ),
        );
    },
} satisfies Partial<Routes>;

function create(ctx: Context, content: unknown): string {
    if (ctx.settings.payment === "off") refuse(TEXTS.payClosed);
    ownRole(ctx);
    ctx.pace("order");
    const product = ctx.rules.row("server_indent", asWhole(content)) ?? refuse(TEXTS.product);
    checkOwned(ctx, num(product.id));
    const id = `D${randomBytes(9).toString("hex")}`;
    ctx.store.run(
        "INSERT INTO pay_order(id, uid, sid, product, price, state, created) VALUES(?, ?, ?, ?, ?, 'new', ?)",
        ...[id, ctx.uid, ctx.sid, num(product.id), num(product.price), ctx.now],
    );
    return id;
}

/** Refuses what lasts for ever and is paid already, even if its order still waits to be delivered. */
function checkOwned({ store, rules, uid, sid }: Context, product: number): void {
    if (!FLAGS[num(rules.row("server_indent", product)?.label)]) return;
    if (store.get("SELECT 1 FROM pay_order WHERE uid = ? AND sid = ? AND product = ? AND state = 'paid'", uid, sid, product))
        refuse(TEXTS.bought);
}

const find = (ctx: Context, id: string): Order =>
    ctx.store.get<Order>("SELECT * FROM pay_order WHERE id = ? AND uid = ? AND sid = ?", id, ctx.uid, ctx.sid) ?? refuse(TEXTS.order);

/** In the sandbox an order counts as paid as soon as the client says so. */
function pay(ctx: Context, order: Order): void {
    if (order.state !== "new") return;
    if (ctx.settings.payment !== "sandbox") refuse(TEXTS.order);
    checkOwned(ctx, order.product);
    ctx.store.run("UPDATE pay_order SET state = 'paid', paid = ? WHERE id = ?", ctx.now, order.id);
}

/** Sets the role's flags and returns the goods, which the client adds to the save. */
function deliver(ctx: Context, order: Order): OrderRecord {
    pay(ctx, order);
    const product = ctx.rules.row("server_indent", order.product) ?? refuse(TEXTS.product);
    const type = num(product.label);
    if (FLAGS[type]) ctx.store.run(`UPDATE role SET ${FLAGS[type]} = 1 WHERE uid = ? AND sid = ?`, ctx.uid, ctx.sid);
    const record = { price: order.price, ...(product.reward && { reward: String(product.reward) }), type, id: order.product };
    if (type !== MONTH_CARD) return record;
    const extra = Math.max(ctx.now, ownRole(ctx).sub_month) + 30 * DAY;
    ctx.store.run("UPDATE role SET sub_month = ? WHERE uid = ? AND sid = ?", extra, ctx.uid, ctx.sid);
    return { ...record, extra };
}
