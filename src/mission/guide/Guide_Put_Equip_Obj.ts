import { Dialog } from "../../config/ids/Dialog";
import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

const SCRIPT = [
    `1&${Dialog.EQUIP_GUIDE}`,
    "0&HomeUI&0&btnBarrack&groupExtra&198&251&90",
    "0&HeroUI&1&selectBody&groupRight&-30&40&0",
    "0&HeroBodyUI&1&btnPut&null&322&400&90",
    "0&HeroBodyUI&1&btnClose&null&850&58&0",
    "0&HeroUI&1&btnClose&groupClose&70&112&-90",
    "0&HomeUI&0&null&groupBattle&295&-25&90",
];

/** A new lord dresses the first general, then goes to battle. */
export class Guide_Put_Equip_Obj extends AScript_Guide_Obj {
    override start(): void {
        this.run(SCRIPT);
    }
}
