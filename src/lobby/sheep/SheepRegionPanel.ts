/*
 * Lets the player confirm a region, stores it and goes straight into battle. The choice is read
 * from the view twice, once for the question and once on confirmation.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { Ink } from "../../engine/inks";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { LobbyText } from "../LobbyText";
import { SheepRegionUI } from "./SheepRegionUI";

/** Asks once for which region the player hunts. */
export class SheepRegionPanel extends WindowPanel<SheepRegionUI> {
    protected override readonly view = SheepRegionUI;

    override onPanel(): void {
        const { region } = this._ui;
        // Without a choice no question appears, so confirmOK() is reached from here only with a
        // region set.
        if (region) PromptFrame.instance.create(Lang.load(LobbyText.ASK_SHEEP_REGION, Ink.accent, region.name), this.confirmOK, this);
    }

    confirmOK(): void {
        // Written before the battle is created, so the hunt starts with the region known; from
        // then on SheepPanel skips this window.
        MarkProxy.instance.row(Counter.SHEEP_REGION).cur.setv(this._ui.region!.id);
        SoundManager.audio.play("AUDIO_CONFIRM");
        void SceneManager.instance.createBattle(Location.SHEEP, null, false);
    }
}
