/*
 * Collects lines of news in one shared list and shows them together in a panel whose halves slide
 * in from above and below. The list is filled by addTip, initilize opens the panel a second later,
 * and show hands the lines to the view and empties the list. Leaving runs through onPanel, which
 * destroys the panel, plays a sound and then calls the callback given to initilize. Destroying
 * also forgets the single instance, while the list is held apart from it.
 */
import { Layers } from "../../core/Layers";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ease } from "../../engine/Ease";
import { forget, single } from "../../engine/single";
import { later, Tween } from "../../engine/Tween";
import { LordProxy } from "../../model/lord/LordProxy";
import { TroubleUI } from "./TroubleUI";

/**
 * Gives single a class of its own to hold the array under, so that waiting lines outlast
 * forget(TroubleFrame).
 */
class TroubleList extends Array<string> {}

/** A hero reports what happened while the player was away. */
export class TroubleFrame extends TweenPanel<TroubleUI> {
    protected override readonly view = TroubleUI;
    static get instance(): TroubleFrame {
        return single(TroubleFrame);
    }

    /** Messages not shown yet. */
    static get list(): string[] {
        return single(TroubleList);
    }

    private coming: { stop(): void } | null = null;
    private onRead: (() => void) | undefined;

    constructor() {
        super();
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_DONGDONG";
        this.sound_close = null;
    }

    /** Styled text. */
    static addTip(line: string): void {
        const entry = `·${line}`;
        // The same line is kept once while it waits; after show has emptied the list it can be
        // added again.
        if (!TroubleFrame.list.includes(entry)) TroubleFrame.list.push(entry);
    }

    /** Opens after a second, unless the scene has changed; then the next call shows the messages. */
    initilize(onRead?: () => void): void {
        const { curID } = SceneManager;
        this.onRead = onRead;
        // A repeated call cancels the earlier wait, so the second is counted from the last call.
        this.coming?.stop();
        this.coming = later(1000, () => {
            if (SceneManager.curID === curID) this.show();
        });
    }

    override show(): void {
        super.show();
        const { list } = TroubleFrame;
        const heroes = LordProxy.instance.vo.hero.list;
        this._ui.initilize(heroes.length ? ArrayUtils.randomOne(heroes) : null, list);
        // Emptied in place, because the getter hands out the shared array itself. It has to follow
        // the view's initilize, which joins the lines into text.
        list.length = 0;
    }

    /** The two halves meet in the middle. */
    override showTween(): void {
        const { groupTop, groupBtm } = this._ui;
        Layers.setLock(true, this);
        groupTop.y = -groupTop.height;
        groupBtm.y = Layers.sh;
        Tween.get(groupTop).to({ y: 96 }, 300, Ease.backOut);
        // Only the lower half reports the end; both tweens take 300 ms, so one callback is enough.
        Tween.get(groupBtm)
            .to({ y: 207 }, 300, Ease.backOut)
            .call(() => this.showTweenEnd());
    }

    override onPanel(): void {
        // Destroyed before the callback runs, so that a callback which asks for the instance gets
        // a new panel and not this one.
        this.destroy();
        SoundManager.audio.play("AUDIO_CONFIRM");
        this.onRead?.();
    }

    override destroy(): void {
        if (!this._active) return;
        // The tweens go first, while the view is still there, so that none moves a half or calls
        // showTweenEnd afterwards.
        for (const half of [this._ui.groupTop, this._ui.groupBtm]) Tween.removeTweens(half);
        super.destroy();
        forget(TroubleFrame);
    }
}
