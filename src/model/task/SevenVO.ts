import { Dungeon } from "../../config/ids/Dungeon";
import { SevenGoal } from "../../config/ids/Progress";
import type { SevenInforVO } from "../../config/progress/SevenInforVO";
import { FubenProxy } from "../fuben/FubenProxy";
import { GoalVO } from "../GoalVO";
import { GrailProxy } from "../grail/GrailProxy";
import { HeroProxy } from "../hero/HeroProxy";

/** Progress that is read from the player's state instead of being counted, by function type. */
const LIVE: Record<number, (() => number) | undefined> = {
    [SevenGoal.TEN_BEST_HEROES]: () => HeroProxy.instance.brTen.v,
    [SevenGoal.FJZ_STAGE]: () => FubenProxy.instance.getVO(Dungeon.FJZ).cur.v - 1,
    [SevenGoal.MAZE_FLOOR]: () => FubenProxy.instance.getVO(Dungeon.DXC).curInfo.id - 1,
    [SevenGoal.GRAILS]: () => GrailProxy.instance.curNum,
};

/** A goal of the first seven days. */
export class SevenVO extends GoalVO<SevenInforVO> {
    override get curAmount(): number {
        return LIVE[this.baseInfo.funcType]?.() ?? this.amount.v;
    }

    /** Rising: to be claimed, then from the least advanced, claimed last. */
    get sortIndex(): number {
        if (this.hasGet) return 1000;
        return this.isComplete ? 0 : Math.ceil((this.curAmount / this.baseInfo.total) * 100) + 1;
    }
}
