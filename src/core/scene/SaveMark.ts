import { single } from "../../engine/single";

/** `curID` and `willSave` of `SceneManager`, for holders of state, which run without a screen. */
export class SaveMark {
    static get instance(): SaveMark {
        return single(SaveMark);
    }

    /** The scene being entered. */
    curID = "";
    /** Changes wait for the next save. */
    willSave = false;
}
