import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { sendAside } from "../sendAside";
import { Save_Req } from "./Save_Req";
import { StoreProxy } from "./StoreProxy";

/** Scenes without a player's state. */
const OUTSIDE: readonly string[] = ["", SceneID.LOGO, SceneID.TITLE, SceneID.PROLOGUE, SceneID.GM];

const isPlaying = (): boolean => StoreProxy.instance.cache.account !== null && !OUTSIDE.includes(SaveMark.instance.curID);

/** Whether somebody plays here whose state could be saved at this moment; that of a battle can when it is decided. */
export function isCalm(): boolean {
    const { curID, isDecided, isHalfway } = SaveMark.instance;
    return isPlaying() && !isHalfway && (curID !== SceneID.BATTLE || isDecided);
}

/**
 * Saves without a word to the player, if nothing is half done. Changes made meanwhile wait for the next save, and so does what the server has
 * not taken, unless the player has left.
 */
export async function saveAside(): Promise<void> {
    if (!isCalm()) return;
    const mark = SaveMark.instance;
    mark.willSave = false;
    const saved = await sendAside(new Save_Req().take());
    if (!saved && isPlaying()) mark.willSave = true;
}

/** A player who closes the page finds everything as he left it. */
export function saveWhenLeft(): void {
    if (typeof document === "undefined") return;
    document.addEventListener("visibilitychange", () => {
        if (document.hidden) void saveAside();
    });
}
