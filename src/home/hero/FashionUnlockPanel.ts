/*
 * Unlocks a costume after showing its cost. The view keeps the costume given to initilize, and
 * handleOK reads it back from there. On success the window is hidden, the fashion page is told and
 * a message names the costume.
 */
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Ink } from "../../engine/inks";
import { unlockFashion } from "../../model/hero/growHero";
import type { FashionVO } from "../../model/lord/FashionVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { FashionUnlockUI } from "./FashionUnlockUI";
import type { HeroFashionPanel } from "./HeroFashionPanel";
import { HeroText } from "./HeroText";

/** Has a costume made. */
export class FashionUnlockPanel extends TweenPanel<FashionUnlockUI> {
    protected override readonly view = FashionUnlockUI;

    constructor(private readonly page: HeroFashionPanel) {
        super();
    }

    initilize(fashion: FashionVO): void {
        this.show();
        this._ui.initilize(fashion);
    }

    override onPanel({ nameType }: PanelEvent<FashionUnlockUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    private handleOK(): void {
        const { vo } = this._ui;
        // A refused unlock leaves the window open and the page as it was.
        if (!unlockFashion(vo)) return;
        this.setVisible(false);
        this.page.unlockCallback();
        EffectManager.addScreenColor(Ink.plain);
        // The role's name, found by the costume's heroID, follows the costume's own name, so the
        // message also tells whose costume it is.
        const name = vo.baseInfo.name + row("role", vo.baseInfo.heroID).name;
        EffectManager.addPopText(Lang.load(HeroText.FASHION_RECEIVED, Ink.good, name), "AUDIO_REWARD_FUNC");
    }
}
