/*
 * Spreads toads around the chosen point and keeps them in the base class's list, which updates and
 * destroys them. While there are toads it listens for the event that prolongs their time, and it
 * stops with the last one.
 */
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { Aim } from "../ASkill";
import { LastingSkill } from "./LastingSkill";
import { Du_Ha_Ma_Obj } from "./parts/Du_Ha_Ma_Obj";
import { scatterRound } from "./parts/scatterRound";

/** Creates poisonous toads. */
export class Skill510_Du_Ha_Ma extends LastingSkill<Du_Ha_Ma_Obj> {
    protected override confirmExe([x, y]: Aim): void {
        this.handleExeEnd();
        EventManager.addListener(EventName.PACK_JIANG_JUN_LING, this.onProlong, this);
        for (let left = this.getParam(0); left >= 1; left--) {
            // The toad and its smoke share one random place, so it is drawn once for each.
            const place = scatterRound({ x, y }, this.baseInfo.range);
            this.list.push(new Du_Ha_Ma_Obj(this, place, this.hit));
            EffectManager.addMovieClip("SEQ_SMOKE", place.x, place.y, this.layer.front);
        }
    }

    private onProlong({ data: seconds }: GameEvent<number>): void {
        for (const { kill, timer, seq } of this.list) {
            // Time added to a finished toad would not bring it back.
            if (kill) continue;
            timer.total.add(seconds);
            EffectManager.addMovieClip("SEQ_CAME_UP", seq.x, seq.y, this.layer.front);
        }
    }

    override update(): void {
        // The length is taken before the base update, which can empty the list. Comparing the two
        // finds the step in which the last toad went, so the listener is not removed again in
        // every later step.
        const { length } = this.list;
        super.update();
        if (length && !this.list.length) this.forgetSeal();
    }

    override destroy(): void {
        super.destroy();
        this.forgetSeal();
    }

    /** Without a toad nobody listens, so that the general's seal is not wasted. */
    private forgetSeal(): void {
        EventManager.removeListener(EventName.PACK_JIANG_JUN_LING, this.onProlong, this);
    }
}
