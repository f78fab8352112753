/*
 * Builds the gate's UI, adding an animated lock in code to the parts that come from the layout.
 */
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";

export class RealmEntryUI extends LayoutEUI {
    declare readonly btnClose: Image;
    readonly mcLock = new MovieClip(AssetDict.getAni("SEQ_EVIL_ENTRY_LOCK"));

    constructor() {
        super("REALM_ENTRY_UI", true);
        // RealmEntryPanel waits for this name to recognise a touch on the lock.
        this.mcLock.label = "btnLock";
        Layers.stand(this.mcLock, 470, 60);
        this.mcLock.play();
        this.addChild(this.mcLock);
        this.initDisplayTouch([this.btnClose, this.mcLock]);
    }
}
