/*
 * Turns one loot row into weighted entries and rolls rewards from them. The constructor parses the
 * row once; countReward then draws from its own copy of the entries and adds the sure reward last.
 * The name getters list the same goods as text, looking each one up through GoodProxy.
 */
import { MathUtils } from "../../core/utils/MathUtils";
import { DropUtils } from "../../model/good/DropUtils";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { RewardVO } from "../../model/good/RewardVO";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { flag, num } from "../cells";
import { DropData } from "./DropData";
import { Reward_Random_Data } from "./Reward_Random_Data";

export interface DropInforVORow extends BaseInforVORow {
    /** Number of draws; without repetition not more than there are entries. */
    amount?: number;
    /** 1 = an entry may come several times. */
    repeat?: number;
    /** Given every time besides the draws: good id & least & most amount. */
    reward?: string;
    /** weight & good id & least & most amount, joined by ";" */
    list: string;
}

/** A random loot table. */
export class DropInforVO extends BaseInforVO {
    readonly sureData: Reward_Random_Data | null;
    readonly dropArr: DropData[];
    /** Every good it can give, once. */
    readonly idArr: number[];
    readonly maxWeight: number;
    private readonly amount: number;
    private readonly repeat: boolean;

    constructor(row: DropInforVORow) {
        super(row);
        this.amount = num(row.amount);
        this.repeat = flag(row.repeat);
        this.sureData = row.reward ? new Reward_Random_Data(row.reward) : null;
        this.dropArr = row.list.split(";").map(entry => new DropData(entry));
        // Without a sure reward the empty array adds nothing.
        this.idArr = [...new Set(this.dropArr.map(entry => entry.goodID).concat(this.sureData?.id ?? []))];
        this.maxWeight = weightOf(this.dropArr);
    }

    countReward(): RewardVO[] {
        const rewards: RewardVO[] = [];
        // A copy, because draws without repetition remove entries and dropArr must stay whole for
        // the next roll.
        const pool = [...this.dropArr];
        for (let i = 0; i < this.amount; i++) {
            const entry = this.draw(pool);
            // An emptied pool yields null, so 3 draws from 2 entries without repetition give 2
            // rewards.
            if (!entry) continue;
            rewards.push(entry.newReward);
            if (!this.repeat) pool.splice(pool.indexOf(entry), 1);
        }
        if (this.sureData) rewards.push(this.sureData.newReward);
        return rewards;
    }

    get dropName(): string {
        return this.idArr.map(id => GoodProxy.instance.row(id).name).join("、");
    }

    get dropNameWithRate(): string {
        return this.idArr.map(id => `${GoodProxy.instance.row(id).name}（${DropUtils.countRate(id, this)}%）`).join("、");
    }

    private draw(pool: DropData[]): DropData | null {
        // The total comes from the pool as it is now, not from maxWeight, since removed entries no
        // longer count.
        const drawn = MathUtils.randomIntWithMax(0, weightOf(pool));
        let sum = 0;
        for (const entry of pool) {
            sum += entry.weight;
            // With weights 30 and 70, a drawn 31 exceeds the first sum of 30 and stops at 100, the
            // second entry.
            if (sum >= drawn) return entry;
        }
        console.log(`掉落错误：${this.id}`);
        return null;
    }
}

function weightOf(entries: DropData[]): number {
    return entries.reduce((sum, entry) => sum + entry.weight, 0);
}
