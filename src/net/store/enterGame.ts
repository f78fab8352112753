import { SceneID } from "../../core/scene/SceneID";
import { Notice } from "../../model/notify";
import { OptionProxy } from "../../model/option/OptionProxy";
import { TimeProxy } from "../clock/TimeProxy";
import { StoreProxy } from "./StoreProxy";

/** Goes on with the player's save, or begins a new game when there is none. */
export function enterGame(save: string | null): void {
    if (save) {
        StoreProxy.instance.loadData = save;
        TimeProxy.instance.checkOffline();
        OptionProxy.instance.keepVolumes();
        Notice.scene(SceneID.HOME, null, true);
    } else {
        StoreProxy.instance.startNew();
        Notice.scene(SceneID.PROLOGUE);
    }
    TimeProxy.instance.start();
}
