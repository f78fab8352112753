import type { Container } from "pixi.js";
import { Layers } from "../../core/Layers";
import { reveal } from "../../ui/reveal";
import { AView_Guide_Cmd } from "./AView_Guide_Cmd";

/** Waits for a touch on a part: view, 1 for the pop-up layer, event, part or "null", x, y, rotation. */
export class Cmd_Click_UI extends AView_Guide_Cmd {
    protected override findView(): Container | null {
        return Layers.getUI(this._fields[1], this._fields[2] === "1");
    }

    protected override get awaited(): string {
        return this._fields[3];
    }

    protected override point(view: Container): void {
        const name = this._fields[4];
        const part = name === "null" ? view : (Reflect.get(view, name) as Container | undefined);
        if (!part) {
            this.skip();
            return;
        }
        const [x, y, rotation] = [this.getNum(5), this.getNum(6), this.getNum(7)];
        reveal(part, x, y);
        // Images cannot have children: the arrow is added to the parent.
        if (part.allowChildren || !part.parent) this._handler?.obj.showArrow(part, x, y, rotation);
        else this._handler?.obj.showArrow(part.parent, part.x - part.pivot.x + x, part.y - part.pivot.y + y, rotation);
    }
}
