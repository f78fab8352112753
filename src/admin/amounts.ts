/*
 * Scans the reward and drop tables of the configuration, once against the limits of the goods and
 * once for the largest amounts. Both look at single entries: a good listed twice in one reward is
 * not added up.
 */
import { ConfigGame } from "../config/ConfigGame";
import { GoodProxy } from "../model/good/GoodProxy";

/** Lists the rewards and drops that exceed the `max` of a good. */
export function findExcess(): string[] {
    const { reward, drop } = ConfigGame.instance.dict;
    const lines: string[] = [];
    for (const { id, maxNum } of GoodProxy.instance.configs) {
        // A limit of zero or less counts as none.
        if (maxNum <= 0) continue;
        // Both ends are compared, so a range written backwards, 9 to 5 against a limit of 8, is
        // found too.
        const exceeds = (entry: { min: number; max: number }): boolean => Math.max(entry.min, entry.max) > maxNum;
        for (const row of reward)
            for (const entry of row.list)
                if (entry.id === id && entry.amount > maxNum)
                    lines.push(`reward_error（${maxNum}）：rewardID：${row.id}====goodID：：${id}`);
        for (const { id: dropID, sureData, dropArr } of drop) {
            if (sureData?.id === id && exceeds(sureData)) lines.push(`drop_sure_error（${maxNum}）：dropID：${dropID}`);
            for (const entry of dropArr)
                if (entry.goodID === id && exceeds(entry)) lines.push(`drop_error（${maxNum}）：dropID：${dropID}====goodID：：${id}`);
        }
    }
    return lines;
}

/** The most of each good that a single entry of a reward or drop can give. */
export function largestAmounts(): Record<number, number> {
    const { reward, drop } = ConfigGame.instance.dict;
    const most: Record<number, number> = {};
    const note = (id: number, amount: number): void => {
        // Amounts of 3, 10 and 7 for one good leave 10.
        most[id] = Math.max(most[id] ?? 0, amount);
    };
    // Equipment in rewards is left out of the result.
    for (const { list } of reward) for (const entry of list) if (!entry.baseInfo.isEquip) note(entry.id, entry.amount);
    for (const { sureData, dropArr } of drop) {
        if (sureData) note(sureData.id, sureData.max);
        for (const { goodID, max } of dropArr) note(goodID, max);
    }
    return most;
}
