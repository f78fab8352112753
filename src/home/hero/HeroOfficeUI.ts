/*
 * Sets a hero's present office beside the next one, with what the promotion needs. HeroOfficePanel
 * calls initilize for a hero and refresh after a promotion; refresh works everything out from the
 * stored hero, so it can be called again at any time after that.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HeroText } from "./HeroText";
import { showHeroName } from "./showHeroName";

/** A hero's office and the next one. */
export class HeroOfficeUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnOK: Button;
    declare readonly groupNeed: Box;
    declare readonly groupMax: Box;
    declare readonly txtTitle: Label;
    declare readonly txtOld: Label;
    declare readonly txtAttOld: Label;
    declare readonly txtNew: Label;
    declare readonly txtAttNew: Label;
    declare readonly txtBR: Label;
    private vo!: HeroGameVO;
    private readonly need: NeedGroup;

    constructor() {
        super("HERO_OFFICE_UI");
        this.need = new NeedGroup(3, 28, 23, 100, 1, false, this.groupNeed);
        this.need.hide = true;
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(hero: HeroGameVO): void {
        this.vo = hero;
        showHeroName(this.txtTitle, hero);
        this.refresh();
    }

    refresh(): void {
        const { vo } = this;
        // There may be no office at the present number, and then dashes and an empty text stand
        // in.
        const office = vo.getOfficeInfo(vo.office.v);
        const next = vo.getOfficeInfo(vo.office.v + 1);
        this.txtOld.text = office?.name ?? "---";
        this.txtAttOld.text = office?.attStr ?? "";
        this.txtNew.text = next?.name ?? "---";
        this.txtAttNew.text = next?.attStr ?? "";
        // Exactly one of the two groups shows: the needs while there is a next office, the other
        // at the highest.
        this.groupNeed.visible = !!next;
        this.groupMax.visible = !next;
        if (!next) return;
        this.need.show(next.needArr);
        this.txtBR.text = Lang.load(HeroText.POWER_NEEDED, null, next.needBR);
        // Power equal to the need is enough, as in HeroOfficePanel.handleOK: 500 against 500 is
        // not shown as lacking.
        this.txtBR.textColor = vo.br.v >= next.needBR ? Ink.price : Ink.bad;
    }
}
