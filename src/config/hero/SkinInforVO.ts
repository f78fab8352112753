import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { num } from "../cells";
import { BoomEffectData } from "./BoomEffectData";

const MELEE_SIGHT = 120;
const LAST_COMMON_SKIN = 1000;

export interface SkinInforVORow extends BaseInforVORow {
    /** 0 = fights in melee */
    bullet_id?: number;
    /** reach in pixels, before scale */
    range: number;
    /** Frame of the attack clip on which the blow lands. */
    frame: number;
    scale: number;
    /** body in pixels, before scale */
    width: number;
    height: number;
    /** 1 = one set of clips for each camp */
    red?: number;
    hit_sound?: string;
    dead_sound?: string;
    /** Debris on death: pieces&explosion ids; 0 pieces = one of each id. */
    boom?: string;
}

/** How a unit looks, how far it reaches and how it sounds. */
export class SkinInforVO extends BaseInforVO {
    readonly bulletID: number;
    readonly range: number;
    readonly frame: number;
    readonly scale: number;
    readonly width: number;
    readonly height: number;
    readonly hasRed: boolean;
    readonly hitSound: string;
    readonly deadSound: string;
    readonly boom: BoomEffectData | null;

    constructor(row: SkinInforVORow) {
        super(row);
        this.scale = num(row.scale);
        this.bulletID = num(row.bullet_id);
        this.range = Math.floor(num(row.range) * this.scale);
        this.frame = num(row.frame);
        this.width = Math.floor(num(row.width) * this.scale);
        this.height = Math.floor(num(row.height) * this.scale);
        this.hasRed = num(row.red) > 0;
        this.hitSound = row.hit_sound ?? "";
        this.deadSound = row.dead_sound ?? "";
        this.boom = row.boom ? new BoomEffectData(row.boom) : null;
    }

    get isFar(): boolean {
        return this.bulletID > 0;
    }

    get eyeRange(): number {
        return this.isFar ? this.range : Math.max(MELEE_SIGHT, 2 * this.range);
    }

    /** A costume, whose pictures are loaded when first needed. */
    get isFashion(): boolean {
        return this.id > LAST_COMMON_SKIN;
    }
}
