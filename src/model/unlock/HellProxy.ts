import type { HellInforVO } from "../../config/campaign/HellInforVO";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import type { HeroGameVO } from "../hero/HeroGameVO";

/** The last floor before which a newcomer is led by the hand. */
const FIRST_STEPS = 7;

/** The lord's place on the hell ladder, which opens the features of the game. */
export class HellProxy implements Holder {
    static get instance(): HellProxy {
        return single(HellProxy);
    }

    configs: HellInforVO[] = [];
    /** The stage to fight next. */
    readonly cur = new snum(1);
    /** Role ids of the chosen heroes. */
    teamList: number[] = [];

    constructor() {
        once(HellProxy);
    }

    startNew(): void {
        this.cur.setv(1);
        this.teamList = [];
    }

    set loadData(section: [number, number[]] | null | undefined) {
        this.startNew();
        if (!section) return;
        this.cur.setv(section[0]);
        this.teamList = [...section[1]];
    }

    get saveData(): [number, number[]] {
        return [this.cur.v, this.teamList];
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
