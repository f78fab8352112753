import type { Good } from "../../config/ids/Good";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { EquipProxy } from "../equip/EquipProxy";
import { Notice } from "../notify";
import { GoodProxy } from "./GoodProxy";
import { RewardVO } from "./RewardVO";

/** Grants, merges and names lists of rewards. */
export class RewardUtils {
    static addMulti(list: RewardVO[], showFrame: boolean): void {
        for (const reward of list) {
            if (reward.baseInfo?.isEquip) addEquip(reward);
            else GoodProxy.instance.addItem(reward.id, reward.amount, false);
        }
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        if (showFrame) Notice.rewards(list);
    }

    static concatName(list: readonly RewardVO[]): string {
        return list.map(reward => `${reward.baseInfo.name}×${reward.amount}`).join("，");
    }

    static concatReward(id: Good, amount: number, list: RewardVO[]): void {
        const same = list.find(reward => reward.id === id);
        if (same) same.amount += amount;
        else list.push(new RewardVO(id, amount));
    }

    /** Merges rewards into the caller's list: amounts of the same good are added up, equipment stays separate. */
    static concatList(list: readonly RewardVO[], out: RewardVO[]): RewardVO[] {
        for (const reward of list) {
            if (reward.baseInfo?.isEquip) out.push(reward);
            else RewardUtils.concatReward(reward.id, reward.amount, out);
        }
        return out;
    }

    /** Calls `lot` several times and merges the rewards. */
    static collect(times: number, lot: () => readonly RewardVO[]): RewardVO[] {
        const all: RewardVO[] = [];
        for (let i = 0; i < times; i++) RewardUtils.concatList(lot(), all);
        return all;
    }
}

/** Grants a drawn piece only once; a reward from the tables creates a new piece each time. */
function addEquip(reward: RewardVO): void {
    if (reward.isConfig) reward.createEquip();
    ArrayUtils.addItem(reward.equipVO!, EquipProxy.instance.list);
    if (reward.isConfig) reward.equipVO = null;
}
