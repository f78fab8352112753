import { ConfigGame } from "../../config/ConfigGame";
import { readRecords } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import type { AddBonus, BonusUnit } from "./BonusUnit";
import { NpcVO } from "./NpcVO";

/** A lord's favour with the NPCs of the town. */
export class Npc_Data_Handler {
    readonly list: NpcVO[] = ConfigGame.instance.dict.npc.map(row => new NpcVO(row));

    addAtt<T extends BonusUnit>(vo: T, add: AddBonus<T>): void {
        for (const npc of this.list) npc.addAtt(vo, add);
    }

    /** The NPCs of a street that can ever open. */
    getList(type: number): NpcVO[] {
        return this.list.filter(({ baseInfo }) => baseInfo.type === type && UnlockProxy.instance.getVO(baseInfo.openID));
    }

    getVO(id: number): NpcVO | null {
        return this.list.find(npc => npc.baseInfo.id === id) ?? null;
    }

    get saveData(): string {
        return this.list.map(npc => `${npc.baseInfo.id}&${npc.value.v}`).join("|");
    }

    set loadData(text: string | null | undefined) {
        for (const [id, value] of readRecords(text)) this.getVO(id)?.value.setv(value);
    }
}
