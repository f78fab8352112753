/*
 * Fills the arena's top view with two solo bars, the player's camp first and the enemy's second.
 */
import { ConstRole } from "../../battle/ConstRole";
import { AArenaTopUI } from "../duel/AArenaTopUI";
import { BattleSoloBar } from "./BattleSoloBar";

export class BattleSoloTopUI extends AArenaTopUI {
    constructor() {
        super("BATTLE_SOLO_TOP_UI", new BattleSoloBar(ConstRole.CAMP_FRIEND), new BattleSoloBar(ConstRole.CAMP_ENEMY));
    }
}
