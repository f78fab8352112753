import { AssetDict } from "../../core/load/AssetDict";
import { MethodUtils } from "../../core/utils/MethodUtils";
import { MovieClip } from "../../engine/MovieClip";
import { PetSoulItem } from "./PetSoulItem";

/** A soul that can be chosen on the soul page. */
export class PetSoulMenuItem extends PetSoulItem {
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor(index: number) {
        super(index);
        this.marker.scale.set(0.8);
        this.addChild(this.marker);
        this.selected = false;
    }

    get selected(): boolean {
        return this.marker.visible;
    }
    set selected(on: boolean) {
        MethodUtils.mcVisible(this.marker, on);
    }

    /** No red dot here, as the page shows costs and requirements. */
    protected override get canRaise(): boolean {
        return false;
    }
}
