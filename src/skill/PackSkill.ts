/*
 * Runs a battle item from the player's stock. initGood must come first, as it stores the good and
 * sets the counters that execute checks. A permitted use goes on to the subclass's confirmExe,
 * which calls handleExeEnd to pay for it and show the icon.
 */
import { ConstRole } from "../battle/ConstRole";
import { EventManager } from "../core/EventManager";
import { EventName } from "../core/EventName";
import { Layers } from "../core/Layers";
import { snum } from "../core/snum";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import { Ink } from "../engine/inks";
import { Tween } from "../engine/Tween";
import { GoodProxy } from "../model/good/GoodProxy";
import type { GoodVO } from "../model/good/GoodVO";
import { EffectManager } from "../ui/effects/EffectManager";
import { type Aim, ASkill } from "./ASkill";
import { SkillText } from "./SkillText";

/** A battle item: each use costs one of the player's goods. */
export abstract class PackSkill extends ASkill {
    vo!: GoodVO;
    readonly total = new snum();
    /** Uses left. */
    readonly cur = new snum();

    initGood(good: GoodVO): void {
        this.vo = good;
        this.total.setv(good.baseInfo.uses);
        // The smaller number wins: with 3 uses allowed and 2 owned, cur starts at 2 while total
        // stays 3.
        this.cur.setv(Math.min(this.total.v, good.amount.v));
    }

    override execute(arg: Aim | null = null): void {
        if (this.camp !== ConstRole.CAMP_FRIEND) return;
        if (this.isUsedUp) EffectManager.addPopLang(SkillText.USED_UP);
        else if (this.checkExe()) this.confirmExe(arg);
    }

    /**
     * Subclasses override this to refuse a use before anything is paid.
     */
    protected checkExe(): boolean {
        return true;
    }

    override get isUsedUp(): boolean {
        return this.cur.v <= 0;
    }

    /**
     * Lowers the battle counter and the player's stock together, so that cur does not exceed what
     * is owned.
     */
    override handleExeEnd(): void {
        this.cur.reduce(1);
        GoodProxy.instance.useItem(this.vo.baseInfo.id, 1, false);
        EffectManager.addScreenColor(Ink.plain, 300);
        this.showIcon();
        EventManager.dispatchEvent(EventName.RELEASE_PACK);
    }

    private showIcon(): void {
        const image = EffectManager.pool.pop<Image>("Image");
        image.source = this.vo.baseInfo.icon;
        image.anchor.set(0.5);
        // Images come from a pool, and one used here before went back with alpha 0 and scale 4, so
        // its state has to be set anew.
        image.alpha = 1;
        image.angle = 0;
        image.eventMode = "none";
        image.scale.set(4);
        image.position.set(Layers.hw, Layers.hh);
        Layers.popLayer.addChild(image);
        Tween.get(image)
            .to({ scale: 1 }, 500, Ease.backOut)
            .wait(500)
            .to({ scale: 4, alpha: 0 }, 300)
            .call(() => {
                image.removeFromParent();
                EffectManager.pool.push(image);
            });
    }
}
