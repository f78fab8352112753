/*
 * Shows a grail's attributes and what a reroll of them costs. Both are read from vo whenever
 * refresh runs, so after attArr has been replaced a call of refresh is enough. vo is unset until
 * initilize has run, and refresh must not come before that.
 */
import type { Grail_Wash_Infor_VO } from "../../config/goods/Grail_Wash_Infor_VO";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { GrailVO } from "../../model/grail/GrailVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { GrailAttGroup } from "./GrailAttGroup";

export class GrailWashUI extends LayoutEUI {
    declare readonly groupItem: Box;
    declare readonly btnOK: Button;
    declare readonly btnDetail: Image;
    vo!: GrailVO;
    private readonly atts = new GrailAttGroup(35);
    private readonly needs: NeedGroup;

    constructor() {
        super("GRAIL_WASH_UI");
        this.groupItem.addChild(this.atts);
        this.needs = new NeedGroup(2, 140, 310, 100, 1, false, this);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnDetail]);
    }

    get washInfo(): Grail_Wash_Infor_VO {
        // Looked up by the grail's base id at each reading, so the cost follows vo and needs no
        // copy of its own.
        return row("grail_wash", this.vo.baseInfo.id);
    }

    initilize(grail: GrailVO): void {
        this.vo = grail;
        this.refresh();
    }

    refresh(): void {
        this.atts.show(this.vo, this.vo.attArr);
        this.needs.show(this.washInfo.needList);
    }
}
