import { MissionTownItem } from "./MissionTownItem";
import { WinFlag } from "./WinFlag";

/** A small mission; won with three stars, only its flag remains. */
export class MissionTownItem0 extends MissionTownItem {
    private readonly _flag = new WinFlag(this);

    constructor() {
        super("MISSION_TOWN_ITEM0", "BTN_TOWN_MINI_GRAY_png", "BTN_TOWN_MINI_DOWN_png", "BTN_TOWN_MINI_UP_png", 40, 65);
    }

    override showTown(): void {
        super.showTown();
        this._flag.refresh();
    }
}
