/*
 * Builds the duel's top layout from two bars, the player's camp on the left and the rival's on the
 * right.
 */
import { ConstRole } from "../../battle/ConstRole";
import { AArenaTopUI } from "./AArenaTopUI";
import { BattleDuelBar } from "./BattleDuelBar";

export class BattleDuelTopUI extends AArenaTopUI {
    constructor() {
        super("BATTLE_DUEL_TOP_UI", new BattleDuelBar(ConstRole.CAMP_FRIEND), new BattleDuelBar(ConstRole.CAMP_ENEMY));
    }
}
