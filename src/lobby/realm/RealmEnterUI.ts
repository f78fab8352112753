/*
 * Names the parts of the realm preview layout that the shared stage preview works with: the two
 * scrollers for enemies and drops, and the star label, which serves as the text of the conditions.
 */
import type { Label } from "../../engine/Label";
import type { Scroller } from "../../engine/Scroller";
import { AStageEnterUI } from "../../mission/world/AStageEnterUI";
import type { RealmVO } from "../../model/realm/RealmVO";

/** What a realm stage holds and asks for. */
export class RealmEnterUI extends AStageEnterUI<RealmVO> {
    declare readonly txtStar: Label;
    declare readonly scrollEnemy: Scroller;
    declare readonly scrollDrop: Scroller;

    constructor() {
        super("REALM_ENTER_UI");
    }

    protected get scrollers(): readonly Scroller[] {
        return [this.scrollEnemy, this.scrollDrop];
    }

    protected get conditions(): Label {
        return this.txtStar;
    }
}
