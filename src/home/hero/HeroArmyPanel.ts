/*
 * Trains the army in what the view has chosen, or resets it once the player has confirmed. Both
 * ways end in showChange, which redraws the view and notes the change. The note is read on
 * closing, so the red dots are refreshed once for a whole visit and not after each step.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { Ink } from "../../engine/inks";
import { resetArmy, trainArmy } from "../../model/hero/growHero";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { HomeText } from "../HomeText";
import { HeroArmyUI } from "./HeroArmyUI";
import { HeroChildPanel } from "./HeroChildPanel";
import { HeroText } from "./HeroText";

/** Trains a hero's soldiers with his points. */
export class HeroArmyPanel extends HeroChildPanel<HeroArmyUI> {
    protected override readonly view = HeroArmyUI;
    private changed = false;

    override show(): void {
        super.show();
        this._ui.initilize(this.hero.armyVO);
        // Starts each opening without a change, so a visit that alters nothing sends no event when
        // it closes.
        this.changed = false;
    }

    override close(): void {
        super.close();
        if (this.changed) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    override onPanel({ nameType }: PanelEvent<HeroArmyUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnTrain") this.handleTrain();
        else if (nameType === "btnReset") this.handleReset();
    }

    private handleTrain(): void {
        const { curTrain } = this._ui;
        // Too few points get a message of their own. If trainArmy then refuses for another reason,
        // nothing is redrawn here.
        if (curTrain.needDot > this.hero.curDot.v) EffectManager.addPopLang(HeroText.TOO_FEW_TRAIN_POINTS);
        else if (trainArmy(this.hero, curTrain)) this.showChange("AUDIO_SUCCESS");
    }

    private handleReset(): void {
        // The question comes up only if there is training to undo, and nothing is reset until
        // confirmReset is called.
        if (this._ui.armyVO.hasTrained) PromptFrame.instance.create(Lang.load(HeroText.ASK_RESET_ARMY), this.confirmReset, this);
        else EffectManager.addPopLang(HomeText.NOTHING_TO_RESET);
    }

    private confirmReset(): void {
        if (resetArmy(this.hero)) this.showChange("AUDIO_STAR");
    }

    private showChange(sound: string): void {
        this.changed = true;
        this._ui.refresh();
        // refresh covers the points and the chosen training. The row is redrawn as well, because
        // spending or regaining points can change which other trainings show an arrow.
        this._ui.refreshList();
        EffectManager.addScreenColor(Ink.plain, 500, sound);
    }
}
