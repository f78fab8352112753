/*
 * Handles touches on the top bar of a realm battle: the name of the touched element decides
 * whether the orders, the battle's option handling or the star popup respond.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { AStagePanel } from "../../mission/screen/AStagePanel";
import { BattleRealmUI } from "./BattleRealmUI";

/** The top bar of a realm battle: stars and orders. */
export class BattleRealmPanel extends AStagePanel<BattleRealmUI> {
    protected override readonly view = BattleRealmUI;

    override onPanel({ nameType }: PanelEvent<BattleRealmUI>): void {
        if (nameType === "btnOrder0") this.order.show();
        else if (nameType === "btnOption") this.battle.handleOption();
        else if (nameType === "btnStar") this.starPop();
    }
}
