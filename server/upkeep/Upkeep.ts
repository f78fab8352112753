import { DAY, dayText, MINUTE } from "../days";
import type { World } from "../World";
import { settleSeasons } from "./settle";
import { sweep } from "./sweep";

/**
 * What happens by itself, apart from anybody's request: each step is a transaction of its own, small enough that nobody waits for it, and what
 * one leaves undone the next minute finds again.
 */
export class Upkeep {
    private minute = 0;
    private before = 0;
    private working: Promise<void> | null = null;

    constructor(private readonly world: World) {}

    /** Called often; works once a minute. */
    look(): void {
        const minute = Math.floor(this.world.now() / MINUTE);
        if (minute === this.minute || this.working) return;
        this.minute = minute;
        this.pass().catch(error => console.error("upkeep:", error));
    }

    /** One round of the work. */
    async pass(): Promise<void> {
        this.working ??= this.work().finally(() => {
            this.working = null;
        });
        return this.working;
    }

    private async work(): Promise<void> {
        const { world } = this;
        world.readShift();
        const now = world.now();
        // a clock that was wrong for a moment decides nothing: what is due was due the last time too
        const sure = Math.min(now, this.before || now);
        const isFirst = !this.before;
        this.before = now;
        world.paces.sweep(now);
        for (const [pass, { until }] of world.passes) if (until < now) world.passes.delete(pass);
        if (isFirst) return;
        await world.store.write(() => world.store.run("INSERT OR IGNORE INTO day(day) VALUES(?)", dayText(sure)));
        await settleSeasons(world, sure);
        await sweep(world, days => this.daysAgo(days, sure));
    }

    /** Counts the days on which the server ran, so that a clock far ahead ages nothing by more than a day. */
    private daysAgo(days: number, now: number): number {
        const played = this.world.store.get<{ day: string }>("SELECT day FROM day ORDER BY day DESC LIMIT 1 OFFSET ?", days)?.day;
        return played ? Math.min(now - days * DAY, new Date(`${played}T00:00`).getTime()) : 0;
    }
}
