/*
 * Holds the board of a sea voyage, the ship's position and the moves left. A board is a shuffled
 * set of events dealt onto different cells; endMove looks up the event under the ship, changes
 * position and moves, and asks for a new board once a treasure is found. The board itself is
 * saved, so a reload does not deal the events again.
 */
import { DefineData } from "../../config/DefineData";
import { Privilege } from "../../config/ids/Privilege";
import type { Drop } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ink } from "../../engine/inks";
import { ModelText } from "../ModelText";
import { VipProxy } from "../pay/VipProxy";
import { readRecords } from "../records";
import { type FubenRecord, FubenVO } from "./FubenVO";
import { SeaEvent } from "./SeaEvent";
import { YhtxEventData } from "./YhtxEventData";

/**
 * The last of the 49 cells when counting from 0. The same number is the count of cells that events
 * are dealt to.
 */
const HARBOUR = 48;
const { WOODEN_CHEST, IRON_CHEST, BATTLE, TREASURE, WIND, VORTEX } = SeaEvent;
/**
 * A vortex carries the ship to a different vortex, so a board needs at least two of them.
 */
const THRICE = [WOODEN_CHEST, IRON_CHEST, WIND, VORTEX];
/**
 * 4 × 3 + 2 = 14 events, or 16 with the treasures.
 */
const EVENTS = [...THRICE, ...THRICE, ...THRICE, BATTLE, BATTLE];
const TREASURES = [TREASURE, TREASURE];

/** The voyage over a sea of seven by seven cells. */
export class YHTX_FubenVO extends FubenVO {
    /** Moves left. */
    readonly curNum = new snum();
    /** The ship's cell. */
    readonly curPos = new snum();
    list: YhtxEventData[] = [];
    /** Cells just passed, which the ship avoids. */
    blockArr: number[] = [];
    /** The ship moves on automatically. */
    auto = false;

    private get defaultNum(): number {
        return this.baseInfo.getArg(0);
    }

    get maxNum(): number {
        return this.defaultNum + VipProxy.instance.getParam(Privilege.SEA_MOVES);
    }

    /** Price of another day's moves. */
    get movePrice(): number {
        return DefineData.YHTX_BUY_NUM.v;
    }

    override get status(): string {
        return `${this.curNum.v}/${this.maxNum}`;
    }

    /** Creates a new board. */
    reset(hasTreasure: boolean): void {
        // The passed cells belong to the old board and would block cells on the new one.
        this.blockArr = [];
        this.curPos.setv(HARBOUR);
        const cells = ArrayUtils.randomSort(ArrayUtils.createNumArr(HARBOUR));
        const types = ArrayUtils.randomSort(hasTreasure ? [...EVENTS, ...TREASURES] : EVENTS);
        // There are more cells than events, so each event gets a cell of its own and the remaining
        // cells stay empty.
        this.list = types.map((type, i) => new YhtxEventData(type, cells[i]));
    }

    getData(cell: number): YhtxEventData | null {
        return this.list.find(event => event.index === cell) ?? null;
    }

    /** The drop row of chests, battles and treasures. */
    getDropID(event: number): Drop {
        // The event type doubles as the argument's index, which fits types 1 to 4. Arguments 5 to
        // 8 are the factors of the serpent, so wind (5) and vortex (6) must not be passed.
        return this.baseInfo.getArg(event);
    }

    /** The shares of the strongest hero's hit points, attack, physical and magic defence that the serpent has. */
    get bossFactors(): number[] {
        return [5, 6, 7, 8].map(index => this.baseInfo.getArg(index));
    }

    getLandTip(type: number): string {
        // Wind and vortex have to return before the drop is looked up, as they have none.
        if (type === WIND) return Lang.load(ModelText.SEA_WIND);
        if (type === VORTEX) return Lang.load(ModelText.SEA_VORTEX);
        const text = type === BATTLE ? ModelText.SEA_WIN_GIVES : type === TREASURE ? ModelText.SEA_TREASURE : ModelText.SEA_MAY_GIVE;
        return Lang.load(text, Ink.good, row("drop", this.getDropID(type)).dropName);
    }

    override startNew(): void {
        this.auto = false;
        this.curNum.setv(this.defaultNum);
        this.reset(true);
    }

    override dailyRefresh(): void {
        // Moves above the maximum, such as bought ones, are kept: with a maximum of 20, 7 become
        // 20 and 26 stay 26.
        this.curNum.setv(Math.max(this.curNum.v, this.maxNum));
        this.reset(true);
    }

    override get saveData(): FubenRecord {
        const events = this.list.map(event => `${event.type}&${event.index}`).join("|");
        return [this.baseInfo.id, this.curNum.v, this.curPos.v, events];
    }

    /**
     * Neither the passed cells nor the automatic mode are in the record; FubenProxy calls startNew
     * before loading, which clears both.
     */
    override set loadData([, curNum, curPos, events]: FubenRecord) {
        this.curNum.setv(Number(curNum));
        this.curPos.setv(Number(curPos));
        this.list = readRecords(events as string).map(([type, index]) => new YhtxEventData(type, index));
    }
}
