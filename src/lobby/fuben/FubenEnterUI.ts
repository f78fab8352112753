/*
 * Fills one window layout with the data of whichever dungeon is passed to `initilize`. The group
 * of drops is built once in the constructor and refilled at each call, while `showEntry` sets up
 * the enter button and the text beside it.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { DropGroup } from "../../ui/items/DropGroup";
import { showEntry } from "./checkEntry";

const DROPS = 15;

export class FubenEnterUI extends LayoutEUI {
    /**
     * `declare` adds a type without an initialiser, so these fields cannot overwrite the parts
     * that are already there when `super()` returns; the constructor uses them at once.
     */
    declare readonly txtTitle: Label;
    declare readonly txtDes: Label;
    declare readonly imgThum: Image;
    declare readonly btnEnter: Button;
    declare readonly txtNeed: Label;
    declare readonly groupDrop: Box;
    declare readonly btnClose: Image;
    private readonly drops: DropGroup;

    constructor() {
        super("FUBEN_ENTER_UI");
        this.drops = new DropGroup(DROPS, 0, 0, 88, 1, false, this.groupDrop);
        this.drops.isHide = true;
        this.initBtnTouch([this.btnEnter]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(dungeon: FubenNumVO): void {
        const { name, des, iconBG } = dungeon.baseInfo;
        this.txtTitle.text = name;
        this.txtDes.text = des;
        this.imgThum.source = iconBG;
        showEntry(dungeon, this.btnEnter, this.txtNeed);
        this.drops.show(dungeon.dropInfo);
    }
}
