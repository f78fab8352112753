/*
 * Starts the server with `run` and `get` of every store timed, summed up by SQL text. The
 * prototype is patched before the server module is imported, so no statement of the server escapes
 * the count.
 */
import { Store } from "./Store";
const sums = new Map<string, { n: number; ms: number; max: number }>();
const { run, get } = Store.prototype;
for (const [name, f] of Object.entries({ run, get }))
    (Store.prototype as any)[name] = function (sql: string, ...v: any[]) {
        const t = performance.now();
        const r = (f as any).call(this, sql, ...v);
        const d = performance.now() - t;
        const s = sums.get(sql) ?? { n: 0, ms: 0, max: 0 };
        s.n++; s.ms += d; s.max = Math.max(s.max, d);
        sums.set(sql, s);
        return r;
    };
const { Server } = await import("./Server");
process.on("SIGTERM", () => {
    // Nine statements with the largest total: calls, mean, total and longest milliseconds, then
    // the shortened SQL.
    for (const [k, s] of [...sums].sort((a, b) => b[1].ms - a[1].ms).slice(0, 9)) console.error(s.n, (s.ms / s.n).toFixed(3), s.ms.toFixed(0), s.max.toFixed(1), k.slice(0, 70).replace(/\s+/g, " "));
    const u = process.cpuUsage(); console.error("server cpu", u.user / 1000, u.system / 1000, "up", process.uptime());
    process.exit();
});
console.log(await new Server(process.argv[3], []).listen());
