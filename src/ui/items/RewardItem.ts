/*
 * Shows a reward as a piece of equipment or as a good with an amount. The data setter clears the
 * cell and then lets equipVO decide: a piece is drawn without a number, anything else goes through
 * showInfo and showNum.
 */
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { EquipVO } from "../../model/equip/EquipVO";
import type { RewardVO } from "../../model/good/RewardVO";
import { TipID } from "../tips/TipID";
import { BaseGoodItem } from "./BaseGoodItem";

/** A reward: a good with its amount, or a piece of equipment. */
export class RewardItem extends BaseGoodItem {
    private _data: RewardVO | null = null;

    get data(): RewardVO | null {
        return this._data;
    }
    set data(reward: RewardVO | null) {
        this._data = reward;
        this.cleanItem();
        if (reward?.equipVO) this.showEquip(reward.equipVO);
        else if (reward) {
            this.showInfo(reward.baseInfo);
            this.showNum(`×${TxtUtils.convertWAN(reward.amount)}`);
        }
    }

    private showEquip(piece: EquipVO): void {
        this._tipID = TipID.EQUIP;
        // The tooltip gets the piece itself and not its baseInfo, which is why showInfo is not
        // used; `info` stays null for equipment.
        this._tipData = piece;
        this.imgKuang.source = piece.iconKuang;
        this.imgIcon.source = piece.baseInfo.icon;
        this.imgIcon.visible = true;
    }
}
