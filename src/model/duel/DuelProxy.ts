import { DefineData } from "../../config/DefineData";
import { TEAM } from "../../config/hero/team";
import { Board } from "../../config/ids/Board";
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SceneID } from "../../core/scene/SceneID";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { once, single } from "../../engine/single";
import { ask } from "../../net/ask";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { Duel_Enter_Req } from "../../net/req/rank/Duel_Enter_Req";
import { Duel_Get_Rival_Req } from "../../net/req/rank/Duel_Get_Rival_Req";
import type { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import { GoodUtils } from "../good/GoodUtils";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { MarkProxy } from "../mark/MarkProxy";
import { Notice } from "../notify";
import { submitRank } from "../submitRank";
import { DuelRivalVO } from "./DuelRivalVO";

const RIVALS = 5;
/** Fights that are bought together. */
const BOUGHT = 5;
/** Seconds after which the lobby asks again for rivals when the answer was lost. */
const RETRY = 20;

/** [uid, level, nickname, skin, score, status, stance, main team, second team] */
type RivalRecord = [number, number, string, number, number, number, string, string, string];

/** The lord's rivals in the duel. */
export class DuelProxy implements Holder {
    static get instance(): DuelProxy {
        return single(DuelProxy);
    }

    list: DuelRivalVO[] = [];
    rankNum = 0;
    rankList: RankData[] = [];
    /** The duel is closed from `closeHour` to `openHour`. */
    private readonly closeHour = new snum(21);
    private readonly openHour = new snum(12);
    /** The duel was closed when the rivals were last asked for. */
    private wasLockTime = false;

    constructor() {
        once(DuelProxy);
    }

    startNew(): void {
        this.list = [];
    }

    set loadData(section: RivalRecord[] | null | undefined) {
        this.startNew();
        for (const [uid, level, nickname, skinID, value, status, stance, main, second] of section ?? []) {
            const rival = new DuelRivalVO();
            Object.assign(rival, { uid, level, nickname, skinID, stance: ArrayUtils.stringToNumArr(stance) });
            rival.value.setv(value);
            rival.status.setv(status);
            rival.loadTeam(main, rival.teamMain);
            rival.loadTeam(second, rival.teamFu);
            this.list.push(rival);
        }
    }

    get saveData(): RivalRecord[] | null {
        if (this.isLockTime) return null;
        return this.list.map(rival => [
            rival.uid,
            rival.level,
            rival.nickname,
            rival.skinID,
            rival.value.v,
            rival.status.v,
            rival.stance.join("&"),
            rival.saveTeam(rival.teamMain),
            rival.saveTeam(rival.teamFu),
        ]);
    }

    /** Clears the rivals, whose scores are out of date. */
    dailyRefresh(): void {
        this.list = [];
        this.rankList = [];
        this.rankNum = 0;
    }

    /** Enters from home with a new entry on the board, or comes back from a battle. */
    async gotoScene(submit: boolean): Promise<void> {
        if (await this.enter(submit)) Notice.scene(SceneID.DUEL);
    }

    /** False when the server did not answer. The way back from a battle is open even if its score could not be sent. */
    async enter(submit: boolean): Promise<boolean> {
        this.checkMyTeam();
        const sent = (!submit && this.rankNum > 0) || (await this.submitScore());
        return (sent || !submit) && this.checkRival();
    }

    /** False without an accepted reply; then there is no rank, and the score is sent again on the next way into the lobby. */
    async submitScore(): Promise<boolean> {
        this.rankNum = 0;
        const { vo, duelStance, duelMain, duelFu } = LordProxy.instance;
        const { nickname, curPay } = StoreProxy.instance.store;
        const extra = [
            nickname,
            vo.hero.sortList[0]?.skinID,
            duelStance.join("&"),
            this.collectTeam(duelMain),
            this.collectTeam(duelFu),
            TxtUtils.convertTimeDHMS(TimeProxy.instance.playTime * 60),
            curPay.v,
            vo.level.v,
        ];
        const score = MarkProxy.instance.getValue(Counter.DUEL_SCORE);
        const ranking = await submitRank(Board.DUEL, score, true, 10, extra, new Duel_Enter_Req());
        if (!ranking) return false;
        ({ rankNum: this.rankNum, rankList: this.rankList } = ranking);
        return true;
    }

    /** The team as text for the leaderboard, where rivals read it. */
    collectTeam(ids: readonly number[]): string {
        return LordProxy.instance.vo.hero
            .pick(ids)
            .map(hero => `${hero.roleInfo.id}&${hero.star.v}&${hero.br.v}&${hero.skinID}`)
            .join("|");
    }

    /** Requests rivals if there are too few and the duel is open; false without an accepted reply. */
    async checkRival(): Promise<boolean> {
        this.wasLockTime = this.isLockTime;
        if (this.isLockTime) this.list = [];
        else if (this.list.length < RIVALS && !(await ask(new Duel_Get_Rival_Req()))) {
            const { cur, baseInfo } = TimeProxy.instance.row(Countdown.DUEL_RIVALS);
            cur.setv(baseInfo.maxTime - RETRY);
            return false;
        }
        return true;
    }

    /** The duel has opened or closed since the rivals were last asked for. */
    get isOutdated(): boolean {
        return this.isLockTime !== this.wasLockTime;
    }

    /** Replaces a rival whose team cannot fight. */
    replace(rival: DuelRivalVO): void {
        this.list = this.list.filter(one => one !== rival);
        EventManager.dispatchEvent(EventName.REFRESH_TIME, Countdown.DUEL_RIVALS);
    }

    get isLockTime(): boolean {
        const { hour } = TimeProxy.instance.cur;
        return hour >= this.closeHour.v || hour < this.openHour.v;
    }

    get canBattle(): boolean {
        return this.list.some(rival => !rival.isFinish);
    }

    get curBR(): number {
        return LordProxy.instance.vo.hero.pick(this.concatTeam).reduce((sum, hero) => sum + hero.br.v, 0);
    }

    get concatTeam(): number[] {
        return [...LordProxy.instance.duelMain, ...LordProxy.instance.duelFu];
    }

    /** A place is empty that another hero of the lord could take. */
    get isShort(): boolean {
        return this.concatTeam.length < Math.min(2 * TEAM, LordProxy.instance.vo.hero.list.length);
    }

    /** Fills short teams with the strongest. */
    checkMyTeam(): void {
        if (!this.isShort) return;
        const ids = LordProxy.instance.vo.hero.strongest(2 * TEAM).map(one => one.roleInfo.id);
        LordProxy.instance.duelMain = ids.slice(0, TEAM);
        LordProxy.instance.duelFu = ids.slice(TEAM);
    }

    /** What five more fights cost today. */
    get entryPrice(): number {
        return ArrayUtils.loadValue(MarkProxy.instance.getValue(Counter.DUEL_PURCHASES), DefineData.DUEL_BUY_NEED).v;
    }

    buyEntries(): boolean {
        if (!GoodUtils.checkUse(Good.INGOT, this.entryPrice)) return false;
        MarkProxy.instance.row(Counter.DUEL_ENTRIES).cur.reduce(BOUGHT);
        MarkProxy.instance.addValue(Counter.DUEL_PURCHASES);
        return true;
    }

    /** Pays for new rivals and clears the current ones; `checkRival` requests others. */
    buyRivals(): boolean {
        if (!GoodUtils.checkUse(Good.INGOT, DefineData.DUEL_RESET_RIVAL_NEED.v)) return false;
        this.list = [];
        return true;
    }
}
