import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Donation } from "../../config/ids/Product";
import { UnionGoal } from "../../config/ids/Progress";
import type { DonateInforVO } from "../../config/union/DonateInforVO";
import { GoodProxy } from "../good/GoodProxy";
import { NeedUtils } from "../good/NeedUtils";
import { RewardVO } from "../good/RewardVO";
import { HeroProxy } from "../hero/HeroProxy";
import { LordProxy } from "../lord/LordProxy";
import type { UnionAttVO } from "../lord/UnionAttVO";
import { MarkProxy } from "../mark/MarkProxy";
import { UnionTaskProxy } from "./UnionTaskProxy";

// Guild skills and donations. Each function pays, grants and counts in one synchronous step.

export function learnArt({ baseInfo, level, isMaxLevel, curNeed }: UnionAttVO): boolean {
    if (isMaxLevel || LordProxy.instance.vo.level.v < baseInfo.needLv || !NeedUtils.pay(curNeed)) return false;
    level.add(1);
    HeroProxy.instance.updateAllAtt();
    return true;
}

/** Called when the server has accepted a donation: pays for it and grants the merit points. */
export function creditDonation({ id, needVO, meritNum }: DonateInforVO): RewardVO {
    MarkProxy.instance.addValue(Counter.UNION_DONATIONS);
    NeedUtils.useOne(needVO);
    UnionTaskProxy.instance.addProcess(UnionGoal.DONATION);
    if (id === Donation.RICHEST) UnionTaskProxy.instance.addProcess(UnionGoal.RICHEST_DONATION);
    GoodProxy.instance.addItem(Good.MERIT, meritNum, true);
    return new RewardVO(Good.MERIT, meritNum);
}
