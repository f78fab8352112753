/*
 * Builds a row with one item for each id in the proxy's open list. This happens once, in the
 * constructor, so an existing view does not follow later changes of the list.
 */
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { PetAltarProxy } from "../../model/pet/PetAltarProxy";
import { PetProxy } from "../../model/pet/PetProxy";
import { PetAltarChooseItem } from "./PetAltarChooseItem";

export class PetAltarChooseUI extends LayoutEUI {
    constructor() {
        super("PET_ALTAR_CHOOSE_UI");
        PetAltarProxy.instance.openList.forEach((id, i) => {
            const kind = PetProxy.instance.getInfo(id);
            const item = new PetAltarChooseItem(kind);
            item.position.set(287 + 134 * i, 190);
            // A null kind is sent as well, so that the panel can answer the tap on a closed place.
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", kind));
            this.addChild(item);
        });
    }
}
