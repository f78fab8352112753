/*
 * Runs the board of errands. Opening it settles the model first, then draws the board and shows
 * what rewards came due. A tap on an errand opens the panel for paid help, while the button gives
 * free help to a random unfinished errand: the model changes, the save is awaited, and then the
 * item, the button and the effects follow. The countdown is redrawn by update, the errands
 * themselves on the REFRESH_TIME event.
 */
import { Counter } from "../../config/ids/Counter";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { GenProxy } from "../../model/town/GenProxy";
import { helpFree } from "../../model/town/runErrand";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { ANpcPage } from "../street/ANpcPage";
import type { GenItem } from "./GenItem";
import { GenText } from "./GenText";
import { GenUI } from "./GenUI";
import { GenUnlockPanel } from "./GenUnlockPanel";

/** The board of errands in the tavern, with some free help each day. */
export class GenPanel extends ANpcPage<GenUI> implements IRender {
    protected override readonly view = GenUI;
    protected override readonly daily = true;
    private unlock: GenUnlockPanel | null = null;

    override layout(): void {
        super.layout();
        this.animate("always");
        this.listen(EventName.REFRESH_TIME, this.refreshTime);
    }

    override show(): void {
        super.show();
        // Comes before the view reads the list, so that the board shows the errands as settle
        // leaves them.
        const due = GenProxy.instance.settle();
        this._ui.initilize();
        if (due.length) RewardGetFrame.instance.create(due);
    }

    update(): void {
        if (this.isOpen) this._ui.refreshTime();
    }

    private refreshTime(): void {
        if (this.isOpen) this._ui.refreshItem();
    }

    override onPanel({ nameType, data }: PanelEvent<GenUI, GenItem>): void {
        if (nameType === "btnCollect") void this.collect();
        else if (nameType === "selectItem") this.selectItem(data);
    }

    private selectItem(item: GenItem): void {
        // vo is set here because an item without an errand is invisible and gets no taps.
        if (item.vo!.curComplete) {
            EffectManager.addPopLang(GenText.DONE);
            return;
        }
        this.unlock ??= new GenUnlockPanel();
        this.unlock.initilize(item);
    }

    private async collect(): Promise<void> {
        // Has to come before randomItem, which needs at least one unfinished errand. It also holds
        // for a board without errands.
        if (this._ui.isAllFinish) {
            EffectManager.addPopLang(GenText.ALL_DONE);
            return;
        }
        // No message is needed, since refreshBtn disables the button and changes its text by the
        // same counter.
        if (MarkProxy.instance.isFinish(Counter.ERRAND_RUNS)) return;
        const item = this._ui.randomItem();
        const rewards = helpFree(item.vo!);
        await StoreProxy.instance.saveAwait();
        // The help already counts in the model; if the page has gone during the save, only the
        // display is left out.
        if (!this._active) return;
        if (rewards) RewardGetFrame.instance.create(rewards);
        else SoundManager.audio.play("AUDIO_STAR_SUCCESS");
        // Animated, so the bar grows from its old length to the new one.
        item.refresh(true);
        this._ui.refreshBtn();
        this.fly(item);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    /** An effect that flies from the button to the errand. */
    private fly(item: GenItem): void {
        const { group } = this._ui;
        const { randomIntWithMax: random, randomNum } = MathUtils;
        // The number of images is drawn once, as the start value of the loop, and counted down; a
        // random limit in the condition would be drawn anew on each pass.
        for (let i = random(3, 6); i > 0; i--) {
            // Starts between 40 and 60 percent of the width: in a group 700 wide, x lies between
            // 280 and 420.
            const from = { x: group.width * randomNum(0.4, 0.6), y: random(260, 320) };
            // The items are children of the same group, so item.x can be used as the target
            // without converting coordinates.
            EffectManager.addFlyImage("ICON_EXP_png", from.x, from.y, item.x + random(20, 180), item.y + 240, group, random(500, 1200));
        }
    }

    override destroy(): void {
        super.destroy();
        // The panel exists only if an errand was tapped, hence the optional call.
        this.unlock?.destroy();
    }
}
