/*
 * Gives the inherited victory panel a view that needs no data.
 */
import { AWinPanel } from "./AWinPanel";
import { WinNoneUI } from "./WinNoneUI";

/** A victory without spoils. */
export class WinNonePanel extends AWinPanel<WinNoneUI> {
    protected override readonly view = WinNoneUI;
}
