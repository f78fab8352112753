import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import type { DropInforVO } from "../../config/goods/DropInforVO";
import { SldSweepPanel } from "./SldSweepPanel";

/** The same for a floor of one of the beasts. */
export class SlyjSweepPanel extends SldSweepPanel {
    private floor!: SlyjInforVO;

    initilize(floor: SlyjInforVO): void {
        this.floor = floor;
        this.show();
    }

    protected override get drop(): DropInforVO {
        return this.floor.dropInfo;
    }
}
