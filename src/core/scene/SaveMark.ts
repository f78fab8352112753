import { single } from "../../engine/single";
import { SceneID } from "./SceneID";

/** `curID` and `willSave` of `SceneManager` and `isEnd` of `BattleManager`, for code that must not import the display. */
export class SaveMark {
    static get instance(): SaveMark {
        return single(SaveMark);
    }

    /** The scene being entered. */
    curID = "";
    /** The scene on the screen; the previous one while the next is being entered. */
    shownID = "";
    /** The state has unsaved changes. */
    willSave = false;
    /** The current battle has its result, and its rewards may be saved. */
    isDecided = false;
    /** A minigame outside the battle scene has no result yet: no background saves until then. */
    isHalfway = false;

    /** A battle or minigame is running without a result. */
    get isFighting(): boolean {
        return this.isHalfway || (this.curID === SceneID.BATTLE && !this.isDecided);
    }

    /** A battle, a minigame or a change of scene is running: the daily reset waits for its end. */
    get isUnderWay(): boolean {
        return this.isFighting || this.curID !== this.shownID;
    }
}
