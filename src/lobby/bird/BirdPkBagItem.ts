/*
 * Draws one bird of the arena's bag and marks it when it is banned. The base class fills the item
 * before the ban is shown on it.
 */
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { ABirdItem } from "../../town/bird/ABirdItem";

/** A bird, grey and still when it must rest today. */
export class BirdPkBagItem extends ABirdItem {
    declare readonly group: Box;
    declare readonly imgBan: Image;

    constructor() {
        super("BIRDPK_BAG_ITEM");
        this.group.addChild(this.bird);
    }

    protected override showData(bird: BirdVO): void {
        super.showData(bird);
        const banned = BirdPkProxy.instance.isBanBird(bird.baseInfo.id);
        // Mark and filter are written for both outcomes, so an item given another bird loses the
        // old state.
        this.imgBan.visible = banned;
        FilterUtils.gray(this.group, banned);
        if (banned) this.bird.stop();
    }
}
