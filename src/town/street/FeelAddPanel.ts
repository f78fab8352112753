/*
 * Turns presses in the gift window into presents for the NPC. `onPanel` checks the chosen gift,
 * `give` hands over one piece at a time with a flying heart, and `afterGift` refreshes the view
 * and sends the event once for the whole batch. The owner is told only on closing.
 */
import { CommonText } from "../../config/CommonText";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import type { NpcVO } from "../../model/lord/NpcVO";
import { present } from "../../model/town/market";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { FeelAddItem } from "./FeelAddItem";
import { FeelAddUI } from "./FeelAddUI";

const HEART = "ICON_FEEL_png";
/** Target position of the heart effects. */
const ICON = { x: 324, y: 170 };

/** Gives an NPC presents, which raise his favour. */
export class FeelAddPanel extends TweenPanel<FeelAddUI> {
    protected override readonly view = FeelAddUI;
    /**
     * Set in `afterGift` and cleared by `initilize`, so each opening of the window is counted
     * separately.
     */
    private changed = false;

    /** `tell` is called on closing if presents were given. */
    constructor(private readonly tell: () => void) {
        super();
    }

    initilize(npc: NpcVO): void {
        this.changed = false;
        this.show();
        this._ui.initilize(npc);
    }

    override onPanel({ nameType }: PanelEvent<FeelAddUI>): void {
        const { chosen } = this._ui;
        // Covers both no choice yet and a gift of which none is left.
        if (!chosen?.amount) {
            EffectManager.addPopLang(CommonText.CHOOSE_ITEM);
            return;
        }
        // The other button gives up to five: with 3 left, the loop runs three times. Its count is
        // fixed at the start, so it doesn't depend on `amount` while presents are handed over.
        if (nameType === "btnOne") this.give(chosen, 411, 415, 500);
        else
            for (let left = Math.min(5, chosen.amount); left > 0; left--) {
                const { randomIntWithMax } = MathUtils;
                // Random starts and durations spread the hearts out, so they don't fly as one.
                this.give(chosen, randomIntWithMax(512, 582), randomIntWithMax(396, 437), randomIntWithMax(500, 1200));
            }
        this.afterGift();
    }

    private give({ data }: FeelAddItem, x: number, y: number, ms: number): void {
        // No heart flies for a present that was refused.
        if (!present(this._ui.npc, data)) return;
        EffectManager.addFlyImage(HEART, x, y, ICON.x, ICON.y, this._ui, ms);
    }

    private afterGift(): void {
        const { npc } = this._ui;
        this.changed = true;
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_FEEL, npc);
        SoundManager.audio.play("AUDIO_REWARD");
    }

    override close(): void {
        super.close();
        if (this.changed) this.tell();
    }
}
