import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { snum } from "../../core/snum";
import type { EquipVO } from "../equip/EquipVO";
import { GoodProxy } from "./GoodProxy";
import { GoodUtils } from "./GoodUtils";

/** One reward: an amount of a good, or a piece of equipment. */
export class RewardVO {
    /** The piece that is granted; an entry of the configuration has one only while it is granted. */
    equipVO: EquipVO | null = null;
    private readonly _id: snum;
    private readonly _amount: snum;
    private _baseInfo: GoodInforVO | null = null;

    constructor(
        id: number,
        amount: number,
        readonly isConfig = false,
    ) {
        this._id = new snum(id);
        this._amount = new snum(amount);
        if (!isConfig && this.baseInfo?.isEquip) this.createEquip();
    }

    get id(): number {
        return this._id.v;
    }

    get amount(): number {
        return this._amount.v;
    }

    set amount(value: number) {
        this._amount.setv(value);
    }

    get baseInfo(): GoodInforVO {
        this._baseInfo ??= GoodProxy.instance.getInfo(this.id);
        return this._baseInfo!;
    }

    createEquip(): void {
        this.equipVO = GoodUtils.createEquip(this.baseInfo as EquipInforVO);
    }
}
