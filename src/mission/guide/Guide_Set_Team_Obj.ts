import { Dialog } from "../../config/ids/Dialog";
import { AScript_Guide_Obj } from "./AScript_Guide_Obj";
import { OPEN_TEAM } from "./Guide_Fill_Team_Obj";

const SCRIPT = [
    `1&${Dialog.FIRST_HELL}`,
    OPEN_TEAM,
    "0&TeamChooseUI&1&selectItem&group&250&215&-90",
    "0&TeamChooseUI&1&btnOK&group&650&480&180",
    "0&HellUI&0&btnEnter&group&480&416&-90",
];

/** Before the first floor of the tower: shows how to choose a team, or only how to enter if there is one. */
export class Guide_Set_Team_Obj extends AScript_Guide_Obj {
    constructor(private readonly hasTeam = false) {
        super();
    }

    override start(): void {
        this.run(this.hasTeam ? SCRIPT.slice(-1) : SCRIPT);
    }
}
