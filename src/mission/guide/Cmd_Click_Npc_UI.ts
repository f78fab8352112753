/*
 * Points the arrow at one item in the npcGroup of a pop-up view, found by the id in field 2; the
 * base class then waits for selectItem.
 */
import type { Container } from "pixi.js";
import { Layers } from "../../core/Layers";
import { AView_Guide_Cmd } from "./AView_Guide_Cmd";

/** Waits until somebody in a street is chosen: view, id of the person. */
export class Cmd_Click_Npc_UI extends AView_Guide_Cmd {
    protected override findView(): Container | null {
        return Layers.getUI(this._fields[1], true);
    }

    protected override get awaited(): string {
        return "selectItem";
    }

    protected override point(view: Container): void {
        const group = (view as Container & { npcGroup?: { getItem(id: number): Container | null } }).npcGroup;
        // A view without the group or the id skips the step, so the script does not wait for it.
        const item = group?.getItem(this.getNum(2));
        if (item) this._handler?.obj.showArrow(item, item.width / 2, item.height + 50, -90);
        else this.skip();
    }
}
