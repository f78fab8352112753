import { seedDaily } from "../bots/seedBoard";
import { DAY, dayText, MINUTE } from "../days";
import type { World } from "../World";
import { settleSeasons } from "./settle";
import { sweep } from "./sweep";

/**
 * Work that runs every minute: the bots' progress, rewards of rankings, deletion of old rows. Each step is a small transaction, so that
 * requests need not wait, and can be repeated after an interruption.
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
        // it may also have been interrupted by the end of the server
        this.pass().catch(error => this.world.store.isOpen && console.error("upkeep:", error));
    }

    /** Runs the work now. */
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
        // a time counts only once the next run confirms it, as the clock may be wrong for a moment
        const sure = Math.min(now, this.before || now);
        const isFirst = !this.before;
        this.before = now;
        world.paces.sweep(now);
        for (const [pass, { until }] of world.passes) if (until < now) world.passes.delete(pass);
        if (isFirst) return;
        await world.store.write(() => world.store.run("INSERT OR IGNORE INTO day(day) VALUES(?)", dayText(sure)));
        await seedDaily(world, sure);
        await settleSeasons(world, sure);
        await sweep(world, days => this.daysAgo(days, sure));
    }

    /** Counts only days on which the server ran, so that a clock far ahead does not make all rows old. */
    private daysAgo(days: number, now: number): number {
        const played = this.world.store.get<{ day: string }>("SELECT day FROM day ORDER BY day DESC LIMIT 1 OFFSET ?", days)?.day;
        return played ? Math.min(now - days * DAY, new Date(`${played}T00:00`).getTime()) : 0;
    }
}
