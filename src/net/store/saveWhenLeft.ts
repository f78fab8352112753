import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { HttpProxy } from "../HttpProxy";
import { StoreProxy } from "./StoreProxy";

/** Scenes in which nothing is half done. */
const CALM = [SceneID.HOME, SceneID.WORLD, SceneID.HELL] as string[];

/** Who closes the page finds everything as he left it. */
export function saveWhenLeft(): void {
    if (typeof document === "undefined") return;
    document.addEventListener("visibilitychange", () => {
        const { cache } = StoreProxy.instance;
        if (document.hidden && cache.account && CALM.includes(SaveMark.instance.curID) && !HttpProxy.instance.isBusy)
            void StoreProxy.instance.saveAwait();
    });
}
