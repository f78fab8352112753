import { BattleManager } from "../../battle/BattleManager";
import type { StarNeedData } from "../../config/campaign/StarNeedData";
import { GameCore } from "../../core/GameCore";
import { type AStarObj, MET } from "./AStarObj";
import { STARS } from "./stars";

/** The three conditions of a battle, and its clock. */
export class StarHandler {
    readonly list: AStarObj[];
    /** Seconds. */
    time = 0;
    /** False during the tutorial. */
    isRunning = true;

    constructor(needs: readonly StarNeedData[]) {
        this.list = needs.map(need => this.newObj(need));
    }

    newObj(need: StarNeedData): AStarObj {
        const name = `Star${String(need.id.v).padStart(2, "0")}_Obj`;
        return new STARS[`./${name}.ts`][name](need);
    }

    update(): void {
        if (BattleManager.isEnd || !this.isRunning) return;
        for (const star of this.list) star.update();
        this.time += GameCore.DELTA;
    }

    /** Called at the victory: settles open conditions and returns the number of stars. */
    countStarNum(): number {
        for (const star of this.list) star.handleFinish();
        return this.list.filter(({ status }) => status === MET).length;
    }

    destroy(): void {
        for (const star of this.list) star.destroy();
        this.list.length = 0;
    }
}
