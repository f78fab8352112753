/*
 * Brings the first free hero to the chosen point with a limited lifetime. The list holds the
 * guests only so that an event can prolong their stay; it neither updates nor destroys them. The
 * listener is added with a guest and removed when the last one is gone, because the sender takes
 * an answer to mean that the seal had an effect.
 */
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { HeroManager } from "../../battle/manager/HeroManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { Aim } from "../ASkill";
import { PackSkill } from "../PackSkill";
import { SkillText } from "../SkillText";

/** Summons a hero who is not on the field for a while. */
export class Skill509_Yuan_Jun_Ling extends PackSkill {
    private readonly list: BaseRole[] = [];

    protected override confirmExe([x, y]: Aim): void {
        // A status of 0 marks a hero as free.
        const free = HeroManager.instance.list.find(({ status }) => status.v === 0);
        if (!free) {
            EffectManager.addPopLang(SkillText.NO_FREE_HERO);
            return;
        }
        this.handleExeEnd();
        const hero = RoleFactory.createHero(this.camp, free.vo, x, y);
        hero.view.hurtEffect.defaultFilter = FilterUtils.newColorFilter(0, 50, 200, 0.75);
        hero.setKillTime(this.getParam(0));
        this.list.push(hero);
        EventManager.addListener(EventName.PACK_JIANG_JUN_LING, this.onProlong, this);
        EffectManager.addMovieClip("SEQ_SMOKE", x, y, this.layer.front);
        SoundManager.audio.play("SKILL_BING_FU");
    }

    private onProlong({ data: seconds }: GameEvent<number>): void {
        for (const hero of this.list) {
            // A hero may be gone already but still in the list, which is tidied only in update.
            if (hero.kill) continue;
            // Lengthens the total and does not restart the timer: with 5 of 20 seconds gone, 10
            // more leave 25.
            hero.killTimer.total.add(seconds);
            EffectManager.addMovieClip("SEQ_CAME_UP", 0, 0, hero.view.frontContainer);
        }
    }

    /** Only drops references to removed heroes, which `CampManager` updates. */
    override update(): void {
        super.update();
        const { list } = this;
        for (let i = 0; i < list.length; i++) {
            if (!list[i].kill) continue;
            // Stepping back keeps the next hero from being skipped: when index 0 is removed, the
            // second hero moves to 0 and is looked at next.
            list.splice(i--, 1);
            if (!list.length) this.forgetSeal();
        }
    }

    /** Without a guest nobody listens, so that the general's seal is not wasted. */
    private forgetSeal(): void {
        EventManager.removeListener(EventName.PACK_JIANG_JUN_LING, this.onProlong, this);
    }

    /**
     * Heroes still on the field stay there; only the listener and the references go.
     */
    override destroy(): void {
        super.destroy();
        this.forgetSeal();
        this.list.length = 0;
    }
}
