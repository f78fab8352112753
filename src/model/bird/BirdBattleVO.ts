/*
 * Holds the fighting values of one bird in cells of its own, so that a hit here does not change
 * the bird they were taken from. Subclasses fill them through copy and set quality and hit points
 * themselves. A bird given as a number is looked up in the bird table.
 */
import type { BirdInforVO } from "../../config/pet/BirdInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { MathUtils } from "../../core/utils/MathUtils";

/** One side of a bird fight. */
export class BirdBattleVO {
    readonly baseInfo: BirdInforVO;
    name: string;
    quality = 0;
    readonly level = new snum();
    readonly curHP = new snum();
    readonly maxHP = new snum();
    readonly attack = new snum();
    readonly defense = new snum();
    readonly bei = new snum();
    readonly crit = new snum();
    readonly miss = new snum();
    readonly rof = new snum();
    /** The health bar hides the number of hit points. */
    is_hp_hide = false;

    constructor(bird: BirdInforVO | number) {
        this.baseInfo = typeof bird === "number" ? row("bird", bird) : bird;
        this.name = this.baseInfo.name;
    }

    setHP(value: number): void {
        this.curHP.setv(value);
        this.maxHP.setv(value);
    }

    /** Takes a hit and gives the change of hit points. */
    countHurt(attack: number): number {
        const spread = MathUtils.randomIntWithMax(80, 100) / 100;
        // Attack 100 against defence 100 gives 10000 / 200 = 50 before the spread, so about 40 to
        // 50 after it. However high the defence, at least 1 is dealt.
        const damage = Math.floor(Math.max(1, ((attack * attack) / (attack + this.defense.v)) * spread));
        this.curHP.setv(Math.min(this.maxHP.v, Math.max(0, this.curHP.v - damage)));
        // The whole damage is reported, even beyond what was left: 30 damage at 10 hit points
        // leaves 0 and returns -30.
        return -damage;
    }

    get hpPer(): number {
        return this.curHP.v / this.maxHP.v;
    }

    protected copy(bird: Record<"attack" | "defense" | "bei" | "crit" | "miss" | "rof", snum>): void {
        this.attack.setv(bird.attack.v);
        this.defense.setv(bird.defense.v);
        this.bei.setv(bird.bei.v);
        this.crit.setv(bird.crit.v);
        this.miss.setv(bird.miss.v);
        this.rof.setv(bird.rof.v);
    }
}
