import { num } from "../../src/config/cells";
import { Counter } from "../../src/config/ids/Counter";
import type { Routes } from "../Context";
import { asRecord, asWhole } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";
import { countDaily } from "./daily";

/** More sheep than anybody can catch in one game. */
const MOST_SHEEP = 1000;

/** The ranking of the regions by the sheep that their players have caught. */
export const sheepRoutes = {
    sheep_get_rank(ctx) {
        for (const row of ctx.rules.rows("region"))
            ctx.store.run(
                "INSERT OR IGNORE INTO sheep(sid, region, score) VALUES(?, ?, ?)",
                ctx.sid,
                num(row.id),
                Math.floor(200 + 1800 * Math.random()),
            );
        const rows = ctx.store.all<{ region: number; score: number }>(
            "SELECT region, score FROM sheep WHERE sid = ? ORDER BY score DESC",
            ctx.sid,
        );
        return rows.map(({ region, score }) => ({ value: String(region), score }));
    },

    /** Counts once a day; further reports are accepted but ignored, as a reply may have been lost. */
    sheep_add_score(ctx, content) {
        const { score, value } = asRecord(content);
        const region = asWhole(value);
        if (!region || !ctx.rules.has("region", region)) refuse(TEXTS.region);
        const caught = Math.min(MOST_SHEEP, asWhole(score));
        if (!countDaily(ctx, "sheep", num(ctx.rules.row("mark", Counter.SHEEP_RESULTS)?.max) || 1)) return;
        ctx.store.run(
            "INSERT INTO sheep(sid, region, score) VALUES(?, ?, ?) ON CONFLICT DO UPDATE SET score = score + excluded.score",
            ctx.sid,
            region,
            caught,
        );
    },
} satisfies Partial<Routes>;
