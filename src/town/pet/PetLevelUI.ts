/*
 * Sets up the feeding page for pets: two food tiles, a text on what food gives, and the level
 * limit that the shared feeding view asks for.
 */
import { DefineData } from "../../config/DefineData";
import { GoodUse } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import type { Label } from "../../engine/Label";
import { FeedUI } from "../../home/hero/FeedUI";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { PetText } from "./PetText";

const TILES = [340, 526];

/** A pet's level, and the food that raises it. */
export class PetLevelUI extends FeedUI<PetGameVO> {
    declare readonly txtGain: Label;

    constructor() {
        super("PET_LEVEL_UI");
        const foods = GoodProxy.instance.getInfoByType(GoodUse.PET_FOOD);
        // Each tile takes the food at its own index, so the table must hold at least two pet
        // foods.
        for (const [i, x] of TILES.entries()) this.addFood(foods[i], x, 224);
        this.txtGain.text = Lang.load(PetText.FOOD_FROM, null, foods[0].gain);
        this.initBtnTouch([this.btnUse, this.btnOne, this.btnAll]);
    }

    protected get maxLevel(): number {
        // The limit depends on the stars, so a pet with 2 stars reads entry 2 of the table, and
        // another star moves it to the next entry.
        return DefineData.PET_MAX_LEVEL[this.vo.star.v].v;
    }
}
