/*
 * A tappable tile for one refining material, with its icon, frame, amount and an animated
 * selection marker. initData binds the cost data and must come before refresh, which redraws just
 * the amount, so that it can follow what is spent.
 */
import type { RefineCostData } from "../../config/goods/RefineCostData";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { setTouch } from "../../engine/Touch";

/** A material to refine with. */
export class EquipRefineItem extends LayoutEUI {
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNeed: Label;
    data!: RefineCostData;
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("EQUIP_REFINE_ITEM");
        setTouch(this, "self");
        this.marker.position.set(-2, -2);
        // Added after the layout's own parts, so the marker is drawn over them.
        this.addChild(this.marker);
    }

    initData(data: RefineCostData): void {
        const { icon, iconKuang } = data.stuff.baseInfo;
        this.data = data;
        this.imgIcon.source = icon;
        this.imgKuang.source = iconKuang;
        // EquipRefineUI reuses its tiles for the next piece, so a marker left from the previous
        // one has to go.
        this.selected = false;
        this.refresh();
    }

    refresh(): void {
        this.txtNeed.textFlow = this.data.stuff.amountInfor;
    }

    /**
     * The marker's visibility is the state itself, and EquipRefineUI reads it to ignore a tap on
     * the chosen tile.
     */
    get selected(): boolean {
        return this.marker.visible;
    }
    set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
    }
}
