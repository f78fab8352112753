/*
 * Holds thirteen combat values and four percent bonuses in snum cells that are created once and
 * afterwards only rewritten. HeroGameVO recomputes them in a fixed order: clear the percents, set
 * the bases, let the bonuses add to both kinds of cell, then apply the percents.
 */
import { snum } from "../../core/snum";
import type { ArmyAtts } from "./AttUtils";
import { addPercent } from "./addPercent";

/** The attributes that heroes, troops and pets share, and the percents by which bonuses raise the first four. */
export abstract class BattleAtts implements ArmyAtts {
    readonly hp = new snum();
    readonly attack = new snum();
    readonly defend_phy = new snum();
    readonly defend_mag = new snum();
    readonly miss = new snum();
    readonly bei_phy = new snum();
    readonly bei_mag = new snum();
    readonly crit_phy = new snum();
    readonly crit_mag = new snum();
    readonly reduce_phy = new snum();
    readonly reduce_mag = new snum();
    readonly speed = new snum();
    readonly rof = new snum();

    readonly per_hp = new snum();
    readonly per_atk = new snum();
    readonly per_phy = new snum();
    readonly per_mag = new snum();

    /** Starts from the values of a row, which has them in this order. */
    protected setBases(baseOf: (index: number) => number): void {
        const { hp, attack, defend_phy, defend_mag, miss, bei_phy, bei_mag } = this;
        const { crit_phy, crit_mag, reduce_phy, reduce_mag, speed, rof } = this;
        // The position here is the index passed to baseOf, from 0 for hp to 12 for rof, so moving
        // a cell would give it another cell's value.
        [hp, attack, defend_phy, defend_mag, miss, bei_phy, bei_mag, crit_phy, crit_mag, reduce_phy, reduce_mag, speed, rof].forEach(
            (cell, i) => {
                cell.setv(baseOf(i));
            },
        );
    }

    protected clearPercents(): void {
        for (const cell of [this.per_hp, this.per_atk, this.per_phy, this.per_mag]) cell.setv(0);
    }

    /**
     * Call this once per recomputation, since it changes the cells in place: 200 hp with 10
     * percent becomes 220, and a second call would make it 242.
     */
    protected addPercents(): void {
        addPercent(this.hp, this.per_hp);
        addPercent(this.attack, this.per_atk);
        addPercent(this.defend_phy, this.per_phy);
        addPercent(this.defend_mag, this.per_mag);
    }
}
