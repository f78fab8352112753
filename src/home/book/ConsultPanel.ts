/*
 * Controls the book: it turns button names into actions, decides which heroes may be recorded and
 * opens the window of collection rewards. Recording one hero and recording all of them meet in
 * record(), which changes the model first and then redraws the list, the details and the dots. The
 * hero for the single button is the one the view shows at that moment.
 */
import { TaskGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { DotChecker } from "../../model/dot/DotChecker";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import { ConsultProxy } from "../../model/town/ConsultProxy";
import type { ConsultVO } from "../../model/town/ConsultVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { BookText } from "./BookText";
import { CollectPanel } from "./CollectPanel";
import { ConsultUI } from "./ConsultUI";

/** The book of heroes: who hands in enough of a hero's tokens has him recorded, and is paid for it. */
export class ConsultPanel extends TweenPanel<ConsultUI> {
    protected override readonly view = ConsultUI;
    private collect: CollectPanel | null = null;
    /** Somebody was recorded since the window opened. */
    private changed = false;
    /**
     * Keyed by the names of the view's buttons. A name without an entry is ignored by onPanel().
     */
    private readonly actions: Record<string, () => void> = {
        btnClose: () => this.close(),
        btnBox: () => this.openCollect(),
        btnOne: () => this.recordOne(),
        // recordAll is handed over unbound, with this beside it as its context. It runs from the
        // prompt, not at the press.
        btnAll: () => PromptFrame.instance.create(Lang.load(BookText.ASK_COLLECT_ALL), this.recordAll, this),
    };

    constructor() {
        super(true, 1, "UI_SCREEN_BG4_jpg");
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_BOOK";
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        // The listener set up in layout() reacts only to events, so the dot is set directly on
        // opening.
        this.refreshDot();
        this.changed = false;
        TaskProxy.instance.setFinish(TaskGoal.CONSULT_OPENED);
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_RED_DOT, this.refreshDot);
    }

    override onPanel({ nameType }: PanelEvent<ConsultUI>): void {
        this.actions[nameType]?.();
    }

    refreshDot(): void {
        this._ui.imgDot.visible = DotChecker.hasCollectDot;
    }

    private openCollect(): void {
        // Built at the first press and used again until this panel is destroyed.
        this.collect ??= new CollectPanel(this);
        this.collect.show();
    }

    private recordOne(): void {
        const { curVO } = this._ui;
        if (curVO.hasGet) return;
        if (curVO.isComplete) this.record([curVO]);
        else EffectManager.addLackText(curVO.baseInfo.token.id);
    }

    /** Skips the rarest heroes below 10 stars, as raising stars needs the same tokens. */
    private recordAll(): void {
        const { canGet, list } = ConsultProxy.instance;
        if (!canGet) {
            EffectManager.addPopLang(BookText.NOTHING_TO_COLLECT);
            return;
        }
        // A hero with rare 1 always passes. One with rare 2 is left out at 9 stars and taken at
        // 10. recordOne() has no such test, so the player can still record a rare hero by hand.
        const spare = ({ baseInfo }: ConsultVO): boolean => baseInfo.rare < 2 || HeroProxy.instance.getStarNum(baseInfo.id) >= 10;
        this.record(list.filter(hero => !hero.hasGet && hero.isComplete && spare(hero)));
    }

    private record(heroes: readonly ConsultVO[]): void {
        // Must come before the redraws, as they read the new hasGet from the model.
        ConsultProxy.instance.record(heroes);
        this._ui.scroll.refresh(true);
        this._ui.refreshGet();
        this.changed = true;
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    override close(): void {
        super.close();
        if (this.changed) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    override destroy(): void {
        super.destroy();
        this.collect?.destroy();
        // Cleared so that openCollect() builds a new window instead of showing a destroyed one.
        this.collect = null;
    }
}
