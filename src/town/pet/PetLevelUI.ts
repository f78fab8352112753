import { DefineData } from "../../config/DefineData";
import { GoodUse } from "../../config/ids/Good";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { ExpAddItem } from "../../home/hero/ExpAddItem";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { PetGameVO } from "../../model/pet/PetGameVO";

const TILES = [340, 526];

/** A pet's level, and the food that raises it. */
export class PetLevelUI extends LayoutEUI {
    declare readonly btnUse: Button;
    declare readonly btnOne: Button;
    declare readonly btnAll: Button;
    declare readonly txtLevel: Label;
    declare readonly txtExp: Label;
    declare readonly imgExp: Image;
    curItem: ExpAddItem | null = null;
    private vo!: PetGameVO;
    private readonly items: ExpAddItem[];

    constructor() {
        super("PET_LEVEL_UI");
        const foods = GoodProxy.instance.getInfoByType(GoodUse.PET_FOOD);
        this.items = TILES.map((x, i) => {
            const item = new ExpAddItem(foods[i]);
            item.position.set(x, 224);
            item.on("pointertap", () => {
                if (item.isChoose) return;
                this.choose(item);
                SoundManager.audio.play("AUDIO_TAB");
            });
            return this.addChild(item);
        });
        this.initBtnTouch([this.btnUse, this.btnOne, this.btnAll]);
    }

    initilize(pet: PetGameVO): void {
        this.vo = pet;
        this.choose(null);
        for (const item of this.items) item.refresh();
        this.refreshExp();
    }

    refreshExp(): void {
        const { level, star, curExp, totalExp, isMaxLevel } = this.vo;
        this.txtLevel.text = `${level.v}/${DefineData.PET_MAX_LEVEL[star.v].v}`;
        this.txtExp.text = isMaxLevel ? "---" : `${curExp.v}/${totalExp}`;
        this.imgExp.scale.x = isMaxLevel ? 0 : Math.min(1, curExp.v / totalExp);
        this.curItem?.refresh();
    }

    private choose(item: ExpAddItem | null): void {
        if (this.curItem) this.curItem.isChoose = false;
        this.curItem = item;
        if (item) item.isChoose = true;
    }
}
