import { ConfigGame } from "../../config/ConfigGame";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import { Good } from "../../config/ids/Good";
import { row } from "../../config/row";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { EquipProxy } from "../equip/EquipProxy";
import type { EquipVO } from "../equip/EquipVO";
import { GrailProxy } from "../grail/GrailProxy";
import { HeroProxy } from "../hero/HeroProxy";
import { GoodProxy } from "./GoodProxy";
import { GoodUtils } from "./GoodUtils";
import type { GoodVO } from "./GoodVO";
import { RewardUtils } from "./RewardUtils";
import { RewardVO } from "./RewardVO";
// Uses for the goods of the depot. Each removes them and grants the result in one synchronous step.

/** Opens a whole stack of packs. */
export function openPacks({ baseInfo, amount }: GoodVO): RewardVO[] {
    const one = ConfigGame.instance.getReward(baseInfo.giftID) ?? [];
    return openAll(baseInfo.id, amount.v, () => one);
}

/** Opens a whole stack of boxes, each with a random content of its own. */
export function openBoxes({ baseInfo, amount }: GoodVO): RewardVO[] {
    const drop = row("drop", baseInfo.dropID);
    return openAll(baseInfo.id, amount.v, () => drop.countReward());
}

function openAll(id: Good, count: number, content: () => RewardVO[]): RewardVO[] {
    const rewards = RewardUtils.collect(count, content);
    GoodProxy.instance.useItem(id, count, false);
    RewardUtils.addMulti(rewards, false);
    return rewards;
}

/** Turns a good into its grail; false when the player already has that. */
export function unpackGrail({ baseInfo }: GoodVO): boolean {
    const id = baseInfo.grailID;
    if (GrailProxy.instance.isExist(id)) return false;
    GoodProxy.instance.useItem(baseInfo.id, 1, false);
    GrailProxy.instance.addNew(id);
    return true;
}

/** Uses an invitation for a hero; gives tokens if the player already has him. */
export function invite({ baseInfo }: GoodVO, { id, token }: HeroInforVO): void {
    GoodProxy.instance.useItem(baseInfo.id, 1, false);
    if (HeroProxy.instance.isExist(id)) gain(token.id, token.amount);
    else HeroProxy.instance.addEmploy(id);
}

/** Hires a hero for his tokens. */
export function employ({ id, token }: HeroInforVO): boolean {
    if (HeroProxy.instance.isExist(id) || !GoodUtils.checkUse(token.id, token.amount)) return false;
    HeroProxy.instance.addEmploy(id);
    return true;
}

/** Sells goods and returns the gold. */
export function sell({ baseInfo }: GoodVO, count: number): number {
    const gold = baseInfo.sellValue * count;
    GoodProxy.instance.useItem(baseInfo.id, count, false);
    GoodProxy.instance.addItem(Good.GOLD, gold, true);
    return gold;
}

interface Stack {
    good: GoodVO;
    count: number;
}

export function resolveTokens(stacks: readonly Stack[]): RewardVO {
    const souls = stacks.reduce((sum, { good, count }) => sum + (good.baseInfo.quality - 2) * count, 0);
    for (const { good, count } of stacks) GoodProxy.instance.useItem(good.baseInfo.id, count, false);
    return gain(Good.HERO_SOUL, souls);
}

export function resolveEquips(pieces: readonly EquipVO[]): RewardVO {
    for (const piece of pieces) ArrayUtils.remove(piece, EquipProxy.instance.list);
    return gain(
        Good.SCRAP,
        pieces.reduce((sum, { quality }) => sum + quality, 0),
    );
}

function gain(id: Good, amount: number): RewardVO {
    const reward = new RewardVO(id, amount);
    RewardUtils.addMulti([reward], true);
    return reward;
}
