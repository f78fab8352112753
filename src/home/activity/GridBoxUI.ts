/*
 * Draws the state of the grid model: one item for each box, laid out once in the constructor, and
 * the texts for hearts and points. The items live as long as the view, so a redraw updates them in
 * place.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import { hearts } from "../../ui/hearts";
import { ActivityText } from "./ActivityText";
import { GridBoxItem } from "./GridBoxItem";

/** The boxes, the hearts left and the points found. */
export class GridBoxUI extends LayoutEUI {
    /**
     * Only declared, because the parts already exist when super() returns; a real field here could
     * overwrite them with undefined.
     */
    declare readonly txtName: Label;
    declare readonly txtDes: Label;
    declare readonly txtHP: Label;
    declare readonly txtScore: Label;
    declare readonly btnReward: Image;
    declare readonly btnClose: Image;
    private readonly items: GridBoxItem[];

    constructor() {
        super("GRID_BOX_UI");
        const { baseInfo, list } = ActivityProxy.instance.grid;
        this.txtName.text = baseInfo.name;
        this.txtDes.text = Lang.load(ActivityText.GRID_HELP, null, baseInfo.startStr, baseInfo.endStr);
        this.items = list.map((box, i) => {
            const item = new GridBoxItem(box);
            // Four boxes to a row. The box with index 5 is the second of the second row, at x 255
            // + 150 = 405 and y 204 + 110 = 314.
            item.position.set(255 + 150 * (i % 4), 204 + 110 * Math.floor(i / 4));
            return this.addChild(item);
        });
        this.initDisplayTouch([this.btnReward, this.btnClose]);
    }

    initilize(): void {
        for (const item of this.items) item.refresh();
        this.refresh();
    }

    /**
     * Leaves the boxes alone, so that after a move the panel can redraw just the opened item and
     * these two texts.
     */
    refresh(): void {
        const { leftHeart, curScore } = ActivityProxy.instance.grid;
        this.txtHP.textFlow = hearts(leftHeart);
        this.txtScore.text = Lang.load(ActivityText.GRID_SCORE, null, curScore);
    }
}
