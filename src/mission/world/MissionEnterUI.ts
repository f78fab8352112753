import type { Label } from "../../engine/Label";
import type { Scroller } from "../../engine/Scroller";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { AStageEnterUI } from "./AStageEnterUI";

/** What a mission holds and asks for. */
export class MissionEnterUI extends AStageEnterUI<MissionVO> {
    declare readonly txtCondition: Label;
    declare readonly txtUnlock: Label;
    declare readonly scrEnemy: Scroller;
    declare readonly scrDrop: Scroller;

    constructor() {
        super("MISSION_ENTER_UI");
        // No mission unlocks a feature yet: the tower does.
        this.txtUnlock.visible = false;
    }

    protected get scrollers(): readonly Scroller[] {
        return [this.scrEnemy, this.scrDrop];
    }

    protected get conditions(): Label {
        return this.txtCondition;
    }
}
