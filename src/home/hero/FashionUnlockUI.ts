/*
 * Shows the needs of one costume and keeps that costume in vo, where the panel reads which one to
 * unlock. vo is unset until initilize runs, so that must happen before the OK button is handled.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { FashionVO } from "../../model/lord/FashionVO";
import { NeedGroup } from "../../ui/items/NeedGroup";

/** What a costume costs. */
export class FashionUnlockUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnOK: Button;
    vo!: FashionVO;
    private readonly need: NeedGroup;

    constructor() {
        super("FASHION_UNLOCK_UI");
        this.need = new NeedGroup(4, 280, 210, 108, 1, true, this);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(fashion: FashionVO): void {
        this.vo = fashion;
        this.need.show(fashion.baseInfo.needArr);
    }
}
