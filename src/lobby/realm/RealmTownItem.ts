/*
 * Draws a realm stage as grey or open.
 */
import { FilterUtils } from "../../core/utils/FilterUtils";
import { ATownItem } from "../../mission/world/ATownItem";
import type { RealmVO } from "../../model/realm/RealmVO";

/** The place of a realm stage on the map. */
export abstract class RealmTownItem extends ATownItem<RealmVO> {
    override showTown(): void {
        const { isOpen, baseInfo } = this.vo;
        // Both the stage and its config entry must be open; either one alone leaves the picture
        // grey.
        const reached = isOpen && baseInfo.isOpen;
        FilterUtils.gray(this.imgTown, !reached);
        if (reached) this.showOpen();
    }
}
