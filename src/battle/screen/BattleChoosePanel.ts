/*
 * Opens a list of heroes over a paused battle and hands the chosen ones to a callback. initilize()
 * prepares the heroes and the view, the view collects the choice, and the OK button marks the
 * chosen as busy before the callback gets them. Cancel closes without calling back.
 */
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import type { BattleHeroStatus } from "../role/BattleHeroStatus";
import { BattleChooseItem } from "./BattleChooseItem";
import { BattleChooseUI } from "./BattleChooseUI";

/** Lets the player choose who fights; the battle stands still meanwhile. */
export class BattleChoosePanel extends TweenPanel<BattleChooseUI<BattleHeroStatus>> {
    /** With `force` there is no way past a choice. */
    constructor(
        private readonly callback: (heroes: BattleHeroStatus[]) => void,
        private readonly owner: unknown = null,
        private readonly force = false,
    ) {
        super(true);
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_OPEN_CHOOSE";
        this.sound_close = null;
    }

    /** Up to `amount` of them; the text says what for. */
    initilize(list: BattleHeroStatus[], amount: number, textID: TextID): void {
        // The mark sits on the hero objects themselves, so one left from an earlier opening would
        // disagree with the view's empty selection.
        for (const hero of list) hero.isChoose = false;
        // Sorts the caller's own array in place, highest sortIndex first.
        list.sort((a, b) => b.sortIndex - a.sortIndex);
        this.show();
        this._ui.initilize(list, amount, this.force, textID);
        this.pauseGame();
    }

    protected override newUI(): BattleChooseUI<BattleHeroStatus> {
        // The same test as in BattleChooseItem, so that the best-choice button passes over heroes
        // whose rows are blocked.
        return new BattleChooseUI(BattleChooseItem, ({ status }) => status.v <= 0);
    }

    override onPanel({ nameType }: PanelEvent<BattleChooseUI<BattleHeroStatus>>): void {
        if (nameType === "btnOK") this.handleOK();
        else if (nameType === "btnCancel") {
            this.close();
            SoundManager.audio.play("AUDIO_CANCEL");
        }
    }

    private handleOK(): void {
        const { selectArr } = this._ui;
        // Status 1 is no longer free, and it is set before the callback so that the callback
        // already sees it.
        for (const { status } of selectArr) status.setv(1);
        this.callback.call(this.owner, selectArr);
        this.close();
    }

    override showTween(): void {
        Layers.setLock(true, this);
        this._ui.slideIn(() => this.showTweenEnd());
    }
}
