/*
 * Makes one item for each altar and keeps it for the life of the view. Items and altars are
 * matched by index, so the proxy's list has to keep its order. `initilize` must run before
 * `refreshItem` or `update`, because it gives the items their altars.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { place } from "../../engine/Place";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { PetAltarItem } from "./PetAltarItem";
import { PetText } from "./PetText";

export class PetAltarUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnClose: Image;
    private readonly items: PetAltarItem[];

    constructor() {
        super("PET_ALTAR_UI", true);
        this.label = "PetAltarUI";
        HelpTip.create(this.btnHelp, Lang.load(PetText.ALTAR_HELP));
        this.items = PetAltarProxy.instance.list.map((altar, i) => {
            const item = new PetAltarItem();
            // Offsets from the centre are -292, 0 and 292, which puts the second of three altars
            // in the middle.
            place(item, { centerX: 292 * (i - 1), top: 110 });
            // Sends the altar known at construction, whereas `initilize` reads the list again;
            // both must be the same object.
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", altar));
            return this.addChild(item);
        });
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.items.forEach((item, i) => {
            item.initData(PetAltarProxy.instance.list[i]);
        });
        this.update();
    }

    refreshItem(): void {
        for (const item of this.items) item.refresh();
    }

    update(): void {
        for (const item of this.items) item.update();
    }
}
