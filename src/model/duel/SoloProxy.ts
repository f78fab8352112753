import type { SoloInforVO } from "../../config/arena/SoloInforVO";
import { DefineData } from "../../config/DefineData";
import { TEAM } from "../../config/hero/team";
import { Activity } from "../../config/ids/Activity";
import { Board } from "../../config/ids/Board";
import { Counter } from "../../config/ids/Counter";
import { row } from "../../config/row";
import { SceneID } from "../../core/scene/SceneID";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { ASeason } from "./ASeason";
import { countSearch } from "./countSearch";

/** The lord's season on the solo ladder; the activities keep it in their section. */
export class SoloProxy extends ASeason<SoloInforVO> {
    static get instance(): SoloProxy {
        return single(SoloProxy);
    }

    /** The season's score, which decides the segment. */
    readonly segScore = new snum();
    /** The ladder is closed from this hour on. */
    private readonly lockHour = new snum(20);

    constructor() {
        super();
        once(SoloProxy);
    }

    get storeLabel(): string {
        return row("activity_time", Activity.SOLO_SEASON).label;
    }

    /** Enters from home with a new entry on the board, or comes back from a battle, also if its score could not be sent. */
    async gotoScene(submit: boolean): Promise<void> {
        this.checkMyTeam();
        if ((submit || !this.rankNum.v) && !(await this.submitScore()) && submit) return;
        Notice.scene(SceneID.SOLO, null, !submit);
    }

    /** False without an accepted reply; then there is no rank, and the score is sent again on the next way into the lobby. */
    submitScore(): Promise<boolean> {
        this.rankNum.setv(0);
        const extra = [StoreProxy.instance.store.nickname, this.winRate, this.segID, LordProxy.instance.soloTeam];
        return this.submit(Board.SOLO, MarkProxy.instance.getValue(Counter.SOLO_SCORE), true, 20, extra);
    }

    get segID(): number {
        return this.segInfo?.id ?? 0;
    }

    get segName(): string {
        return this.segInfo?.name ?? "---";
    }

    protected get freeSearches(): number {
        return DefineData.SOLO_SEARCH_NUM.v;
    }

    get searchPrice(): number {
        return DefineData.SOLO_BUY_NEED.v;
    }

    /** Counts a fight and its search; `price`: what the search costs, 0 for a free one. */
    countFight(price: number): void {
        countSearch(this, price);
        this.battleNum.add(1);
    }

    get isLockTime(): boolean {
        return TimeProxy.instance.cur.hour >= this.lockHour.v;
    }

    /** Fills a short team with the strongest. */
    checkMyTeam(): void {
        const { vo, soloTeam } = LordProxy.instance;
        if (soloTeam.length >= Math.min(TEAM, vo.hero.list.length)) return;
        LordProxy.instance.soloTeam = vo.hero.strongest(TEAM).map(hero => hero.roleInfo.id);
    }

    private get segInfo(): SoloInforVO | null {
        return this.reached(this.segScore.v);
    }

    protected get progress(): snum[] {
        return [this.segScore, this.searchNum, this.battleNum, this.winNum, this.getseg];
    }
}
