import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";

export interface BulletInforVORow extends BaseInforVORow {
    /** 1 homing, 2 arcing, 3 a link from shooter to target */
    type: number;
    /** pixels a second */
    speed?: number;
    /** Radius of the splash; 0 = hits the target alone. */
    aoe?: number;
    /** Length in pixels of a link's picture, which is stretched. */
    size?: number;
    /** sound of a splash */
    hit_sound?: string;
}

/** What a ranged unit shoots. */
export class BulletInforVO extends BaseInforVO {
    readonly type: number;
    readonly speed: number;
    readonly aoe: number;
    readonly size: number;
    readonly aoeSound: string;

    constructor(row: BulletInforVORow) {
        super(row);
        this.type = num(row.type);
        this.speed = num(row.speed);
        this.aoe = num(row.aoe);
        this.size = num(row.size);
        this.aoeSound = row.hit_sound ?? "";
    }
}
