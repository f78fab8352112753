import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import type { HeroGameVO } from "../hero/HeroGameVO";

/** Players up to this floor count as newcomers, who are shown the next step. */
const FIRST_STEPS = 7;

type HellSection = [cur: number, team: number[], news?: number];

/** The player's progress in the tower of hell, which unlocks the features of the game. */
export class HellProxy implements Holder {
    static get instance(): HellProxy {
        return single(HellProxy);
    }

    configs: HellInforVO[] = [];
    /** The stage to fight next. */
    readonly cur = new snum(1);
    /** The floor just passed, until the player has seen the feature it unlocked; else 0. */
    readonly news = new snum();
    /** Role ids of the chosen heroes. */
    teamList: number[] = [];

    constructor() {
        once(HellProxy);
    }

    startNew(): void {
        this.cur.setv(1);
        this.news.setv(0);
        this.teamList = [];
    }

    set loadData(section: HellSection | null | undefined) {
        this.startNew();
        if (!section) return;
        this.cur.setv(section[0]);
        this.teamList = [...section[1]];
        this.news.setv(section[2] ?? 0);
    }

    get saveData(): HellSection {
        return this.news.v ? [this.cur.v, this.teamList, this.news.v] : [this.cur.v, this.teamList];
    }

    setTeam(heroes: readonly HeroGameVO[]): void {
        this.teamList = heroes.map(({ roleInfo }) => roleInfo.id);
        SaveMark.instance.willSave = true;
    }

    get isNewcomer(): boolean {
        return this.cur.v <= FIRST_STEPS;
    }

    /** Whether the stage was passed. */
    isFinish(stage: number): boolean {
        return this.cur.v > stage;
    }

    get curInfo(): HellInforVO | null {
        return this.getInfo(this.cur.v);
    }

    getInfo(stage: number): HellInforVO | null {
        return this.configs.find(row => row.id === stage) ?? null;
    }
}
