import { snum } from "../core/snum";
import type { RewardVO } from "./good/RewardVO";
import { readIDs } from "./records";

interface Claim {
    baseInfo: { id: number };
    status: snum;
}

interface ClaimRow {
    id: number;
    rewardArr?: RewardVO[];
}

/** A reward that can be taken once, until its holder resets it. */
export class ClaimVO<Row extends ClaimRow = ClaimRow> {
    /** 1 once it was taken. */
    readonly status = new snum();

    constructor(readonly baseInfo: Row) {}

    get hasGet(): boolean {
        return this.status.v >= 1;
    }

    /** Whether the reward can be claimed now. */
    get canGet(): boolean {
        return false;
    }

    get rewards(): RewardVO[] {
        return this.baseInfo.rewardArr ?? [];
    }

    /** Called right after the reward was claimed. */
    handleClaim(): void {}
}

/** The ids of the taken ones, as the save keeps them. */
export function writeClaims(list: readonly Claim[]): string {
    return list
        .filter(claim => claim.status.v >= 1)
        .map(claim => claim.baseInfo.id)
        .join("&");
}

/** Marks the ids of the text as claimed and all others as not claimed. */
export function readClaims(list: readonly Claim[], text?: string | null): void {
    const taken = new Set(readIDs(text));
    for (const { baseInfo, status } of list) status.setv(taken.has(baseInfo.id) ? 1 : 0);
}
