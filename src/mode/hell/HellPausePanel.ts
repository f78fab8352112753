import { MissionPausePanel } from "../../mission/screen/MissionPausePanel";
import { HellPauseUI } from "./HellPauseUI";

/** The pause dialog of the tower, with its options. */
export class HellPausePanel extends MissionPausePanel {
    protected override readonly view = HellPauseUI;
}
