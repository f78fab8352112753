import { single } from "../../engine/single";

/** `curID` and `willSave` of `SceneManager` and `isEnd` of `BattleManager`, for those who run without a screen. */
export class SaveMark {
    static get instance(): SaveMark {
        return single(SaveMark);
    }

    /** The scene being entered. */
    curID = "";
    /** Changes wait for the next save. */
    willSave = false;
    /** The battle on the screen is decided: what it has brought may be saved. */
    isDecided = false;
    /** A game is on that has used up its entry and brought nothing yet: whoever closes the page now may begin it again. */
    isHalfway = false;
}
