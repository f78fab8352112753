import { WinFlag } from "../../mission/world/WinFlag";
import { RealmTownItem } from "./RealmTownItem";

/** A small stage; won with three stars, only its flag remains. */
export class RealmTownItem0 extends RealmTownItem {
    private readonly _flag = new WinFlag(this);

    constructor() {
        super("REALM_TOWN_ITEM0", 40, 65);
    }

    override showTown(): void {
        super.showTown();
        this._flag.refresh();
    }
}
