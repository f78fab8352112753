/*
 * Collects the heroes of a battle and shows the order rows for them on demand. Heroes are added as
 * they come, and the whole list goes to the view again at each opening, so later arrivals and
 * deaths show up then.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Setting } from "../../config/ids/Setting";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { place } from "../../engine/Place";
import { OptionProxy } from "../../model/option/OptionProxy";
import { BattleOrderUI } from "./BattleOrderUI";

/** Holds groups or single heroes back, or sends them forward. */
export class BattleOrderPanel extends BasePanel<BattleOrderUI> {
    protected override readonly view = BattleOrderUI;
    /**
     * Dead heroes stay in this list; the view leaves them out.
     */
    private readonly heroes: BaseRole[] = [];

    constructor() {
        super(true, 0.3);
        this.open_mask_touch = true;
        this.sound_show = "AUDIO_CLICK";
        this.sound_close = "AUDIO_CLOSE";
    }

    addHero(hero: BaseRole): void {
        this.heroes.push(hero);
    }

    /** Pauses the battle only if the player has chosen so. */
    override show(): void {
        // The base class comes first, since the lines below use its view and mask.
        super.show();
        this._ui.initilize(this.heroes);
        // The mask belongs to the pause: if the battle runs on, it is hidden.
        this._mask!.visible = this.pauses;
        if (this.pauses) this.pauseGame();
    }

    override layout(): void {
        super.layout();
        place(this._ui, { right: 0, top: 0 });
    }

    override onPanel({ nameType }: PanelEvent<BattleOrderUI>): void {
        if (nameType === "btnClose") this.close();
    }

    private get pauses(): boolean {
        // Read at each opening, so a changed setting counts from the next one.
        return OptionProxy.instance.isOpen(Setting.PAUSE_FOR_ORDERS);
    }

    override destroy(): void {
        super.destroy();
        this.heroes.length = 0;
    }
}
