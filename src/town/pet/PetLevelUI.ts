import { DefineData } from "../../config/DefineData";
import { GoodUse } from "../../config/ids/Good";
import { FeedUI } from "../../home/hero/FeedUI";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { PetGameVO } from "../../model/pet/PetGameVO";

const TILES = [340, 526];

/** A pet's level, and the food that raises it. */
export class PetLevelUI extends FeedUI<PetGameVO> {
    constructor() {
        super("PET_LEVEL_UI");
        const foods = GoodProxy.instance.getInfoByType(GoodUse.PET_FOOD);
        for (const [i, x] of TILES.entries()) this.addFood(foods[i], x, 224);
        this.initBtnTouch([this.btnUse, this.btnOne, this.btnAll]);
    }

    protected get maxLevel(): number {
        return DefineData.PET_MAX_LEVEL[this.vo.star.v].v;
    }
}
