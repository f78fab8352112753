/*
 * Shows one trial level as locked or named, and carries its config in `info` so that the view and
 * panel can read it from the chosen item.
 */
import type { Clsl_Infor_VO } from "../../config/campaign/Clsl_Infor_VO";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenText } from "./FubenText";

/** A level of the pets' trial. */
export class ClslEnterItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgLock: Image;
    declare readonly txt: Label;

    constructor(readonly info: Clsl_Infor_VO) {
        super("CLSL_ENTER_ITEM");
        // The whole card takes the tap, not its parts. Locked cards take it too, which lets the
        // view answer with a message.
        this.eventMode = "static";
        this.interactiveChildren = false;
        this.imgLock.visible = !info.isOpen;
        this.txt.visible = info.isOpen;
        this.txt.text = Lang.load(FubenText.CLSL_STAGE, null, TxtUtils.convertChinaNum(info.id));
    }

    /**
     * The frame's visibility is the only record of the choice, so picture and state can't drift
     * apart.
     */
    get isChoose(): boolean {
        return this.imgKuang.visible;
    }
    set isChoose(on: boolean) {
        this.imgKuang.visible = on;
    }
}
