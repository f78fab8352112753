/*
 * Asks for confirmation and then ties the bond shown in the view. `initilize` opens the panel with
 * a bond; OK leads to the prompt, and only its answer calls `confirmUnlock`. The page handed to
 * the constructor is told afterwards, so that it can follow the change.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { NeedUtils } from "../../model/good/NeedUtils";
import { unlockBond } from "../../model/hero/growHero";
import type { KarmaVO } from "../../model/lord/KarmaVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import type { HeroAttPanel } from "./HeroAttPanel";
import { HeroText } from "./HeroText";
import { KarmaUnlockUI } from "./KarmaUnlockUI";

/** Ties a bond between heroes for their tokens. */
export class KarmaUnlockPanel extends TweenPanel<KarmaUnlockUI> {
    protected override readonly view = KarmaUnlockUI;

    constructor(private readonly page: HeroAttPanel) {
        super();
    }

    initilize(bond: KarmaVO): void {
        // Comes first because the next line already works on `_ui`.
        this.show();
        this._ui.initilize(bond);
    }

    override onPanel({ nameType }: PanelEvent<KarmaUnlockUI>): void {
        const { vo } = this._ui;
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK" && !NeedUtils.isLack(vo.baseInfo.needArr) && vo.hasAllHero)
            PromptFrame.instance.create(Lang.load(HeroText.ASK_KARMA), this.confirmUnlock, this);
    }

    private confirmUnlock(): void {
        const { vo } = this._ui;
        // When the bond can't be tied, the panel stays open and neither the page nor the red dots
        // are told.
        if (!unlockBond(vo)) return;
        this.setVisible(false);
        this.page.unlockCallback();
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        EffectManager.addScreenColor(Ink.plain);
        EffectManager.addPopText(Lang.load(HeroText.KARMA_MADE, Ink.good, vo.baseInfo.name), "AUDIO_REWARD_FUNC");
    }
}
