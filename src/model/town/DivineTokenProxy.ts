/*
 * Holds every hero of the divination table for the whole session and marks those on the current
 * board by a status of 1, so a new board only changes statuses. A refresh either draws six heroes
 * by weight or, once the counter is full, places one from the guaranteed list and draws five
 * others. Each hero's chance of success lives beside his status and survives a refresh. The table
 * must be set before a save is loaded.
 */
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Feature } from "../../config/ids/Feature";
import { Favour, Npc } from "../../config/ids/Npc";
import type { Divine_Token_Infor_VO } from "../../config/town/Divine_Token_Infor_VO";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SaveMark } from "../../core/scene/SaveMark";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { once, single } from "../../engine/single";
import { saveAside } from "../../net/store/saveWhenLeft";
import type { Holder } from "../Holder";
import { FeelProxy } from "../lord/FeelProxy";
import { ModelText } from "../ModelText";
import { MarkProxy } from "../mark/MarkProxy";
import type { MarkVO } from "../mark/MarkVO";
import { readRecords } from "../records";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { DivineTokenVO } from "./DivineTokenVO";
import { takeWeighted } from "./takeWeighted";
import { tellHome } from "./tellHome";

/**
 * Heroes drawn for a board; curList may show fewer.
 */
const BOARD = 6;
/**
 * The value a REFRESH_TIME event must carry for checkSave to act on it.
 */
const COUNTDOWN = 2;

/** The board of heroes whose tokens can be gained by divination. */
export class DivineTokenProxy implements Holder {
    static get instance(): DivineTokenProxy {
        return single(DivineTokenProxy);
    }

    private _list: DivineTokenVO[] = [];

    constructor() {
        once(DivineTokenProxy);
    }

    set configs(rows: Divine_Token_Infor_VO[]) {
        this._list = rows.map(row => new DivineTokenVO(row));
    }

    /** Counter of boards since one had a hero of the guaranteed list. */
    get markVO(): MarkVO {
        return MarkProxy.instance.row(Counter.DIVINE_REFRESHES);
    }

    startNew(): void {
        // Restores the starting chances, which a plain refresh leaves alone.
        for (const token of this._list) token.reset();
        this.countReset();
    }

    set loadData(section: string | null | undefined) {
        // Gives a full board and starting chances in case the save has no records.
        this.startNew();
        for (const [id, rate, status] of readRecords(section)) {
            const token = this.getVO(id);
            if (!token) continue;
            // A saved chance of 0 is ignored, so the one set by the reset stays.
            if (rate > 0) token.rate.setv(rate);
            token.status.setv(status);
        }
    }

    get saveData(): string | null {
        // Before the feature opens nothing is stored, so the next load draws another board.
        if (!UnlockProxy.instance.isOpen(Feature.PAYMENT)) return null;
        return this._list.map(({ baseInfo, rate, status }) => `${baseInfo.id}&${rate.v}&${status.v}`).join("|");
    }

    /** Creates a new board when the countdown ends; after many without one it contains a hero of the guaranteed list. */
    resetList(): void {
        if (this.markVO.isFinish) {
            this.markVO.cur.setv(0);
            this.countResetBaodi();
        } else {
            // Counted before the draw is checked, so a lucky board clears its own count too.
            this.markVO.add();
            this.countReset();
            this.checkMarkVO();
        }
        tellHome(ModelText.NEW_DIVINE_HEROES);
    }

    countReset(): void {
        this.clear();
        // Draws from a copy, so changes to the pool during the draw cannot reach the full list.
        this.draw([...this._list], BOARD);
    }

    countResetBaodi(): void {
        this.clear();
        const search = this.searchList;
        this.getVO(ArrayUtils.randomOne(search))?.status.setv(1);
        // The whole guaranteed list is left out here, not just the hero already placed, so such a
        // board has exactly one of them: 1 + 5 = 6.
        this.draw(
            this._list.filter(token => !search.includes(token.baseInfo.id)),
            BOARD - 1,
        );
    }

    checkMarkVO(): void {
        const search = this.searchList;
        if (this._list.some(token => token.isActive && search.includes(token.baseInfo.id))) this.markVO.cur.setv(0);
    }

    /** Switches saving after every new board. */
    addSaveListener(on: boolean): void {
        const change = on ? EventManager.addListener : EventManager.removeListener;
        // The same method and owner are passed both ways, so that removal can match the earlier
        // registration.
        change(EventName.REFRESH_TIME, this.checkSave, this);
    }

    /** Saves in the background, as the player may be busy. */
    checkSave({ data }: GameEvent<number>): void {
        if (data !== COUNTDOWN) return;
        SaveMark.instance.willSave = true;
        void saveAside();
    }

    /** The visible part of the board, which grows with the diviner's affection. */
    get curList(): DivineTokenVO[] {
        // Keeps table order, not draw order. With 0 unlocked, three of the six are shown; with 2
        // unlocked, five.
        return this._list.filter(token => token.isActive).slice(0, FeelProxy.instance.getUnlockNum(Npc.DIVINER, Favour.MORE_HEROES) + 3);
    }

    getVO(heroID: number): DivineTokenVO | null {
        return this._list.find(token => token.baseInfo.id === heroID) ?? null;
    }

    /**
     * Expects a number drawn from the range that countMaxWeight gives for the same pool.
     */
    getWeightVO(drawn: number, pool: DivineTokenVO[]): DivineTokenVO | null {
        return takeWeighted(pool, drawn, token => token.baseInfo.weight);
    }

    countMaxWeight(pool: readonly DivineTokenVO[]): number {
        return pool.reduce((sum, token) => sum + token.baseInfo.weight, 0);
    }

    private clear(): void {
        for (const token of this._list) token.status.setv(0);
    }

    private draw(pool: DivineTokenVO[], count: number): void {
        for (let i = 0; i < count; i++) {
            // The total is summed again for each pick, so it stays right if the pool shrinks. A
            // pick that finds nobody leaves the board one short.
            this.getWeightVO(MathUtils.randomIntWithMax(0, this.countMaxWeight(pool)), pool)?.status.setv(1);
        }
    }

    private get searchList(): number[] {
        return ArrayUtils.snumToNumArr(DefineData.DIVINE_SEARCH_LIST);
    }
}
