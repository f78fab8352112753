import { MissionPausePanel } from "../../mission/screen/MissionPausePanel";
import { HellPauseUI } from "./HellPauseUI";

/** Stops a fight in the tower; here the player also chooses how his heroes fight. */
export class HellPausePanel extends MissionPausePanel {
    protected override readonly view = HellPauseUI;
}
