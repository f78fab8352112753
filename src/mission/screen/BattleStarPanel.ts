import { Setting } from "../../config/ids/Setting";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { OptionProxy } from "../../model/option/OptionProxy";
import type { AStarObj } from "../star/AStarObj";
import { BattleStarUI } from "./BattleStarUI";

/** The star conditions of this battle and their state. */
export class BattleStarPanel extends TweenPanel<BattleStarUI> {
    protected override readonly view = BattleStarUI;

    constructor() {
        super(true, 0.75);
        this.sound_show = "AUDIO_PAPER";
    }

    initilize(stars: readonly AStarObj[]): void {
        this.show();
        this._ui.initilize(stars);
        this.pauseGame();
    }

    /** "btnTip" switches whether the panel opens by itself at the start of a battle. */
    override onPanel({ nameType }: PanelEvent<BattleStarUI>): void {
        if (nameType !== "btnTip") {
            this.close();
            return;
        }
        OptionProxy.instance.setOpen(Setting.STAR_GOALS, OptionProxy.instance.isOpen(Setting.STAR_GOALS) ? 0 : 1);
        this._ui.refreshTip();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
