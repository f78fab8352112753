/*
 * Gives the shared arena top panel the solo battle's view class.
 */
import { AArenaTopPanel } from "../duel/AArenaTopPanel";
import { BattleSoloTopUI } from "./BattleSoloTopUI";

export class BattleSoloTopPanel extends AArenaTopPanel {
    protected override readonly view = BattleSoloTopUI;
}
