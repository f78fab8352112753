/*
 * Shows who governs a town, or which rarity a governor needs, together with the goods a patrol can
 * drop. initilize() fills the drop cells once per town and then calls refresh(), which redraws
 * what an appointment, a dismissal or a change of goods can alter. The town must be set before
 * refresh() runs.
 */
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { TownVO } from "../../model/town/TownVO";
import { BaseGoodItem } from "../../ui/items/BaseGoodItem";
import { MansionText } from "./MansionText";

const CELLS = 6;

/** A town's governor, and what a patrol may bring. */
export class TownDetailUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly groupFire: Box;
    declare readonly groupHire: Box;
    declare readonly txtMayor: Label;
    declare readonly txtNum0: Label;
    declare readonly txtNum1: Label;
    declare readonly btnHire: Button;
    declare readonly btnFire: Button;
    vo!: TownVO;
    private readonly cells: BaseGoodItem[];

    constructor() {
        super("MANSION_TOWN_DETAIL_UI");
        this.cells = Array.from({ length: CELLS }, (_, i) => {
            const cell = new BaseGoodItem();
            // Three columns and two rows: cell 4 is in column 1 of row 1, so it stands at 443,
            // 340.
            cell.position.set(338 + 105 * (i % 3), 250 + 90 * Math.floor(i / 3));
            return this.addChild(cell);
        });
        this.initBtnTouch([this.btnHire, this.btnFire]);
    }

    initilize(town: TownVO): void {
        this.vo = town;
        const { idArr } = row("drop", town.baseInfo.dropID);
        this.cells.forEach((cell, i) => {
            // Cells are reused between towns, so each is cleaned first. With four ids the last two
            // cells stay empty, and ids past the sixth are not shown.
            cell.cleanItem();
            if (i < idArr.length) cell.showInfo(idArr[i]);
        });
        this.refresh();
    }

    refresh(): void {
        const { name, hasHero, vassalVO, baseInfo } = this.vo;
        this.txtName.text = name;
        // The two groups exclude each other, so either hiring or dismissing is on offer.
        this.groupFire.visible = hasHero;
        this.groupHire.visible = !hasHero;
        // Without a governor the text names the required rarity instead, and the next line gives
        // it the accent colour.
        this.txtMayor.text = vassalVO?.roleInfo.name ?? Lang.load(MansionText.GOVERNOR_RARITY, null, Lang.RARE_NAME[baseInfo.needRare]);
        this.txtMayor.textColor = hasHero ? Ink.plain : Ink.accent;
        showOwned(this.txtNum0, Good.APPOINTMENT);
        showOwned(this.txtNum1, Good.DISMISSAL);
    }
}

function showOwned(label: Label, good: Good): void {
    const owned = GoodProxy.instance.getNum(good);
    // One letter is used at a time, so three owned read "1/3", and none reads "1/0" in the colour
    // for lacking goods.
    label.text = `1/${owned}`;
    label.textColor = owned >= 1 ? Ink.good : Ink.lack;
}
