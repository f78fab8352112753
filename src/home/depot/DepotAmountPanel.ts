/*
 * Lets the player pick a count from one stack and hands it to a callback. Button events either
 * change the count or end the choice; the view's choose() does the clamping, so next() may return
 * numbers outside the range.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { GoodVO } from "../../model/good/GoodVO";
import { DepotAmountUI } from "./DepotAmountUI";

type Confirm = (count: number) => void;

/** Asks how many of a stack. */
export class DepotAmountPanel extends TweenPanel<DepotAmountUI> {
    protected override readonly view = DepotAmountUI;
    private callback: Confirm | null = null;

    constructor() {
        super(true, 1, "UI_SCREEN_BG5_jpg");
        this.sound_show = "AUDIO_CONFIRM";
    }

    initilize(text: string, good: GoodVO, callback: Confirm, owner: unknown): void {
        // Bound here, so that the callback keeps its owner as this when OK calls it later.
        this.callback = callback.bind(owner);
        this.show();
        this._ui.initilize(text, good);
    }

    override onPanel({ nameType }: PanelEvent<DepotAmountUI>): void {
        const { count } = this._ui;
        if (nameType === "btnOK" || nameType === "btnClose") {
            // Only OK passes the count on; btnClose just closes.
            if (nameType === "btnOK") this.callback?.(count);
            this.close();
        } else {
            this._ui.choose(this.next(nameType, count));
            SoundManager.audio.play("AUDIO_ADD");
        }
    }

    private next(button: string, count: number): number {
        if (button === "btnReduce") return count - 1;
        if (button === "btnAdd") return count + 1;
        // Goes up to the next multiple of ten: 1 gives 10, 10 gives 20, 17 gives 20.
        if (button === "btnTen") return 10 * (Math.floor(count / 10) + 1);
        // The remaining button, btnAll, asks for everything: choose() cuts infinity down to the
        // held amount.
        return Number.POSITIVE_INFINITY;
    }
}
