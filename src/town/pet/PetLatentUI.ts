/*
 * Lays out five latents and the price of redrawing the open ones. A tap on a closed latent is sent
 * to the panel as "selectItem" with its data, and the panel answers by calling back one of the two
 * refresh methods. initilize() must run first, as it gives each item its latent.
 */
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import { tapOnce } from "../../engine/SecondTap";
import type { NeedVO } from "../../model/good/NeedVO";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { PetLatentItem } from "./PetLatentItem";

export class PetLatentUI extends LayoutEUI {
    declare readonly btnOK: Button;
    /** What drawing all open latents again costs. */
    needList: NeedVO[] = [];
    private vo!: PetGameVO;
    private readonly items: PetLatentItem[];
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_LATENT_UI");
        this.items = [0, 1, 2, 3, 4].map(index => {
            const item = new PetLatentItem();
            // The rows are 42 apart, from y 98 for index 0 to 98 + 42 * 4 = 266 for index 4.
            item.position.set(270, 98 + 42 * index);
            item.on("pointertap", () => {
                // The item's data is read at the time of the tap, so the handler can be attached
                // before any pet is set.
                if (!item.vo.isOpen) EventManager.dispatchPanelEvent(this, "selectItem", item.vo);
            });
            return this.addChild(item);
        });
        this.needs = new NeedGroup(2, 0, 326, 100, 1, true, this);
        this.initBtnTouch([this.btnOK]);
        tapOnce(this.btnOK);
    }

    initilize(pet: PetGameVO): void {
        this.vo = pet;
        this.items.forEach((item, i) => {
            item.vo = pet.getLatent(i);
        });
        this.refreshLock();
    }

    /** Each open latent costs. */
    refreshLock(): void {
        this.needList = this.vo.latentNeeds;
        this.refreshItem();
    }

    refreshItem(): void {
        this.needs.show(this.needList);
        for (const item of this.items) item.refresh();
    }
}
