/*
 * Fills a row with costs and keeps their amounts current. The row listens for REFRESH_QUICK from
 * its construction on, so destroy has to be called to end that.
 */
import type { Container } from "pixi.js";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { NeedVO } from "../../model/good/NeedVO";
import { CellGroup } from "./CellGroup";
import { NeedItem } from "./NeedItem";

/** A row of costs, refreshed when the player buys something that was short. */
export class NeedGroup extends CellGroup<NeedItem> {
    /** Hide the cells that show nothing. */
    hide: boolean;

    constructor(count: number, x: number, y: number, gap: number, scale: number, centred: boolean, parent: Container) {
        super(count, x, y, gap, scale, centred, parent, () => new NeedItem());
        // A centred row starts out hiding its empty cells; the flag can be changed later and
        // counts from the next fill.
        this.hide = centred;
        EventManager.addListener(EventName.REFRESH_QUICK, this.refresh, this);
    }

    protected get hides(): boolean {
        return this.hide;
    }

    get fit(): boolean {
        return this.centred;
    }
    /**
     * Takes effect with the next show or setNull, where a centred row hides its empty cells
     * whatever `hide` says. The box itself is not placed anew.
     */
    set fit(on: boolean) {
        this.centred = on;
    }

    show(list: readonly NeedVO[]): void {
        this.fill(list);
    }

    refresh(): void {
        for (const cell of this.cells) cell.refresh();
    }

    override destroy(): void {
        // Names the same event, method and object as addListener did, so that this very listener
        // is removed.
        EventManager.removeListener(EventName.REFRESH_QUICK, this.refresh, this);
        super.destroy();
    }
}
