import { Dialog } from "../../config/ids/Dialog";
import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

const SCRIPT = [`1&${Dialog.NEXT_AREA}`, "0&WorldUI&0&btnWorld&groupWorld&40&-35&90", "0&WorldMapUI&1&selectItem&null&782&208&45"];

/** The first area is won: shows where the others are. */
export class Guide_Next_Area_Obj extends AScript_Guide_Obj {
    override start(): void {
        this.run(SCRIPT);
    }
}
