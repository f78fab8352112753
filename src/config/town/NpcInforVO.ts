import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import type { Feature } from "../ids/Feature";
import type { Npc } from "../ids/Npc";

export interface NpcInforVORow extends BaseInforVORow {
    /** Unlock that opens the NPC; 0 = closed and not on the street. */
    open?: number;
    name?: string;
    /** Label of the function button and of the sign on the street. */
    func_name?: string;
    /** Greeting. */
    dialog?: string;
}

/** Somebody who offers a service in the town's streets. */
export class NpcInforVO extends BaseInforVO {
    declare readonly id: Npc;
    readonly openID: Feature;
    readonly name: string;
    readonly funcName: string;
    readonly dialog: string;

    constructor(row: NpcInforVORow) {
        super(row);
        this.openID = num(row.open) as Feature;
        this.name = row.name ?? "";
        this.funcName = row.func_name ?? "";
        this.dialog = row.dialog ?? "";
    }

    /** The street: 1 tavern, 2 market. */
    get type(): number {
        return Math.floor(this.id / 100);
    }

    get avatar(): string {
        return `AVATAR${this.id}_png`;
    }

    get icon(): string {
        return `NPC${this.id}_png`;
    }
}
