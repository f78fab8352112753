/*
 * Shows a tower that is grey behind two turning seals until isActive is set to true. The seals
 * turn in opposite directions from construction until destroy, even while hidden.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";

const TURN_MS = 10_000;

/** The signal tower of an area, sealed until all missions are won. */
export class AreaTowerItem extends LayoutEUI {
    declare readonly imgTower: Image;
    declare readonly imgSeal0: Image;
    declare readonly imgSeal1: Image;

    constructor() {
        super("AREA_TOWER_ITEM", false, 28, 80);
        for (const [seal, angle] of [
            [this.imgSeal0, 360],
            [this.imgSeal1, -360],
        ] as const)
            Tween.get(seal, { loop: true }).to({ angle }, TURN_MS);
    }

    set isActive(on: boolean) {
        this.imgSeal0.visible = this.imgSeal1.visible = !on;
        FilterUtils.gray(this.imgTower, !on);
    }

    override destroy(): void {
        // The tweens loop without end, so they are removed before the seals they turn are
        // destroyed.
        Tween.removeTweens(this.imgSeal0);
        Tween.removeTweens(this.imgSeal1);
        super.destroy();
    }
}
