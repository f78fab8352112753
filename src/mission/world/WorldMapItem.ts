import { Rectangle } from "pixi.js";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Label } from "../../engine/Label";
import type { AreaVO } from "../../model/campaign/AreaVO";

/** An area of the land, and the stars won there. */
export class WorldMapItem extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly groupStar: Box;
    declare readonly txtStar: Label;

    constructor({ baseInfo, curStarNum, maxStarNum }: AreaVO) {
        super("WORLD_MAP_ITEM");
        this.txtName.text = baseInfo.name;
        this.txtStar.text = `${curStarNum}/${maxStarNum}`;
        this.groupStar.visible = curStarNum < maxStarNum;
        this.eventMode = "static";
        this.cursor = "pointer";
        // Includes the picture of the area above this item.
        this.hitArea = new Rectangle(-14, -50, 88, 104);
    }
}
