/*
 * Fits the shared sweep window to a floor: the floor is kept on the view, and the drop is read
 * from there.
 */
import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { SldSweepPanel } from "./SldSweepPanel";
import { SlyjSweepUI } from "./SlyjSweepUI";

/** Sweeps a floor of one of the four beasts. */
export class SlyjSweepPanel extends SldSweepPanel {
    declare protected _ui: SlyjSweepUI;

    initilize(floor: SlyjInforVO): void {
        this.show();
        // Set after show, so on a new view drop has no floor to read until this line has run.
        this._ui.info = floor;
    }

    protected override newUI(): SlyjSweepUI {
        return new SlyjSweepUI(this._vo);
    }

    protected override get drop(): DropInforVO {
        return this._ui.info.dropInfo;
    }
}
