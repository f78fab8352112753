/*
 * Binds the shared defeat view to the layout of solo battles.
 */
import { ALoseUI } from "../duel/ALoseUI";

export class BattleSoloLoseUI extends ALoseUI {
    constructor() {
        super("BATTLE_SOLO_LOSE_UI");
    }
}
