import { AmountData } from "../../config/AmountData";
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import type { Good } from "../../config/ids/Good";
import type { EquipVO } from "../equip/EquipVO";
import { GoodProxy } from "./GoodProxy";
import { GoodUtils } from "./GoodUtils";

/** One reward: an amount of a good, or a piece of equipment. */
export class RewardVO extends AmountData {
    /** The piece of equipment to grant; rewards from the tables have one only while they are being granted. */
    equipVO: EquipVO | null = null;
    private _baseInfo: GoodInforVO | null = null;

    constructor(
        id: Good,
        amount: number,
        readonly isConfig = false,
    ) {
        super(id, amount);
        if (!isConfig && this.baseInfo?.isEquip) this.createEquip();
    }

    get baseInfo(): GoodInforVO {
        this._baseInfo ??= GoodProxy.instance.getInfo(this.id);
        return this._baseInfo!;
    }

    createEquip(): void {
        this.equipVO = GoodUtils.createEquip(this.baseInfo as EquipInforVO);
    }
}
