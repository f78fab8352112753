import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { HttpProxy } from "../HttpProxy";
import { StoreProxy } from "./StoreProxy";

/** Scenes in which nothing is half done. */
const CALM: readonly string[] = [
    SceneID.HOME,
    SceneID.WORLD,
    SceneID.HELL,
    SceneID.DUEL,
    SceneID.SOLO,
    SceneID.BIRD_PK,
    SceneID.SER_BOSS,
    SceneID.UNION,
    SceneID.UNION_FARWAR,
    SceneID.REALM_ENTRY,
    SceneID.REALM,
];

/** Whether somebody plays here whose state could be saved at this moment; that of a battle can when it is decided. */
export function isCalm(): boolean {
    const { curID, isDecided } = SaveMark.instance;
    return StoreProxy.instance.cache.account !== null && (CALM.includes(curID) || (curID === SceneID.BATTLE && isDecided));
}

/** A player who closes the page finds everything as he left it. */
export function saveWhenLeft(): void {
    if (typeof document === "undefined") return;
    document.addEventListener("visibilitychange", () => {
        if (document.hidden && isCalm() && !HttpProxy.instance.isBusy) void StoreProxy.instance.saveAwait();
    });
}
