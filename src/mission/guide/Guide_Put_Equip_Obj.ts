import { Dialog } from "../../config/ids/Dialog";
import { AScript_Guide_Obj } from "./AScript_Guide_Obj";

const TALK = `1&${Dialog.EQUIP_GUIDE}`;
const WAY = [
    "0&HomeUI&0&btnBarrack&groupExtra&198&251&90",
    "0&HeroUI&1&selectBody&groupRight&-30&40&0",
    "0&HeroBodyUI&1&btnPut&null&322&400&90",
    "0&HeroBodyUI&1&btnClose&null&850&58&0",
    "0&HeroUI&1&btnClose&groupClose&70&112&-90",
    "0&HomeUI&0&null&groupBattle&295&-25&90",
];

/** Shows a new player how to equip the first hero, and then the way to the first battle. */
export class Guide_Put_Equip_Obj extends AScript_Guide_Obj {
    /** `isBack`: skips the dialogue, as the guide was interrupted after it. */
    constructor(private readonly isBack = false) {
        super();
    }

    override start(): void {
        this.run(this.isBack ? WAY : [TALK, ...WAY]);
    }
}
