/*
 * Shows the wood and mine totals and the number of friendly roles, read from their managers on
 * each update. The two totals pass through a TweenNum, while the army count is written as it is.
 * The panel puts itself on the frame layer when it is constructed.
 */
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Digits } from "../../engine/Digits";
import { TweenNum } from "../../ui/effects/TweenNum";
import { ConstRole } from "../ConstRole";
import { GatherManager } from "../gather/GatherManager";
import { CampManager } from "../manager/CampManager";

/** What was gathered in this battle, and how many of ours still stand. */
export class BattleGatherPanel extends LayoutEUI {
    declare readonly txtWood: Digits;
    declare readonly txtMine: Digits;
    declare readonly txtArmy: Digits;
    private readonly wood = new TweenNum();
    private readonly mine = new TweenNum();

    constructor() {
        super("BATTLE_GATHER_UI");
        this.y = 2;
        Layers.frameLayer.addChild(this);
    }

    update(): void {
        this.showWood();
        this.showMine();
        this.txtArmy.text = String(CampManager.instance.getNum(ConstRole.CAMP_FRIEND));
    }

    showWood(): void {
        // The manager's total is the target; the text takes cur, the tween's own number, so the
        // two may differ while it is still counting.
        this.wood.update(GatherManager.instance.wood.v);
        this.txtWood.text = String(this.wood.cur);
    }

    showMine(): void {
        this.mine.update(GatherManager.instance.mine.v);
        this.txtMine.text = String(this.mine.cur);
    }
}
