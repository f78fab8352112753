/*
 * Shows a piece's refined attributes and three material tiles with the price of the chosen one.
 * initilize looks up the costs for the piece, fills the tiles and selects the first, which sets
 * the curItem that refreshNeed depends on. Spending and a change of attributes don't have to come
 * together, so refreshNeed and refreshRefine are separate for the panel to call.
 */
import type { EquipRefineInforVO } from "../../config/goods/EquipRefineInforVO";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import type { EquipVO } from "../../model/equip/EquipVO";
import { EquipRefineItem } from "./EquipRefineItem";

/** The refined attributes of a piece, and three materials to draw new ones with. */
export class EquipRefineUI extends LayoutEUI {
    declare readonly txtRefine: Label;
    declare readonly txtMoney: Label;
    declare readonly btnOK: Button;

    vo!: EquipVO;
    info!: EquipRefineInforVO;
    curItem!: EquipRefineItem;
    private readonly items: EquipRefineItem[];

    constructor() {
        super("EQUIP_REFINE_UI");
        this.items = [0, 1, 2].map(i => {
            const item = new EquipRefineItem();
            // The tiles stand at x 80, 180 and 280 for i = 0, 1 and 2.
            item.position.set(80 + 100 * i, 306);
            item.on("pointertap", () => this.tapItem(item));
            return this.addChild(item);
        });
        this.initBtnTouch([this.btnOK]);
        tapOnce(this.btnOK);
    }

    initilize(equip: EquipVO): void {
        this.vo = equip;
        this.info = row("equip_refine", equip.equipInfo.id);
        this.items.forEach((item, i) => {
            // stuffList must have an entry for each of the three tiles.
            item.initData(this.info.stuffList[i]);
        });
        // Needs the tiles filled, because select ends in refreshNeed, which reads the chosen
        // tile's data.
        this.select(this.items[0]);
        this.refreshRefine();
    }

    refreshRefine(): void {
        this.txtRefine.text = this.vo.refineStr;
    }

    refreshNeed(): void {
        const { price } = this.curItem.data;
        for (const item of this.items) item.refresh();
        this.txtMoney.text = String(price.amount);
        // A price that can't be met changes just the colour; btnOK isn't touched here.
        this.txtMoney.textColor = price.isLack ? Ink.lack : Ink.good;
    }

    private tapItem(item: EquipRefineItem): void {
        // A tap on the chosen tile does nothing and makes no sound.
        if (item.selected) return;
        this.select(item);
        SoundManager.audio.play("AUDIO_TAB");
    }

    private select(chosen: EquipRefineItem): void {
        this.curItem = chosen;
        for (const item of this.items) item.selected = item === chosen;
        this.refreshNeed();
    }
}
