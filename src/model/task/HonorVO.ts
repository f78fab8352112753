/*
 * Works out how far an achievement has come, when it is listed and where it sorts. Goal types
 * found in LIVE read the player's current state on each access, while the others use the counted
 * amount. Achievements form chains through openID: claiming one opens its successor here, and
 * HonorProxy then drops the claimed one from the tab.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import type { Npc } from "../../config/ids/Npc";
import { HonorGoal, TaskGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { HonorInforVO } from "../../config/progress/HonorInforVO";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AreaProxy } from "../campaign/AreaProxy";
import { MissionProxy } from "../campaign/MissionProxy";
import { FubenProxy } from "../fuben/FubenProxy";
import { GoalVO } from "../GoalVO";
import { LordProxy } from "../lord/LordProxy";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { HonorProxy } from "./HonorProxy";
import { TaskProxy } from "./TaskProxy";

/** Progress that is read from the player's state instead of being counted, by function type. */
const LIVE: Record<number, ((info: HonorInforVO) => number) | undefined> = {
    [HonorGoal.HERO_STARS]: info => LordProxy.instance.vo.hero.getStarLen(info.subject),
    [HonorGoal.NPC_FAVOUR]: info => LordProxy.instance.vo.npc.getVO(info.subject as Npc)?.value.v ?? 0,
    [HonorGoal.LORD_LEVEL]: () => LordProxy.instance.vo.level.v,
    [HonorGoal.MISSION]: info => (MissionProxy.instance.getVO(info.subject)?.isComplete ? 1 : 0),
    [HonorGoal.AREA_STARS]: info => AreaProxy.instance.getVO(info.subject)?.curStarNum ?? 0,
    [HonorGoal.ALL_STARS]: () => AreaProxy.instance.curAllStarNum,
    // Leaves out the current stage: at stage 5 the progress is 4.
    [HonorGoal.FJZ_STAGE]: () => FubenProxy.instance.getVO(Dungeon.FJZ).cur.v - 1,
    [HonorGoal.MAZE_FLOOR]: () => FubenProxy.instance.getVO(Dungeon.DXC).curInfo.id - 1,
};

/** An achievement. */
export class HonorVO extends GoalVO<HonorInforVO> {
    override get curAmount(): number {
        // A live 0 stays 0, because ?? falls back to the counted amount only when the type has no
        // entry in LIVE.
        return LIVE[this.baseInfo.funcType]?.(this.baseInfo) ?? this.amount.v;
    }

    /** Listed once the achievement before it was claimed. */
    get isOpen(): boolean {
        const { openID } = this.baseInfo;
        // An openID of 0 or less marks the start of a chain. One that matches no achievement keeps
        // this one unlisted.
        return openID <= 0 || !!HonorProxy.instance.getVO(openID)?.hasGet;
    }

    /** To be claimed, in progress, claimed. */
    get sortIndex(): number {
        // HonorProxy sorts from high to low, so claimable ones come first and claimed ones last.
        if (this.hasGet) return 0;
        return this.isComplete ? 2 : 1;
    }

    override handleClaim(): void {
        TaskProxy.instance.setFinish(TaskGoal.HONOR);
    }

    protected override announce(): void {
        const { label, name } = this.baseInfo;
        // Labels count from 1 but the tab names from 0, so label 1 reads entry 0.
        Notice.topText(TxtUtils.setColor(Lang.load(ModelText.HONOR_REACHED, null, Lang.LABEL_HONOR[label - 1]), Ink.plain) + name);
    }
}
