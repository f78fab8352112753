import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { sendAside } from "../sendAside";
import { Save_Req } from "./Save_Req";
import { StoreProxy } from "./StoreProxy";

/** Scenes in which no save is open. */
const OUTSIDE: readonly string[] = ["", SceneID.LOGO, SceneID.TITLE, SceneID.PROLOGUE, SceneID.GM];

const isPlaying = (): boolean => StoreProxy.instance.cache.account !== null && !OUTSIDE.includes(SaveMark.instance.curID);

/** Whether the state can be saved now: not during a battle without a result. */
export function isCalm(): boolean {
    return isPlaying() && !SaveMark.instance.isFighting;
}

/**
 * Saves in the background if `isCalm`. `willSave` is set again by changes made meanwhile, and when the
 * save fails, unless the player has logged out.
 */
export async function saveAside(): Promise<void> {
    if (!isCalm()) return;
    const mark = SaveMark.instance;
    mark.willSave = false;
    const saved = await sendAside(new Save_Req().take());
    if (!saved && isPlaying()) mark.willSave = true;
}

/** Saves when the page is hidden or closed. */
export function saveWhenLeft(): void {
    if (typeof document === "undefined") return;
    document.addEventListener("visibilitychange", () => {
        if (document.hidden) void saveAside();
    });
}
