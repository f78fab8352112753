/*
 * Owns the lord's birds and the wild bird, and saves both as a pair. The rows must be in configs
 * before loadData runs, since a record whose row is not found is dropped. The wild bird is made on
 * demand: enemyVO creates one when there is none and then returns the same one until resetEnemy, a
 * load or a new game replaces or clears it.
 */
import { Bird } from "../../config/ids/Bird";
import { Counter } from "../../config/ids/Counter";
import { Feature } from "../../config/ids/Feature";
import { Favour, Npc } from "../../config/ids/Npc";
import type { BirdInforVO } from "../../config/pet/BirdInforVO";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { byStrength } from "../byStrength";
import type { Holder } from "../Holder";
import { FeelProxy } from "../lord/FeelProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { readRecords } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { BirdEnemyData, type BirdEnemyRecord } from "./BirdEnemyData";
import { BirdUtils } from "./BirdUtils";
import { BirdVO } from "./BirdVO";

/** The lord's birds, and the wild one that waits for them. */
export class BirdProxy implements Holder {
    static get instance(): BirdProxy {
        return single(BirdProxy);
    }

    configs: BirdInforVO[] = [];
    list: BirdVO[] = [];
    private readonly baseNum = new snum(10);
    private enemy: BirdEnemyData | null = null;

    constructor() {
        once(BirdProxy);
    }

    startNew(): void {
        this.list = [];
        this.enemy = null;
    }

    set loadData(section: [BirdEnemyRecord | null, string] | null | undefined) {
        this.startNew();
        if (!section) return;
        const [enemy, birds] = section;
        // The first entry of the record is the row id. Without a matching row the enemy stays
        // null, and enemyVO makes a new one when asked.
        const wild = enemy && this.getInfo(Number(enemy[0]));
        if (wild) {
            this.enemy = new BirdEnemyData(wild);
            this.enemy.loadData = enemy;
        }
        for (const record of readRecords(birds)) {
            const row = this.getInfo(record[0]);
            if (!row) continue;
            const bird = new BirdVO(row);
            bird.loadData = record;
            this.list.push(bird);
        }
    }

    get saveData(): [BirdEnemyRecord | null, string] | null {
        // Nothing is saved while the feature is closed; loadData takes the null as an empty start.
        if (!UnlockProxy.instance.isOpen(Feature.BIRDS)) return null;
        return [this.enemy?.saveData ?? null, this.list.map(bird => bird.saveData).join("|")];
    }

    /** Heals all birds daily. */
    dailyRefresh(): void {
        for (const bird of this.list) bird.curHP.setv(bird.hp.v);
    }

    /** Every second win brings a stronger enemy. */
    resetEnemy(): void {
        // With 0 or 1 wins this gives level 1, with 2 or 3 level 2, with 4 level 3. The next line
        // caps it at the number of levels in the first bird's needArr.
        const level = Math.ceil(0.5 * (MarkProxy.instance.getValue(Counter.BIRD_FIGHTS_WON) + 1));
        this.enemy = BirdUtils.createEnemy(Math.min(level, row("bird", Bird.FIRST).needArr.length));
    }

    get enemyVO(): BirdEnemyData {
        if (!this.enemy) this.resetEnemy();
        return this.enemy!;
    }

    get maxNum(): number {
        return this.baseNum.v + FeelProxy.instance.getUnlockNum(Npc.BIRDS, Favour.BIRD_PLACES);
    }

    /** The list itself, the strongest first. */
    get sortList(): BirdVO[] {
        // The sort works in place, so reading this also changes the order of list, and with it the
        // order in which the birds are saved.
        return this.list.sort(byStrength);
    }

    getInfo(id: number): BirdInforVO | null {
        return this.configs.find(row => row.id === id) ?? null;
    }
}
