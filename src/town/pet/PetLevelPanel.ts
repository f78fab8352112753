/*
 * Feeds the chosen food to the pet in one of three amounts and reports whether its level rose. The
 * view first checks that feeding is possible, then feed() runs with a condition chosen by the
 * button, and the levels before and after decide the sound, the flash and needRefresh.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { feed } from "../../model/good/feed";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PetChildPanel } from "./PetChildPanel";
import { PetLevelUI } from "./PetLevelUI";
import { PetText } from "./PetText";

/** Feeds a pet until it rises in level. */
export class PetLevelPanel extends PetChildPanel<PetLevelUI> {
    protected override readonly view = PetLevelUI;

    override show(): void {
        super.show();
        this._ui.initilize(this.pet);
    }

    override onPanel({ nameType }: PanelEvent<PetLevelUI>): void {
        if (!this._ui.checkFeed(PetText.LEVEL_FULL, PetText.LORD_LEVEL_REACHED)) return;
        const { pet } = this;
        const food = this._ui.curItem!.data;
        const level = pet.level.v;
        // The callback tells whether to go on: not at all, while the level is unchanged, or until
        // a limit is reached. From level 7, btnOne goes on while the level is still 7 and stops
        // once it is higher.
        if (nameType === "btnUse") feed(pet, food, () => false);
        else if (nameType === "btnOne") feed(pet, food, () => pet.level.v === level);
        else if (nameType === "btnAll") feed(pet, food, () => !pet.isLordLevel && !pet.isMaxLevel);
        this.showUpgradeTip(pet.level.v > level);
        if (nameType === "btnAll") this._ui.tellLimit(PetText.LEVEL_FULL, PetText.LORD_LEVEL_REACHED);
    }

    private showUpgradeTip(rose: boolean): void {
        this._ui.refreshExp();
        if (!rose) {
            SoundManager.audio.play("AUDIO_WIN_TWEEN");
            return;
        }
        this.needRefresh = true;
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_REFRESH");
    }
}
