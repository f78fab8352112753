import { snum } from "../../core/snum";
import type { ClipData } from "../../engine/ClipData";
import type { BuffData } from "../../skill/buff/BuffData";
import type { BaseRole } from "../role/BaseRole";

/** One hit on its way from an attacker to whom it strikes. */
export class HurtData {
    /** The damage before defence. */
    readonly value = new snum();
    /** A `Harm`. */
    readonly type = new snum();
    /** Given to a target that survives. */
    readonly buffs: BuffData[] = [];
    noMiss = false;
    noDef = false;
    isCrit = false;
    /** The hit effect on the target, as a clip or its name. */
    hitSkin: ClipData | string | null = null;
    hitSound: string | null = null;

    /** `normal`: a plain attack or bullet, not a skill. */
    constructor(
        public owner: BaseRole | null,
        readonly normal = false,
    ) {}

    reset(): void {
        this.buffs.length = 0;
        this.noMiss = this.noDef = false;
    }

    clean(): void {
        this.buffs.length = 0;
        this.owner = null;
    }

    recyle(): void {
        this.reset();
        this.clean();
        this.hitSkin = this.hitSound = null;
    }

    /** The same kind of hit, still without damage and buffs. */
    clone(): HurtData {
        const hit = new HurtData(this.owner);
        hit.type.setv(this.type.v);
        hit.isCrit = this.isCrit;
        hit.noMiss = this.noMiss;
        hit.noDef = this.noDef;
        hit.hitSkin = this.hitSkin;
        hit.hitSound = this.hitSound;
        return hit;
    }
}
