import type { Context } from "./Context";
import { dayText } from "./days";

/** Counts one use of something that has a limit a day; false when the limit is reached. */
export function countDaily(ctx: Context, what: string, most: number): boolean {
    const key = [ctx.uid, ctx.sid, dayText(ctx.now), what] as const;
    const used = ctx.store.get<{ n: number }>("SELECT n FROM daily WHERE uid = ? AND sid = ? AND day = ? AND what = ?", ...key)?.n ?? 0;
    if (used >= most) return false;
    ctx.store.run("INSERT INTO daily VALUES(?, ?, ?, ?, 1) ON CONFLICT DO UPDATE SET n = n + 1", ...key);
    return true;
}
