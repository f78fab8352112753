/*
 * Picks the layout by camp number: camp 1 uses BATTLE_SOLO_BAR1.
 */
import { AArenaBar } from "../duel/AArenaBar";

export class BattleSoloBar extends AArenaBar {
    constructor(camp: number) {
        super(`BATTLE_SOLO_BAR${camp}`, camp);
    }
}
