/*
 * Offers a set of heroes and passes the chosen ones to a callback. One panel can serve several
 * selections, because initilize replaces the callback and clears the old marks each time.
 */
import type { BattleChooseUI } from "../../battle/screen/BattleChooseUI";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { DuelChooseUI } from "./DuelChooseUI";

type Callback = (heroes: readonly HeroGameVO[]) => void;

/** Lets the player choose heroes for a team, in the order of his taps. */
export class DuelChoosePanel extends TweenPanel<BattleChooseUI<HeroGameVO>> {
    protected override readonly view = DuelChooseUI;
    private callback: Callback | null = null;

    constructor() {
        super();
        this.sound_show = "AUDIO_OPEN_CHOOSE";
        this.sound_close = null;
    }

    initilize(heroes: readonly HeroGameVO[], amount: number, textID: TextID, callback: Callback, owner: unknown = null): void {
        this.callback = callback.bind(owner);
        // The marks live on the shared hero objects, so a choice made for an earlier team would
        // otherwise still show.
        for (const hero of heroes) hero.isChoose = false;
        this.show();
        // The view gets a copy of the list, so the caller's array keeps its order.
        this._ui.initilize([...heroes], amount, false, textID);
    }

    override showTween(): void {
        Layers.setLock(true, this);
        this._ui.slideIn(() => this.showTweenEnd());
    }

    override onPanel({ nameType }: PanelEvent<BattleChooseUI<HeroGameVO>>): void {
        // The selection is handed over before the window closes. Cancelling closes it without
        // calling back, and other events leave it open.
        if (nameType === "btnOK") this.callback!(this._ui.selectArr);
        else if (nameType === "btnCancel") SoundManager.audio.play("AUDIO_CANCEL");
        else return;
        this.close();
    }
}
