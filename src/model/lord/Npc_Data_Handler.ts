/*
 * Holds a lord's NPCs with their affection, passes battle units on to each of them and stores the
 * values as text. Bonuses don't depend on an NPC being open, only on affection.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { Npc } from "../../config/ids/Npc";
import { must } from "../../config/row";
import { readRecords } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import type { AddBonus, BonusUnit } from "./BonusUnit";
import { NpcVO } from "./NpcVO";

/** The affection of the NPCs for a lord. */
export class Npc_Data_Handler {
    readonly list: NpcVO[] = ConfigGame.instance.dict.npc.map(row => new NpcVO(row));

    addAtt<T extends BonusUnit>(vo: T, add: AddBonus<T>): void {
        for (const npc of this.list) npc.addAtt(vo, add);
    }

    /** The NPCs of a street that can ever open. */
    getList(type: number): NpcVO[] {
        // An NPC whose openID has no unlock row is left out; one that is merely still locked stays
        // in.
        return this.list.filter(({ baseInfo }) => baseInfo.type === type && UnlockProxy.instance.getVO(baseInfo.openID));
    }

    /** The townsman that must exist. */
    row(id: Npc): NpcVO {
        return must(this.getVO(id), "npc", id);
    }

    getVO(id: Npc): NpcVO | null {
        return this.list.find(npc => npc.baseInfo.id === id) ?? null;
    }

    get saveData(): string {
        // Every NPC is written, even at 0, as in 3&50|4&0.
        return this.list.map(npc => `${npc.baseInfo.id}&${npc.value.v}`).join("|");
    }

    set loadData(text: string | null | undefined) {
        // Ids that have no NPC row are skipped.
        for (const [id, value] of readRecords(text)) this.getVO(id as Npc)?.value.setv(value);
    }
}
