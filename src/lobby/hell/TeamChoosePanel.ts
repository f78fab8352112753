/*
 * Lets the player tick up to a given number of heroes and hands the ticked ones to a callback when
 * he confirms. The view keeps the selection, while this panel prepares the heroes before it opens
 * and reports, closes and plays the sound afterwards.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { TeamChooseUI } from "./TeamChooseUI";

/** Lets the player choose a team, in the order of his taps. */
export class TeamChoosePanel extends TweenPanel<TeamChooseUI> {
    protected override readonly view = TeamChooseUI;

    constructor(
        private readonly callback: (heroes: readonly HeroGameVO[]) => void,
        private readonly owner: unknown = null,
    ) {
        super();
        this.sound_close = null;
    }

    initilize(amount: number, textID: TextID): void {
        const { sortList } = LordProxy.instance.vo.hero;
        // The marks sit on the lord's own hero objects, so those left from an earlier choice must
        // go before the view starts with an empty selection.
        for (const hero of sortList) hero.isChoose = false;
        this.show();
        this._ui.initilize(sortList, amount, textID);
    }

    override layout(): void {
        super.layout();
        this._ui.label = "TeamChooseUI";
    }

    override onPanel({ nameType }: PanelEvent<TeamChooseUI>): void {
        // Confirming and cancelling share the close below; only confirming calls back, and it does
        // so before the window closes.
        if (nameType === "btnOK") this.callback.call(this.owner, this._ui.selectArr);
        else if (nameType !== "btnCancel") return;
        this.close();
        SoundManager.audio.play(nameType === "btnOK" ? "AUDIO_CONFIRM" : "AUDIO_CANCEL");
    }
}
