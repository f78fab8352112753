/*
 * Takes an order from new through paid and granted to closed. The create routes insert it, pay
 * marks it as paid, indent_confirm stores the grant and its reply, and closeOrders ends it when a
 * save shows the VIP experience. Until then the client can ask for the same grant again.
 */
import { randomBytes } from "node:crypto";
import { num } from "../src/config/cells";
import type { Context, Routes } from "./Context";
import { DAY, dateText } from "./days";
import { asRecord, asText, asWhole } from "./read";
import { refuse } from "./refuse";
import { ownRole } from "./saves";
import { TEXTS } from "./texts";

const MONTH_CARD = 1;
/** The role's flag that a product's kind sets for good. */
const FLAGS: Record<number, string> = { 2: "sub_forever", 3: "sub_grow", 13: "sub_hell" };

interface Order {
    id: string;
    product: number;
    price: number;
    /** new, paid, granted (answered, not yet in a save), closed. */
    state: string;
    reply: string;
    vip_exp: number;
    created: number;
}

/**
 * Orders that are paid but not yet granted do not count.
 */
export const paidTotal = (ctx: Context): number => paidBetween(ctx, 0, Number.MAX_SAFE_INTEGER);

/** A grant adds twice the price to the VIP experience. A save that shows it closes the order, the oldest first. */
export function closeOrders(ctx: Context, vipExp: number): void {
    let counted = 0;
    for (const order of ctx.store.all<Order>(
        "SELECT * FROM pay_order WHERE uid = ? AND sid = ? AND state = 'granted' ORDER BY paid, created",
        ...[ctx.uid, ctx.sid],
    )) {
        // Two grants made at 100 experience with prices 6 and 30 are due at 112 and 172, as the
        // second builds on the first. A save showing 150 closes just the first.
        const due = Math.max(counted, order.vip_exp) + 2 * order.price;
        if (vipExp < due) return;
        counted = due;
        ctx.store.run("UPDATE pay_order SET state = 'closed' WHERE id = ?", order.id);
    }
}

export const orderRoutes: Routes = {
    alipay_create_order: (ctx, content) => `order=${create(ctx, content)}`,
    quicksdk_create_order: create,
    wxpay_create_order: (ctx, content) => ({ id: create(ctx, content), detail: {} }),

    alipay_confirm_order(ctx, content) {
        // Picks the id out of the longer text that create answered with; this route marks the
        // order as paid but grants nothing.
        const order = find(ctx, /order=(\w+)/.exec(asText(content, 10_000))?.[1] ?? "");
        pay(ctx, order);
        return order.id;
    },

    /** Grants on the client; the same order gets the same answer until a save holds the grant. */
    indent_confirm(ctx, content) {
        const order = find(ctx, asText(content));
        if (order.state === "closed") refuse(TEXTS.order);
        // Answers from the stored reply, so a repeated request does not extend the month card a
        // second time.
        if (order.state === "granted") return JSON.parse(order.reply);
        pay(ctx, order);
        const product = ctx.rules.row("server_indent", order.product) ?? refuse(TEXTS.product);
        const type = num(product.label);
        // Adds to time still left: a card with 10 days to run then ends in 40 days, an expired one
        // in 30.
        const extra = type === MONTH_CARD ? { extra: Math.max(ctx.now, ownRole(ctx).sub_month) + 30 * DAY } : {};
        const reply = { price: order.price, ...(product.reward && { reward: product.reward }), type, id: order.product, ...extra };
        if (extra.extra) ctx.store.run("UPDATE role SET sub_month = ? WHERE uid = ? AND sid = ?", extra.extra, ctx.uid, ctx.sid);
        // A column name cannot be a bound parameter; it comes from the fixed FLAGS table, never
        // from the request.
        if (FLAGS[type]) ctx.store.run(`UPDATE role SET ${FLAGS[type]} = 1 WHERE uid = ? AND sid = ?`, ctx.uid, ctx.sid);
        // The experience of the role's last save is kept with the order, as closeOrders measures
        // the grant from it.
        ctx.store.run(
            "UPDATE pay_order SET state = 'granted', reply = ?, vip_exp = ? WHERE id = ?",
            ...[JSON.stringify(reply), ownRole(ctx).vip_exp, order.id],
        );
        return reply;
    },

    // Lists what the client still has to confirm, leaving out products that the table does not
    // have.
    indent_get_process: ctx =>
        ctx.store
            .all<Order>(
                "SELECT * FROM pay_order WHERE uid = ? AND sid = ? AND state IN ('paid', 'granted') ORDER BY created",
                ...[ctx.uid, ctx.sid],
            )
            .filter(order => ctx.rules.row("server_indent", order.product))
            .map(order => ({ order_id: order.id, shopid: order.product, create_time: dateText(order.created) })),

    indent_timepay(ctx, content) {
        const { start, end } = asRecord(content);
        return paidBetween(ctx, asWhole(start), asWhole(end));
    },
};

function create(ctx: Context, content: unknown): string {
    if (ctx.settings.payment === "off") refuse(TEXTS.payClosed);
    ownRole(ctx);
    const product = ctx.rules.row("server_indent", asWhole(content)) ?? refuse(TEXTS.product);
    const id = `D${randomBytes(9).toString("hex")}`;
    // The price is copied into the order, so sums and grants do not depend on later changes to the
    // table.
    ctx.store.run(
        "INSERT INTO pay_order(id, uid, sid, product, price, state, created) VALUES(?, ?, ?, ?, ?, 'new', ?)",
        ...[id, ctx.uid, ctx.sid, num(product.id), num(product.price), ctx.now],
    );
    return id;
}

/**
 * Another player's order is refused just like an unknown id.
 */
const find = (ctx: Context, id: string): Order =>
    ctx.store.get<Order>("SELECT * FROM pay_order WHERE id = ? AND uid = ? AND sid = ?", id, ctx.uid, ctx.sid) ?? refuse(TEXTS.order);

/** In the sandbox an order counts as paid as soon as the client says so. */
function pay(ctx: Context, order: Order): void {
    // An order already paid keeps its first payment time.
    if (order.state !== "new") return;
    if (ctx.settings.payment !== "sandbox") refuse(TEXTS.order);
    ctx.store.run("UPDATE pay_order SET state = 'paid', paid = ? WHERE id = ?", ctx.now, order.id);
}

function paidBetween(ctx: Context, start: number, end: number): number {
    const row = ctx.store.get<{ total: number | null }>(
        "SELECT sum(price) AS total FROM pay_order WHERE uid = ? AND sid = ? AND state IN ('granted', 'closed') AND paid BETWEEN ? AND ?",
        ...[ctx.uid, ctx.sid, start, end],
    );
    // The sum over no rows is null, which becomes 0.
    return row?.total ?? 0;
}
