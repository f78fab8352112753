import type { BirdPkInforVO } from "../../config/arena/BirdPkInforVO";
import { DefineData } from "../../config/DefineData";
import { Board } from "../../config/ids/Board";
import { Lang } from "../../config/Lang";
import { SceneID } from "../../core/scene/SceneID";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Bird_Get_Ban_Req } from "../../net/req/rank/Bird_Get_Ban_Req";
import { StoreProxy } from "../../net/store/StoreProxy";
import { ASeason } from "../duel/ASeason";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { BirdProxy } from "./BirdProxy";
import type { BirdVO } from "./BirdVO";

/** The lord's season in the bird arena; a month is a season. */
export class BirdPkProxy extends ASeason<BirdPkInforVO> {
    static get instance(): BirdPkProxy {
        return single(BirdPkProxy);
    }

    readonly score = new snum();
    /** The highest segment reached, 0 for none. */
    readonly segment = new snum();
    /** 1 once today's reward for the rank was taken. */
    readonly getrank = new snum();
    /** The kinds that may not fight today; null until the server was asked. */
    banList: snum[] | null = null;
    private chosen: BirdVO | null = null;

    constructor() {
        super();
        once(BirdPkProxy);
    }

    override startNew(): void {
        super.startNew();
        this.score.setv(DefineData.BIRD_PK_SCORE[1].v);
        this.banList = null;
        this.chosen = null;
    }

    override set loadData(section: string | null | undefined) {
        super.loadData = section;
        if (this.score.v <= 0) this.score.setv(1);
    }

    override dailyRefresh(): void {
        super.dailyRefresh();
        this.banList = null;
        this.getrank.setv(0);
        if (!TimeProxy.instance.isNextMonth) return;
        this.score.setv(DefineData.BIRD_PK_SCORE[1].v);
        for (const cell of [this.segment, this.battleNum, this.winNum]) cell.setv(0);
    }

    /** The selected bird; null if the player no longer has it. */
    get battleBird(): BirdVO | null {
        return this.chosen && BirdProxy.instance.list.includes(this.chosen) ? this.chosen : null;
    }

    set battleBird(bird: BirdVO | null) {
        this.chosen = bird;
    }

    async gotoScene(): Promise<void> {
        if (!BirdProxy.instance.list.length) {
            this.battleBird = null;
            Notice.popText(Lang.load(ModelText.NO_BIRD));
            return;
        }
        if (await this.enter()) Notice.scene(SceneID.BIRD_PK);
    }

    /** False when the server did not answer. */
    async enter(): Promise<boolean> {
        return (this.banList !== null || (await this.reqBanList())) && this.submitScore();
    }

    /** False without an accepted reply. */
    submitScore(): Promise<boolean> {
        const bird = this.battleBird ?? BirdProxy.instance.sortList[0];
        const extra = bird ? [StoreProxy.instance.store.nickname, this.winRate, this.segment.v, bird.saveData] : null;
        return this.submit(Board.BIRD, bird ? this.score.v : 0, true, 50, extra);
    }

    /** False when the server did not answer. */
    async reqBanList(): Promise<boolean> {
        const answer = await ask(new Bird_Get_Ban_Req());
        if (answer) this.banList = answer[0] ? ArrayUtils.stringToSnumArr(answer[0]) : [];
        return answer !== null;
    }

    /** Chooses the strongest bird that may fight when none is chosen. */
    checkBattleBird(): void {
        this.battleBird ??= BirdProxy.instance.sortList.find(bird => !this.isBanBird(bird.baseInfo.id)) ?? null;
    }

    /** The segment that the score reaches. */
    countScoreSeg(): number {
        return this.reached(this.score.v)?.id ?? 0;
    }

    protected get freeSearches(): number {
        return DefineData.BIRD_PK_SEARCH_NUM.v;
    }

    get searchPrice(): number {
        return DefineData.BIRD_PK_SEARCH_BUY.v;
    }

    get isAllBan(): boolean {
        return BirdProxy.instance.list.every(bird => this.isBanBird(bird.baseInfo.id));
    }

    isBanBird(id: number): boolean {
        return this.banList?.some(banned => banned.v === id) ?? false;
    }

    protected get progress(): snum[] {
        return [this.score, this.segment, this.searchNum, this.battleNum, this.winNum, this.getrank, this.getseg];
    }
}
