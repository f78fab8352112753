/*
 * Shows one `GenVO` with its icon, its price and how far its count has come. `initilize` binds the
 * task and has to run before `refresh`, which reads `vo`. After that `refresh` alone brings price,
 * text and bar up to date.
 */
import { LongTapCompt } from "../../core/comp/LongTapCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { GenVO } from "../../model/town/GenVO";
import { NeedItem } from "../../ui/items/NeedItem";

export class GenUnlockUI extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtNum: Label;
    declare readonly imgBar: Image;
    declare readonly btnOK: Button;
    readonly tap: LongTapCompt;
    vo!: GenVO;
    private readonly need = new NeedItem();

    constructor() {
        super("GEN_UNLOCK_UI");
        this.need.position.set(546, 200);
        this.addChild(this.need);
        // Needs `btnOK`, so it has to come after the call of `super`.
        this.tap = new LongTapCompt(this.btnOK);
    }

    initilize(task: GenVO): void {
        this.vo = task;
        this.imgIcon.source = task.baseInfo.icon;
        this.need.data = task.baseInfo.price;
        this.refresh();
    }

    refresh(): void {
        const { curNum, totalNum } = this.vo;
        // Stops text and bar at the total: 12 of 10 shows 10/10 at full width, 3 of 10 gives a
        // scale of 0.3.
        const done = Math.min(curNum.v, totalNum);
        this.need.refresh();
        this.txtNum.text = `${done}/${totalNum}`;
        this.imgBar.scale.x = done / totalNum;
    }
}
