import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import type { AArenaTopUI } from "./AArenaTopUI";

/** The clock and the strength of both sides. */
export abstract class AArenaTopPanel extends BasePanel<AArenaTopUI> {
    constructor() {
        super(false);
    }

    protected override place(): void {
        this.addCenter(this._ui, Layers.frameLayer, false);
    }

    initilize(own: string, rival: string): void {
        this.show();
        this._ui.friendBar.initilize(own);
        this._ui.enemyBar.initilize(rival);
    }

    update(seconds: number): void {
        this._ui.showTime(seconds);
        this._ui.friendBar.update();
        this._ui.enemyBar.update();
    }

    /** The share of its health that each side has left. 1 before the start, so a rival without heroes is beaten without a fight. */
    get friendPer(): number {
        return this._active ? this._ui.friendBar.hpPer.v : 1;
    }
    get enemyPer(): number {
        return this._ui.enemyBar.hpPer.v;
    }
}
