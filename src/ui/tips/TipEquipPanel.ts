import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import type { EquipVO } from "../../model/equip/EquipVO";
import { TipEquipUI } from "./TipEquipUI";
import { TipPanel } from "./TipPanel";

/** Explains a kind of equipment or one piece of it. */
export class TipEquipPanel extends TipPanel<EquipInforVO | EquipVO> {
    constructor() {
        super(TipEquipUI);
    }
}
