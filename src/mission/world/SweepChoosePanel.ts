/*
 * Lets the player pick heroes and hands them to a callback. Each show starts again from the lord's
 * sorted heroes with nothing ticked, and OK passes on the picked ones while Cancel just closes.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { SweepChooseUI } from "./SweepChooseUI";

/** Asks who is to go on the sweep. */
export class SweepChoosePanel extends CenterPanel<SweepChooseUI> {
    protected override readonly view = SweepChooseUI;
    private readonly _func: (heroes: readonly HeroGameVO[]) => void;

    constructor(callback: (heroes: readonly HeroGameVO[]) => void, owner: unknown) {
        super(true, 1);
        // Bound here because the caller passes a bare method, which would otherwise lose its this.
        this._func = callback.bind(owner);
        this.sound_show = "AUDIO_CLICK";
        this.sound_close = "AUDIO_CLOSE";
    }

    override show(): void {
        super.show();
        this._ui.initilize(LordProxy.instance.vo.hero.sortList);
    }

    override onPanel({ nameType }: PanelEvent<SweepChooseUI>): void {
        if (nameType === "btnCancel") this.close();
        else if (nameType === "btnOK") this.handleOK();
    }

    handleOK(): void {
        // The callback gets a copy, so later ticks in the UI cannot change the team it was given.
        this._func([...this._ui.list]);
        this.setVisible(false);
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
