/*
 * Turns a tap on the cell into a tooltip. Subclasses set the kind of tip and its data, and a tap
 * passes both to TipManager; while the data is null, a tap does nothing.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { setTouch } from "../../engine/Touch";
import { TipID } from "../tips/TipID";
import { type TipData, TipManager } from "../tips/TipManager";

/** A cell that opens a tooltip when tapped. */
export class BaseTipItem extends LayoutEUI {
    protected _tipID: keyof TipData = TipID.GOOD;
    protected _tipData: unknown = null;

    constructor(skin: string) {
        super(skin);
        setTouch(this, "self");
        this.on("pointertap", this.showTip, this);
    }

    showTip(): void {
        // The cast drops the check that ties the data to its kind, so subclasses have to change
        // _tipID and _tipData together.
        if (this._tipData) TipManager.instance.show(this._tipID, this._tipData as never);
    }

    protected override overRemoveStage(): void {
        this.off("pointertap", this.showTip, this);
    }
}
