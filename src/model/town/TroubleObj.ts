/*
 * Turns passed hours into troubles of one kind for open towns. addTrigger works out how many more
 * towns may be struck, rolls the odds and lets strike set the trouble and send the notice. The
 * towns themselves hold the result, and the number in trouble is recounted each time, so solving
 * one makes room again.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { TroubleInforVO } from "../../config/town/TroubleInforVO";
import { SaveMark } from "../../core/scene/SaveMark";
import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AreaProxy } from "../campaign/AreaProxy";
import { MissionProxy } from "../campaign/MissionProxy";
import { Notice } from "../notify";
import { TownProxy } from "./TownProxy";
import type { TownVO } from "./TownVO";

/** A source of troubles for the lord's towns. */
export class TroubleObj {
    private readonly type: snum;
    private readonly need: snum;
    private readonly max: snum;
    private readonly rate: snum;

    /** The kind of trouble, the areas to be won first, the most towns in trouble at once, the odds of each try in percent. */
    constructor(type: number, need: number, max: number, rate: number) {
        [this.type, this.need, this.max, this.rate] = ArrayUtils.numToSnumArr([type, need, max, rate]);
    }

    addTrigger(tries: number): void {
        const finished = this.areaFinishNum;
        // Won areas also limit the number: with two won and a maximum of 3, at most two towns
        // suffer this kind. With four won and one town already struck, the room is 3 - 1 = 2.
        const room = Math.min(finished, this.max.v) - this.collectNum();
        const quiet = TownProxy.instance.openList.filter(town => !town.isTrouble);
        if (finished < this.need.v || room <= 0 || !quiet.length) return;
        // This limits the rolls and not just the hits: 20 tries with room for 2 roll twice, so a
        // long absence cannot flood the towns.
        const count = Math.min(quiet.length, room, tries);
        // Each struck town is taken out of `quiet`, so that no town is picked twice in one call.
        for (let i = 0; i < count; i++) if (MathUtils.checkOdds(this.rate.v)) this.strike(ArrayUtils.randomOne(quiet, true));
        SaveMark.instance.willSave = true;
    }

    collectNum(): number {
        return TownProxy.instance.troubleList.filter(town => town.troubleInfo?.funcType === this.type.v).length;
    }

    get areaFinishNum(): number {
        return AreaProxy.instance.list.filter(area => area.isFinish).length;
    }

    /** Null when there is no row of this kind. */
    get randomInfo(): TroubleInforVO | null {
        return ArrayUtils.randomOne(ConfigGame.instance.dict.trouble.filter(row => row.funcType === this.type.v)) ?? null;
    }

    createTip(town: TownVO): string {
        // Without an area the tip shows an empty area name.
        const areaID = MissionProxy.instance.getAreaID(town.baseInfo.openID);
        const area = areaID && AreaProxy.instance.getVO(areaID);
        return TxtUtils.setColor(`[${area ? area.baseInfo.name : ""}·${town.name}] `, Ink.accent) + (town.troubleInfo?.des ?? "");
    }

    private strike(town: TownVO): void {
        const trouble = this.randomInfo;
        // Without a row of this kind the town stays quiet and no notice is sent.
        if (!trouble) return;
        // Set before the notice, because createTip reads the description through the town's
        // trouble.
        town.trouble.setv(trouble.id);
        Notice.trouble(this.createTip(town));
    }
}
