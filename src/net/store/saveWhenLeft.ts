import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { HttpProxy } from "../HttpProxy";
import { StoreProxy } from "./StoreProxy";

/** Scenes in which nothing is half done. */
const CALM = [SceneID.HOME, SceneID.WORLD, SceneID.HELL] as string[];

/** Whether somebody plays here whose state could be saved at any moment. */
export const isCalm = (): boolean => StoreProxy.instance.cache.account !== null && CALM.includes(SaveMark.instance.curID);

/** A player who closes the page finds everything as he left it. */
export function saveWhenLeft(): void {
    if (typeof document === "undefined") return;
    document.addEventListener("visibilitychange", () => {
        if (document.hidden && isCalm() && !HttpProxy.instance.isBusy) void StoreProxy.instance.saveAwait();
    });
}
