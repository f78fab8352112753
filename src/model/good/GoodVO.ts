import { CommonText } from "../../config/CommonText";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { GoodTab } from "../../config/goods/GoodTab";
import { GoodUse } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { snum } from "../../core/snum";
import type { EquipRecord } from "../equip/EquipVO";
import { ModelText } from "../ModelText";

/** Callbacks to the player's state, set by `GoodUtils`, as this base class must not import the holders (circular import). */
export const GoodOwner = {
    canEmploy: (_token: GoodVO): boolean => false,
    level: (): number => 1,
};

/** An owned stack of one good. */
export class GoodVO {
    quality: number;
    readonly amount = new snum();
    /** 1 when the depot must not sell it. */
    lock = 0;

    constructor(readonly baseInfo: GoodInforVO) {
        this.quality = baseInfo.quality;
    }

    get sortFuncIndex(): number {
        const { quality, funcType, id } = this.baseInfo;
        return 10_000 * quality + (funcType > 0 && funcType < 100 ? 10_000 * funcType : id);
    }

    /** Whether these tokens recruit a hero that the lord lacks. */
    get canEmploy(): boolean {
        return this.baseInfo.label === GoodTab.TOKENS && GoodOwner.canEmploy(this);
    }

    get canOpen(): boolean {
        const { label, funcType } = this.baseInfo;
        if (label !== GoodTab.PROPS) return false;
        return funcType === GoodUse.LEVEL_GIFT ? GoodOwner.level() >= this.baseInfo.openLevel : ConstData.DEPOT_PROP_DOT.includes(funcType);
    }

    get iconKuang(): string {
        return this.baseInfo.iconKuang;
    }

    get extraStr(): string {
        const { sellValue } = this.baseInfo;
        return (
            Lang.load(CommonText.OWNED, null, this.amount.v) +
            (sellValue > 0 ? `\n${Lang.load(ModelText.SELL_PRICE, null, sellValue)}` : "")
        );
    }

    get attDes(): string {
        return this.baseInfo.des ?? "";
    }

    /** Id, amount and lock; a piece of equipment has a record of its own. */
    set loadData(record: number[] | EquipRecord) {
        const [, amount, lock] = record as number[];
        this.amount.setv(amount);
        this.lock = lock || 0;
    }

    get saveData(): string | EquipRecord {
        return [this.baseInfo.id, this.amount.v, this.lock].join("&");
    }
}
