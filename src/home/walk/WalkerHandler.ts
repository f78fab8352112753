/*
 * Keeps a random number of different walkers in the town. The first ones are created at once and
 * start along their paths; after that the timer calls reborn, which fills gaps one by one. The
 * list is the shared state: update steps it, and randomInfo reads it to see who is already about.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { WalkerInforVO } from "../../config/town/WalkerInforVO";
import { SortCompt } from "../../core/comp/SortCompt";
import { stepAll } from "../../core/stepAll";
import { LoopTimer } from "../../core/timer/LoopTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Random } from "../../engine/Random";
import { PathProxy } from "../../model/town/walk/PathProxy";
import type { HomeUI } from "../HomeUI";
import { WalkerObj } from "./WalkerObj";

/** The people who stroll through the town; whoever leaves is replaced by another. */
export class WalkerHandler {
    readonly list: WalkerObj[] = [];
    private _max = 0;
    private readonly timer = new LoopTimer(1);
    private readonly sorter: SortCompt;

    constructor(private readonly ui: HomeUI) {
        this.sorter = new SortCompt(ui.groupMain);
    }

    initilize(): void {
        // A draw of 0.2 gives 3.6 and so 4 walkers, a draw of 0.9 gives 6.
        this._max = Math.ceil(3 * Random.next() + 3);
        // Stops early when create finds nobody free; without that check a config with too few
        // walkers would keep the loop running forever.
        while (this.list.length < this._max && this.create(true));
        this.timer.start(3, this.reborn, this);
    }

    update(): void {
        stepAll(this.list);
        this.sorter.sortYIndex();
    }

    reborn(): void {
        if (this.list.length < this._max) this.create(false);
        this.sorter.sortYIndex();
    }

    /** `start`: begins in the middle of a path. False when every walker is already in the town. */
    create(start: boolean): boolean {
        // Each read of the getter draws again, so the result is kept for both the check and the
        // use.
        const info = this.randomInfo;
        if (!info) return false;
        const walker = new WalkerObj(this.ui);
        walker.initilize(info, PathProxy.instance.randPaths, start);
        this.list.push(walker);
        return true;
    }

    private get randomInfo(): WalkerInforVO | null {
        // Compares the config rows themselves, so a row is free again only once its walker has
        // left the list.
        const free = ConfigGame.instance.dict.walker.filter(info => !this.list.some(walker => walker.baseInfo === info));
        return free.length ? ArrayUtils.randomOne(free) : null;
    }

    destroy(): void {
        for (const walker of this.list) walker.destroy();
        this.list.length = 0;
        this.timer.destroy();
        this.sorter.destroy();
    }
}
