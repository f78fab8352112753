/*
 * Listens to nothing during the battle and judges by the friendly units present at the moment of
 * victory.
 */
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { AStarObj, FAILED, MET } from "./AStarObj";

/** Has enough units left at the end. */
export class Star20_Obj extends AStarObj {
    override handleFinish(): void {
        // Exactly param units are enough.
        this.setStatus(this.left >= this.param ? MET : FAILED, false);
    }

    /**
     * Shows the current number even after the verdict, without the parent's word for it.
     */
    override get des(): string {
        return this.goal + TxtUtils.setColor(`（${this.left}）`, Ink.accent);
    }

    private get left(): number {
        return CampManager.instance.getNum(ConstRole.CAMP_FRIEND);
    }
}
