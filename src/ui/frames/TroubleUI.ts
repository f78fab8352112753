import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";

export class TroubleUI extends LayoutEUI {
    declare readonly groupTop: Box;
    declare readonly groupBtm: Box;
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;
    declare readonly txtInfor: Label;
    declare readonly btnClose: Button;

    constructor() {
        super("TROUBLE_NOTICE_UI");
        this.initBtnTouch([this.btnClose]);
    }

    /** A lord without heroes reads the lines alone. */
    initilize(hero: HeroGameVO | null, lines: readonly string[]): void {
        this.groupTop.visible = hero !== null;
        this.txtName.text = hero ? `${hero.roleInfo.name}：` : "";
        if (hero) this.txtName.textColor = ConstData.COLOR[hero.heroInfo.colorIndex];
        this.imgIcon.source = hero?.roleInfo.icon ?? null;
        this.txtInfor.textFlow = lines.join("<br>");
    }
}
