import type { Context } from "../Context";
import { dayText } from "../days";

const today = (ctx: Context, what: string) => [ctx.uid, ctx.sid, dayText(ctx.now), what] as const;

/** The value of a player's daily counter. */
export const countedToday = (ctx: Context, what: string): number =>
    ctx.store.get<{ n: number }>("SELECT n FROM daily WHERE uid = ? AND sid = ? AND day = ? AND what = ?", ...today(ctx, what))?.n ?? 0;

export function addToday(ctx: Context, what: string, amount: number): void {
    ctx.store.run(
        "INSERT INTO daily(uid, sid, day, what, n) VALUES(?, ?, ?, ?, ?) ON CONFLICT DO UPDATE SET n = n + excluded.n",
        ...today(ctx, what),
        amount,
    );
}

/** Raises a daily counter to the amount if that is higher. */
export function keepBest(ctx: Context, what: string, amount: number): void {
    ctx.store.run(
        "INSERT INTO daily(uid, sid, day, what, n) VALUES(?, ?, ?, ?, ?) ON CONFLICT DO UPDATE SET n = max(n, excluded.n)",
        ...today(ctx, what),
        amount,
    );
}

/** Counts one use of something that has a limit a day; false when the limit is reached. */
export function countDaily(ctx: Context, what: string, most: number): boolean {
    if (countedToday(ctx, what) >= most) return false;
    addToday(ctx, what, 1);
    return true;
}
