import { Lang } from "../../config/Lang";
import type { BirdInforVO } from "../../config/pet/BirdInforVO";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BirdUtils } from "./BirdUtils";

/** A saved wild bird: [row, quality, hit points, attack, defence, dodge, crit, crit multiplier, interval, hidden flags, hit points left]. */
export type BirdEnemyRecord = (number | string)[];

/** The wild bird that waits in the bird house. */
export class BirdEnemyData {
    readonly quality = new snum();
    readonly hp = new snum();
    readonly attack = new snum();
    readonly defense = new snum();
    readonly miss = new snum();
    readonly crit = new snum();
    readonly bei = new snum();
    readonly rof = new snum();
    readonly curHP = new snum();
    /** For each attribute 1 when the player cannot see it. */
    hide = [0, 0, 0, 0, 0, 0, 0];

    constructor(readonly baseInfo: BirdInforVO) {}

    get saveData(): BirdEnemyRecord {
        return [this.baseInfo.id, ...ArrayUtils.snumToNumArr(this.progress), this.hide.join("&"), this.curHP.v];
    }

    set loadData(record: BirdEnemyRecord) {
        this.progress.forEach((cell, i) => {
            cell.setv(Number(record[i + 1]));
        });
        this.hide = ArrayUtils.stringToNumArr(String(record[9]));
        if (record[10]) this.curHP.setv(Number(record[10]));
    }

    formatAtt(index: number, value: number): string {
        return this.hide[index] === 1 ? `${Lang.BIRD_ATT_NAME[index]}：？？？` : BirdUtils.formatAtt(index, value);
    }

    get paperStr(): string {
        const { curHP, attack, defense, miss, crit, bei, rof } = this;
        const lines = [curHP, attack, defense, miss, crit, bei, rof].map((cell, i) => this.formatAtt(i, cell.v));
        return [`【${this.baseInfo.name}】`, ...lines].join("\n");
    }

    private get progress(): snum[] {
        return [this.quality, this.hp, this.attack, this.defense, this.miss, this.crit, this.bei, this.rof];
    }
}
