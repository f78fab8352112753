/*
 * Answers what the player's affection with an NPC has unlocked, as a sum, a list or a yes or no.
 * Each question goes through one lookup on the player's current lord, so nothing is cached here
 * and a newly loaded lord counts at once.
 */
import type { FeelInforVO } from "../../config/hero/FeelInforVO";
import type { Favour, Npc } from "../../config/ids/Npc";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import { LordProxy } from "./LordProxy";

/** The perks unlocked by the affection of the NPCs. */
export class FeelProxy {
    static get instance(): FeelProxy {
        return single(FeelProxy);
    }

    constructor() {
        once(FeelProxy, "instance!");
    }

    getUnlockNum(npcID: Npc, funcType: Favour): number {
        // Perks add up: reached rows with first arguments 5 and 10 give 15, and none give 0.
        return this.getReached(npcID, funcType).reduce((sum, row) => sum + row.funcArg[0].v, 0);
    }

    getUnlockList(npcID: Npc, funcType: Favour): number[] {
        return [...new Set(this.getReached(npcID, funcType).flatMap(row => ArrayUtils.snumToNumArr(row.funcArg)))];
    }

    hasUnlock(npcID: Npc, funcType: Favour): boolean {
        return this.getReached(npcID, funcType).length > 0;
    }

    private getReached(npcID: Npc, funcType: Favour): FeelInforVO[] {
        return LordProxy.instance.vo.npc.getVO(npcID)?.getReached(funcType) ?? [];
    }
}
