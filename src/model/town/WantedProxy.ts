/*
 * Fills the wanted board by weighted draws and carries its tasks from day to day. Each task wraps
 * a config row and moves from waiting to accepted to claimed. Minutes advance the timed tasks,
 * while tasks that collect goods get them from checkMission and checkDJT. At the daily refresh,
 * unclaimed timed tasks are paid before the whole board is replaced.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import { Feature } from "../../config/ids/Feature";
import { Good } from "../../config/ids/Good";
import { Privilege } from "../../config/ids/Privilege";
import { TaskGoal } from "../../config/ids/Progress";
import type { WantedInforVO } from "../../config/progress/WantedInforVO";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { once, single } from "../../engine/single";
import { GoodUtils } from "../good/GoodUtils";
import { RewardUtils } from "../good/RewardUtils";
import type { RewardVO } from "../good/RewardVO";
import type { TimedHolder } from "../Holder";
import { ModelText } from "../ModelText";
import { VipProxy } from "../pay/VipProxy";
import { TaskProxy } from "../task/TaskProxy";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { takeWeighted } from "./takeWeighted";
import { tellHome } from "./tellHome";
import { type WantedRecord, WantedVO } from "./WantedVO";

const BOARD = 4;
const MISSION_GOODS = 2;
const DUNGEON_GOODS = 3;

/** The wanted board. */
export class WantedProxy implements TimedHolder {
    static get instance(): WantedProxy {
        return single(WantedProxy);
    }

    readonly pace = "minutes";
    list: WantedVO[] = [];

    constructor() {
        once(WantedProxy);
    }

    startNew(): void {
        // Fills only the basic places; those from the VIP level come with refreshList.
        this.list = this.randomList(BOARD).map(row => new WantedVO(row));
    }

    set loadData(section: WantedRecord[] | null | undefined) {
        if (!section) {
            this.startNew();
            return;
        }
        // An empty saved board stays empty, since only a missing section draws a new one.
        this.list = [];
        for (const record of section) {
            const row = ConfigGame.instance.getInfo(record[0], "wanted");
            // A task whose row no longer exists is dropped, which leaves the board shorter until
            // it is filled again.
            if (!row) continue;
            const task = new WantedVO(row);
            task.loadData = record;
            this.list.push(task);
        }
    }

    get saveData(): WantedRecord[] | null {
        return UnlockProxy.instance.isOpen(Feature.WANTED) ? this.list.map(task => task.saveData) : null;
    }

    /** Vassals who were sent off yesterday are home by now and are paid, though nobody took their reward. */
    dailyRefresh(): void {
        for (const { baseInfo, status } of this.list) {
            // Collecting tasks, tasks never accepted and those already claimed get nothing here,
            // so no reward is paid twice.
            if (!baseInfo.needTime || status.v !== 1) continue;
            TaskProxy.instance.setFinish(TaskGoal.WANTED);
            RewardUtils.addMulti(baseInfo.rewardArr, false);
            tellHome(ModelText.WANTED_PAID);
        }
        // Must be emptied before refreshList, which fills only free places and leaves out rows
        // that are still shown.
        this.list = [];
        this.refreshList();
    }

    countOffline(minutes = 1): void {
        // Long absences are fine, because addProcess stops at the row's total.
        for (const task of this.list) if (task.baseInfo.needTime && task.status.v > 0) task.addProcess(minutes);
    }

    /** Fills the board. */
    refreshList(): void {
        // With 2 places from VIP and 3 tasks shown, 2 + 4 - 3 = 3 are added; a negative number
        // adds none.
        const room = VipProxy.instance.getParam(Privilege.WANTED_TASKS) + BOARD - this.list.length;
        this.list.push(...this.randomList(room, this.list).map(row => new WantedVO(row)));
    }

    /** Replaces the tasks not accepted yet, for a price; false when the player cannot pay. */
    redraw(): boolean {
        // Comes first so that a player who cannot pay keeps his board as it is.
        if (!GoodUtils.checkUse(Good.INGOT, DefineData.WANTED_REFRESH_COST.v)) return false;
        // All shown rows are excluded, so a replaced task cannot come straight back.
        const rows = this.randomList(this.list.filter(task => task.isWaiting).length, this.list);
        // Writing to the same index keeps accepted tasks in their places. If too few rows were
        // drawn, the remaining waiting tasks stay.
        this.list.forEach((task, i) => {
            if (task.isWaiting && rows.length) this.list[i] = new WantedVO(ArrayUtils.randomOne(rows, true));
        });
        return true;
    }

    randomList(count: number, shown: readonly WantedVO[] = []): WantedInforVO[] {
        // Compares row objects and not ids, so every task must hold the very object from
        // `dict.wanted`.
        const pool = ConfigGame.instance.dict.wanted.filter(row => !shown.some(task => task.baseInfo === row));
        // Each draw shrinks the pool, so no row comes twice, and the result may be shorter than
        // `count` when the pool runs out.
        return Array.from({ length: Math.max(0, count) }, () => this.randomOne(pool)).filter(row => row !== null);
    }

    /** Draws a row by weight and removes it from the pool; rows without a weight are never drawn. */
    randomOne(pool: WantedInforVO[]): WantedInforVO | null {
        // Summed again for each draw because the pool has shrunk: weights 3 and 1 give a roll from
        // 1 to 4, and once the first is gone only 1 is left.
        const total = pool.reduce((sum, row) => sum + row.weight, 0);
        return takeWeighted(pool, MathUtils.randomIntWithMax(1, total), row => row.weight);
    }

    /** The goods that a mission drops for accepted tasks. */
    checkMission(missionID: number): RewardVO[] {
        // A task that needs 10 with 7 owned drops 1 to 3; one that has enough drops nothing.
        return this.accepted(MISSION_GOODS)
            .filter(task => task.baseInfo.missionID === missionID)
            .flatMap(task => task.dropGoods());
    }

    /** The goods that the heroes' challenge drops for accepted tasks. */
    checkDJT(least = 1): RewardVO[] {
        return this.accepted(DUNGEON_GOODS).flatMap(task => task.dropGoods(least));
    }

    hasHero(heroID: number): boolean {
        // The team is emptied on claiming, so a hero counts as away until then, even if his time
        // is up.
        return this.list.some(task => task.teamArr.includes(heroID));
    }

    private accepted(funcType: number): WantedVO[] {
        return this.list.filter(task => task.status.v === 1 && task.baseInfo.funcType === funcType);
    }
}
