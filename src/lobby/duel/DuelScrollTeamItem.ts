import { DuelTeamItem } from "./DuelTeamItem";

/** A place of a duel team that can only be looked at. */
export class DuelScrollTeamItem extends DuelTeamItem {
    constructor() {
        super();
        this.imgAdd.removeFromParent();
        this.eventMode = "none";
    }
}
