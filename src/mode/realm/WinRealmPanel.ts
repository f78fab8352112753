import { WinMissionPanel } from "../../mission/WinMissionPanel";

/** The victory on a realm stage. */
export class WinRealmPanel extends WinMissionPanel {}
