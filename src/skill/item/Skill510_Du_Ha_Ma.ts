import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { Aim } from "../ASkill";
import { LastingSkill } from "./LastingSkill";
import { Du_Ha_Ma_Obj } from "./parts/Du_Ha_Ma_Obj";
import { scatterRound } from "./parts/scatterRound";

/** Creates poisonous toads. */
export class Skill510_Du_Ha_Ma extends LastingSkill<Du_Ha_Ma_Obj> {
    constructor(info: SkillInforVO) {
        super(info);
        EventManager.addListener(EventName.PACK_JIANG_JUN_LING, this.onProlong, this);
    }

    protected override confirmExe([x, y]: Aim): void {
        this.handleExeEnd();
        for (let left = this.getParam(0); left >= 1; left--) {
            const place = scatterRound({ x, y }, this.baseInfo.range);
            this.list.push(new Du_Ha_Ma_Obj(this, place, this.hit));
            EffectManager.addMovieClip("SEQ_SMOKE", place.x, place.y, this.layer.front);
        }
    }

    private onProlong({ data: seconds }: GameEvent<number>): void {
        for (const { kill, timer, seq } of this.list) {
            if (kill) continue;
            timer.total.add(seconds);
            EffectManager.addMovieClip("SEQ_CAME_UP", seq.x, seq.y, this.layer.front);
        }
    }

    override destroy(): void {
        super.destroy();
        EventManager.removeListener(EventName.PACK_JIANG_JUN_LING, this.onProlong, this);
    }
}
