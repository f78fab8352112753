/*
 * Opens the choice of goods and talents and carries out what is tapped in it. PackUI and its rows
 * send events, this panel edits the lists in PackProxy, and then the half of the view that is
 * concerned is drawn again. Closing after a change tells the red dots to refresh.
 */
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { GoodVO } from "../../model/good/GoodVO";
import type { TalentVO } from "../../model/lord/TalentVO";
import { PackProxy } from "../../model/option/PackProxy";
import { PackUI } from "./PackUI";

/** Where the lord chooses what he takes into every battle. */
export class PackPanel extends BasePanel<PackUI> {
    protected override readonly view = PackUI;
    /**
     * Cleared on each show and set by change, so opening and closing without a choice sends no
     * event.
     */
    private changed = false;

    constructor() {
        super(true, 1);
        this.open_frame_hide = true;
        this.sound_show = "AUDIO_OPEN";
    }

    override show(): void {
        super.show();
        // Comes before initilize, which draws the places and rows from PackProxy's lists.
        PackProxy.instance.refreshGood();
        this._ui.initilize();
        this.changed = false;
    }

    override close(): void {
        super.close();
        if (this.changed) EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    override layout(): void {
        super.layout();
        this._ui.label = "PackUI";
    }

    override onPanel({ nameType, data }: PanelEvent<PackUI, GoodVO | TalentVO>): void {
        if (nameType === "btnClose") this.close();
        else {
            const { good, talent } = PackProxy.instance;
            const { id } = data.baseInfo;
            // The event name selects both list and action: "removeGood" takes an id out of the
            // goods, "selectSkill" adds one to the talents.
            this.change(nameType.endsWith("Good") ? good : talent, id, nameType.startsWith("select"));
        }
    }

    /**
     * Expects PackProxy's own array, because it is edited in place and then compared by identity
     * to find the half to redraw.
     */
    private change(chosen: number[], id: number, add: boolean): void {
        if (add) ArrayUtils.addItem(id, chosen);
        else ArrayUtils.remove(id, chosen);
        if (chosen === PackProxy.instance.good) this._ui.refreshGood();
        else this._ui.refreshSkill();
        this.changed = true;
        SoundManager.audio.play(add ? "AUDIO_PUT_ON" : "AUDIO_CANCEL");
    }
}
