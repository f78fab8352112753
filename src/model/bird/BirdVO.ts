/*
 * Holds a bird's stored progress and the fighting values derived from it. Loading writes the
 * stored cells and then calls updateAtt; code that changes the level or a base value must call it
 * too, or health, attack, defence and rating stay outdated.
 */
import { Lang } from "../../config/Lang";
import type { BirdInforVO } from "../../config/pet/BirdInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { RewardVO } from "../good/RewardVO";
import { BirdUtils } from "./BirdUtils";

/** A fighting bird of a lord. */
export class BirdVO {
    readonly quality = new snum();
    readonly grow = new snum();
    readonly level = new snum(1);
    readonly baseHP = new snum();
    readonly baseATK = new snum();
    readonly baseDEF = new snum();
    /** Dodge and crit in percent, crit multiplier, seconds between attacks. */
    readonly miss = new snum();
    readonly crit = new snum();
    readonly bei = new snum();
    readonly rof = new snum();
    readonly curHP = new snum();

    /**
     * These four are derived by updateAtt and left out of the saved text.
     */
    readonly hp = new snum();
    readonly attack = new snum();
    readonly defense = new snum();
    readonly br = new snum();

    constructor(readonly baseInfo: BirdInforVO) {}

    /** Recomputes attributes and rating; wounds stay. */
    updateAtt(): void {
        // With a growth of 5 at level 3 the factor is 1.5, so a base health of 101 gives 151 after
        // rounding down.
        const growth = 0.1 * this.grow.v * this.level.v;
        this.hp.setv(Math.floor(this.baseHP.v * growth));
        this.attack.setv(this.baseATK.v * growth);
        this.defense.setv(this.baseDEF.v * growth);
        const fight = 0.5 * this.hp.v + 5 * this.attack.v + 3 * this.defense.v;
        // Comes last because it uses the values just set. Health 100, attack 10, defence 10, dodge
        // 5, crit 5, multiplier 1.5 and interval 2 give 130 + 1000 + 600 + 1000 = 2730.
        this.br.setv(Math.ceil(fight + 100 * (this.miss.v + this.crit.v) + 400 * this.bei.v + 2000 / this.rof.v));
    }

    get hpPer(): number {
        return this.curHP.v / this.hp.v;
    }

    get isMaxLevel(): boolean {
        return this.level.v >= this.baseInfo.maxLevel;
    }

    /** How much bird food the next level takes. */
    get levelNeed(): number {
        // Level 1 reads entry 0. raiseBird checks isMaxLevel before it asks for this.
        return this.baseInfo.needArr[this.level.v - 1].v;
    }

    /** The rewards for cooking the bird. */
    countCook(): RewardVO[] {
        return this.baseInfo.getDropInfo(this.quality.v).countReward();
    }

    get paperStr(): string {
        const { curHP, attack, defense, miss, crit, bei, rof } = this;
        // Index 0 is the health line written separately below, hence the shift by one.
        const rest = [attack, defense, miss, crit, bei, rof].map((cell, i) => BirdUtils.formatAtt(i + 1, cell.v));
        return [`【Lv${this.level.v}${this.baseInfo.name}】`, `${Lang.BIRD_ATT_NAME[0]}：${curHP.v}`, ...rest].join("\n");
    }

    /** The order is fixed, as the bird arena sends the same text to the server. */
    get saveData(): string {
        return [this.baseInfo.id, ...ArrayUtils.snumToNumArr(this.progress)].join("&");
    }

    /**
     * Skips the leading id, as the table row is already set by the constructor; the other values
     * follow the order of progress.
     */
    set loadData([, ...values]: number[]) {
        this.progress.forEach((cell, i) => {
            cell.setv(values[i]);
        });
        this.updateAtt();
    }

    /**
     * Both saving and loading go by position in this list, so a reordering would put saved values
     * into the wrong cells.
     */
    private get progress(): snum[] {
        const { quality, grow, level, baseHP, baseATK, baseDEF, miss, crit, bei, rof, curHP } = this;
        return [quality, grow, level, baseHP, baseATK, baseDEF, miss, crit, bei, rof, curHP];
    }
}
