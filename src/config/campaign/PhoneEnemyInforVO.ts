import { HellProxy } from "../../model/unlock/HellProxy";
import { num } from "../cells";
import { Lang } from "../Lang";
import { RowText } from "../RowText";

const BY_HELL = 1;

export interface PhoneEnemyInforVORow {
    /** the role shown */
    id: number;
    /** 1 = opens once floor `arg` of the tower is cleared */
    type: number;
    arg: number;
}

/** An entry of the enemy book. */
export class PhoneEnemyInforVO {
    readonly roleID: number;
    readonly type: number;
    readonly arg: number;

    constructor(row: PhoneEnemyInforVORow) {
        this.roleID = num(row.id);
        this.type = num(row.type);
        this.arg = num(row.arg);
    }

    get isOpen(): boolean {
        return this.type === BY_HELL && HellProxy.instance.isFinish(this.arg);
    }

    get lockStr(): string {
        return this.type === BY_HELL ? Lang.load(RowText.ENEMY_FLOOR, null, this.arg) : "";
    }
}
