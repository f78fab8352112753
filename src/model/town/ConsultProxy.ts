import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { once, single } from "../../engine/single";
import { readClaims, writeClaims } from "../ClaimVO";
import { GoodProxy } from "../good/GoodProxy";
import { RewardUtils } from "../good/RewardUtils";
import { RewardVO } from "../good/RewardVO";
import type { Holder } from "../Holder";
import { HeroProxy } from "../hero/HeroProxy";
import { ConsultVO } from "./ConsultVO";

/** The book of heroes. */
export class ConsultProxy implements Holder {
    static get instance(): ConsultProxy {
        return single(ConsultProxy);
    }

    readonly list: ConsultVO[];
    /** By main attribute, the rarest first. */
    readonly splitList: ConsultVO[][];
    /** How many were consulted, by main attribute. */
    numList = [0, 0, 0];

    /** Create it only after the tables are loaded. */
    constructor() {
        once(ConsultProxy);
        this.list = HeroProxy.instance.configs.map(row => new ConsultVO(row));
        this.splitList = [0, 1, 2, 3].map(main =>
            this.list.filter(hero => hero.roleInfo.mainAtt === main).sort((a, b) => b.sortIndex - a.sortIndex),
        );
    }

    startNew(): void {
        this.loadData = null;
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.list, section);
        this.numList = [0, 1, 2].map(main => this.splitList[main].filter(hero => hero.hasGet).length);
    }

    get saveData(): string {
        return writeClaims(this.list);
    }

    /** Records heroes in the book for their tokens, and grants the premium currency for it. */
    record(heroes: readonly ConsultVO[]): void {
        let premium = 0;
        for (const { baseInfo, roleInfo, status } of heroes) {
            GoodProxy.instance.useItem(baseInfo.token.id, DefineData.CONSULT_NEED_TOKEN[baseInfo.rare].v, false);
            status.setv(1);
            this.numList[roleInfo.mainAtt]++;
            premium += DefineData.CONSULT_REWARD[baseInfo.rare].v;
        }
        RewardUtils.addMulti([new RewardVO(Good.INGOT, premium)], true);
    }

    getVO(heroID: number): ConsultVO | null {
        return this.list.find(hero => hero.baseInfo.id === heroID) ?? null;
    }

    get isAllFinish(): boolean {
        return this.list.every(hero => hero.hasGet);
    }

    /** Whether a common hero can be consulted. */
    get canGet(): boolean {
        return this.list.some(hero => hero.baseInfo.rare < 2 && !hero.hasGet && hero.isComplete);
    }
}
