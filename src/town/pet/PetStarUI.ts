/*
 * Shows the stars a pet has, the level limit now and with one star more, and the needs and rate of
 * the attempt. initilize() finds the row for this kind of pet, and refresh() reads the current
 * star count for every part of the page. The panel uses info and stoneItem to work out the same
 * attempt.
 */
import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import type { PetStarInforVO } from "../../config/pet/PetStarInforVO";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { StoneItem } from "../../ui/items/StoneItem";

/** A pet's stars, and what the next one brings and takes. */
export class PetStarUI extends LayoutEUI {
    declare readonly groupStar: Box;
    declare readonly txtOld: Label;
    declare readonly txtNew: Label;
    declare readonly txtRate: Label;
    declare readonly groupNeed: Box;
    declare readonly btnOK: Button;
    info!: PetStarInforVO;
    readonly stoneItem: StoneItem;
    private vo!: PetGameVO;
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_STAR_UI");
        this.needs = new NeedGroup(3, 0, 0, 92, 1, true, this.groupNeed);
        this.stoneItem = new StoneItem(Good.STAR_STONE, this.txtRate);
        this.stoneItem.position.set(617, 286);
        this.addChild(this.stoneItem);
        this.initBtnTouch([this.btnOK]);
        tapOnce(this.btnOK);
    }

    initilize(pet: PetGameVO): void {
        this.vo = pet;
        this.info = row("pet_star", pet.roleInfo.id);
        this.refresh();
    }

    refresh(): void {
        const star = this.vo.star.v;
        (this.groupStar.children as Image[]).forEach((image, i) => {
            // Images below the star count are lit, so 3 stars light those at index 0, 1 and 2.
            image.source = i < star ? "LABEL_STAR_png" : "LABEL_STAR_BG_png";
        });
        // Reads the entry after the current one too, so this must not run for a pet at the highest
        // star count. A pet with 2 stars shows the limits of entries 2 and 3.
        const [now, next] = [star, star + 1].map(stars => `Lv${DefineData.PET_MAX_LEVEL[stars].v}`);
        this.txtOld.text = now;
        this.txtNew.text = next;
        this.needs.show(this.info.getNeedList(star));
        this.stoneItem.initilize(this.info.getRate(star));
    }
}
