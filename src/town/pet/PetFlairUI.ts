/*
 * Shows a pet's flairs as four bars and the price of a wash. The bars are made once, and `refresh`
 * fills them from the pet it is given.
 */
import type { Button } from "../../engine/Button";
import { flairsOf } from "../../model/pet/flairsOf";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { PetFlairItem } from "./PetFlairItem";
import { PetWashUI } from "./PetWashUI";

export class PetFlairUI extends PetWashUI {
    declare readonly btnOK: Button;
    private readonly items: PetFlairItem[];
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_FLAIR_UI");
        // The index picks both name and row, with tops at 118, 154, 190 and 226.
        this.items = [0, 1, 2, 3].map(index => {
            const item = new PetFlairItem(index);
            item.position.set(290, 118 + 36 * index);
            return this.addChild(item);
        });
        this.needs = new NeedGroup(2, 0, 288, 100, 1, true, this);
        this.initBtnTouch([this.btnOK]);
    }

    refresh(pet: PetGameVO): void {
        this.needs.show(pet.petInfo.flairNeeds);
        // The flairs must come in the order of the names and number no more than the four bars.
        flairsOf(pet).forEach((flair, i) => {
            this.items[i].showData(flair.v);
        });
    }
}
