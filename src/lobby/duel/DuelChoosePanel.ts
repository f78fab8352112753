import type { BattleChooseUI } from "../../battle/screen/BattleChooseUI";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { DuelChooseUI } from "./DuelChooseUI";

type Callback = (heroes: readonly HeroGameVO[]) => void;

/** Lets the player line up some of his heroes; the order of his touches is their order. */
export class DuelChoosePanel extends TweenPanel {
    private _ui!: BattleChooseUI<HeroGameVO>;
    private callback: Callback | null = null;

    constructor() {
        super();
        this.sound_show = "AUDIO_OPEN_CHOOSE";
        this.sound_close = null;
    }

    initilize(heroes: readonly HeroGameVO[], amount: number, textID: number, callback: Callback, owner: unknown = null): void {
        this.callback = callback.bind(owner);
        for (const hero of heroes) hero.isChoose = false;
        this.show();
        this._ui.initilize([...heroes], amount, false, textID);
    }

    override layout(): void {
        super.layout();
        this._ui = new DuelChooseUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override showTween(): void {
        Layers.setLock(true);
        this._ui.slideIn(() => this.showTweenEnd());
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnOK") this.callback!(this._ui.selectArr);
        else if (nameType === "btnCancel") SoundManager.audio.play("AUDIO_CANCEL");
        else return;
        this.close();
    }
}
