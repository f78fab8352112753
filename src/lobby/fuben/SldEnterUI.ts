/*
 * Shows the holy island's description, its drops and the two buttons. The description and the
 * drops are set once, in the constructor. What can change is set later: `initilize` greys the
 * sweep button as needed and calls `refresh`, which renews the enter button and its text.
 */
import { Dungeon } from "../../config/ids/Dungeon";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { DropGroup } from "../../ui/items/DropGroup";
import { showEntry } from "./checkEntry";

const DROPS = 15;

export class SldEnterUI extends LayoutEUI {
    declare readonly txtDes: Label;
    declare readonly groupDrop: Box;
    declare readonly btnEnter: Button;
    declare readonly btnSD: Button;
    declare readonly txtNeed: Label;
    declare readonly btnClose: Image;
    private readonly vo = FubenProxy.instance.getVO(Dungeon.SLD);

    constructor() {
        super("SLD_ENTER_UI");
        this.txtDes.text = this.vo.baseInfo.des;
        const drops = new DropGroup(DROPS, 0, 0, 88, 1, false, this.groupDrop);
        drops.isHide = true;
        drops.show(this.vo.dropInfo);
        this.initBtnTouch([this.btnEnter, this.btnSD]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // Grey is the look alone; the panel tests `canSD` again on a tap and tells the player what
        // is missing.
        FilterUtils.gray(this.btnSD, !this.vo.canSD);
        this.refresh();
    }

    /**
     * Stands apart from `initilize` because the sweep panel calls it back after entries have been
     * used.
     */
    refresh(): void {
        showEntry(this.vo, this.btnEnter, this.txtNeed);
    }
}
