/*
 * Picks the picture for a mission's progress from three keys given by the subclass.
 */
import type { MissionVO } from "../../model/campaign/MissionVO";
import { ATownItem } from "./ATownItem";

/** The place of a mission on the map. */
export abstract class MissionTownItem extends ATownItem<MissionVO> {
    constructor(
        skin: string,
        private readonly grayKey: string,
        private readonly downKey: string,
        private readonly upKey: string,
        anchorX: number,
        anchorY: number,
    ) {
        super(skin, anchorX, anchorY);
    }

    override showTown(): void {
        const { isOpen, isComplete } = this.vo;
        // Completion is tested first, so a won mission gets upKey even though it is also open; a
        // locked one gets grayKey and neither stars nor tip.
        this.imgTown.source = isComplete ? this.upKey : isOpen ? this.downKey : this.grayKey;
        if (isOpen) this.showOpen();
    }
}
