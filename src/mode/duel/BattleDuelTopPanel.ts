/*
 * Gives the arena's clock panel the layout of a duel.
 */
import { AArenaTopPanel } from "./AArenaTopPanel";
import { BattleDuelTopUI } from "./BattleDuelTopUI";

export class BattleDuelTopPanel extends AArenaTopPanel {
    protected override readonly view = BattleDuelTopUI;
}
