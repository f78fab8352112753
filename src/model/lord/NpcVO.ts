/*
 * Holds the affection for one NPC and derives from it the perks reached. Perks of kind 1 go to
 * battle units, while other kinds are read through the same filter by callers. The red dot of the
 * NPC's service comes from the proxy that runs it.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { FeelInforVO } from "../../config/hero/FeelInforVO";
import { Counter } from "../../config/ids/Counter";
import { Npc } from "../../config/ids/Npc";
import type { NpcInforVO } from "../../config/town/NpcInforVO";
import { snum } from "../../core/snum";
import { MarkProxy } from "../mark/MarkProxy";
import { DigProxy } from "../town/DigProxy";
import { EscortProxy } from "../town/EscortProxy";
import { GenProxy } from "../town/GenProxy";
import { UnlockProxy } from "../unlock/UnlockProxy";
import type { AddBonus, BonusUnit } from "./BonusUnit";

/** An NPC of the town, with the affection that the player has gained. */
export class NpcVO {
    readonly value = new snum();
    readonly feelList: FeelInforVO[];

    constructor(readonly baseInfo: NpcInforVO) {
        // Filtered once, as the rows depend only on the NPC; the affection is compared on each
        // call.
        this.feelList = ConfigGame.instance.dict.npc_feel.filter(row => row.npcID === baseInfo.id);
    }

    /** The unlocked perks of a kind. */
    getReached(funcType: number): FeelInforVO[] {
        // The threshold counts as reached: a perk that needs 100 is there at exactly 100.
        return this.feelList.filter(row => row.funcType === funcType && row.needFeel <= this.value.v);
    }

    get isOpen(): boolean {
        // An openID of 0 marks an NPC that never opens.
        return this.baseInfo.openID !== 0 && UnlockProxy.instance.isOpen(this.baseInfo.openID);
    }

    /** Adds the battle bonuses to a unit. */
    addAtt<T extends BonusUnit>(vo: T, add: AddBonus<T>): void {
        // A row may have no attData, and isRightUnit decides whether the bonus fits this unit.
        for (const { attData } of this.getReached(1)) if (attData?.isRightUnit({ vo })) add(vo, attData.id, attData.value, attData.isPer);
    }

    /** Whether the service has a red dot. */
    get hasDot(): boolean {
        if (!this.isOpen) return false;
        switch (this.baseInfo.id) {
            case Npc.ERRANDS:
                return GenProxy.instance.hasDot;
            case Npc.DIVINER:
                // The dot stays until the day's counter is used up, here and for the birds.
                return !MarkProxy.instance.isFinish(Counter.FREE_DRAWS);
            case Npc.BIRDS:
                return !MarkProxy.instance.isFinish(Counter.BIRD_FIGHTS);
            case Npc.DIG:
                return DigProxy.instance.hasDot;
            case Npc.ESCORT:
                return EscortProxy.instance.hasDot;
            default:
                return false;
        }
    }
}
