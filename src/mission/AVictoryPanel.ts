import { CommonText } from "../config/CommonText";
import { Privilege } from "../config/ids/Privilege";
import { Lang } from "../config/Lang";
import { Layers } from "../core/Layers";
import { TweenPanel } from "../core/panel/TweenPanel";
import { TxtUtils } from "../core/utils/TxtUtils";
import { Ink } from "../engine/inks";
import type { HeroGameVO } from "../model/hero/HeroGameVO";
import { LordProxy } from "../model/lord/LordProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { EffectManager } from "../ui/effects/EffectManager";
import { TopTextEffect } from "../ui/effects/TopTextEffect";
import type { AVictoryUI } from "./AVictoryUI";

/** A victory that gives the lord and his heroes experience, more of it to patrons. */
export abstract class AVictoryPanel<View extends AVictoryUI = AVictoryUI> extends TweenPanel<View> {
    constructor() {
        super(true, 0.75);
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_WIN_TWEEN";
    }

    /** Who has risen is told when the board has gone. */
    override show(): void {
        super.show();
        TopTextEffect.instance.hold();
    }

    override showTween(): void {
        Layers.setLock(true, this);
        EffectManager.addScreenColor(Ink.plain, 500);
        this._ui.startTween(() => this.showTweenEnd());
    }

    protected expText(value: number): string {
        const more = Math.ceil(value * this.bonus * 0.01);
        return more > 0 ? `${value}${TxtUtils.setColor(`（+${more}）`, Ink.good)}` : String(value);
    }

    protected addExp(lord: number, hero: number, heroes: readonly HeroGameVO[]): void {
        LordProxy.instance.addExpWithTip(this.withBonus(lord));
        for (const one of heroes)
            if (one.addExp(this.withBonus(hero)))
                TopTextEffect.instance.create(Lang.load(CommonText.HERO_LEVEL_UP, null, one.roleInfo.name, one.level.v));
    }

    override destroy(): void {
        if (this._active) TopTextEffect.instance.release();
        super.destroy();
    }

    private withBonus(value: number): number {
        return Math.ceil(value + value * this.bonus * 0.01);
    }

    private get bonus(): number {
        return VipProxy.instance.getParam(Privilege.BATTLE_EXP);
    }
}
