/*
 * Keeps the player's progress through a maze one layer at a time: his position, his remaining move
 * points and which elements are done. Entering a layer rebuilds the element list from its
 * configuration with nothing done, so a save is restored on top of a freshly entered layer. The
 * functions in walkMaze.ts spend the points, mark elements and, once the layer is finished, enter
 * the next.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { DxcInforVO } from "../../config/campaign/DxcInforVO";
import { DefineData } from "../../config/DefineData";
import { Privilege } from "../../config/ids/Privilege";
import { snum } from "../../core/snum";
import { VipProxy } from "../pay/VipProxy";
import { readRecords } from "../records";
import { DxcElementVO } from "./DxcElementVO";
import { type FubenRecord, FubenVO } from "./FubenVO";

const COLUMNS = 16;
/**
 * Column 8 of row 2, as 40 = 2 × 16 + 8.
 */
const ENTRANCE = 40;

/** The maze: layers of sixteen by six cells to be cleared. */
export class DXC_FubenVO extends FubenVO {
    /** Move points left. */
    readonly curNum = new snum();
    curInfo!: DxcInforVO;
    /** The player's cell, and where he wants to go. */
    curPos = ENTRANCE;
    tempPos = 0;
    list: DxcElementVO[] = [];

    get maxNum(): number {
        return DefineData.DEFAULT_DXC_NUM.v + VipProxy.instance.getParam(Privilege.MAZE_STEPS);
    }

    /** Price of another day's move points. */
    get movePrice(): number {
        return DefineData.DXC_BUY_NUM.v;
    }

    override get status(): string {
        return `${this.curNum.v}/${this.maxNum}`;
    }

    get curCol(): number {
        return this.curPos % COLUMNS;
    }

    get curRow(): number {
        return Math.floor(this.curPos / COLUMNS);
    }

    /** The cleared share of the layer, in percent. */
    get percent(): number {
        return this.list.length ? Math.floor((100 * this.list.filter(element => element.isFinish).length) / this.list.length) : 0;
    }

    get isAllFinish(): boolean {
        // The list of a closed layer is empty, and every() is true for an empty list, so without
        // isOpen a closed layer would count as cleared.
        return this.curInfo.isOpen && this.list.every(element => element.isFinish);
    }

    /** Enters a layer; the last one if the id no longer exists. */
    activeLayer(id: number): void {
        const layers = ConfigGame.instance.dict.fuben_dxc;
        // endLayer asks for id + 1; when no such row exists, the last row is entered with its
        // elements undone.
        const layer = layers.find(row => row.id === id) ?? layers[layers.length - 1];
        this.curInfo = layer;
        this.curPos = ENTRANCE;
        this.list = layer.isOpen ? layer.layoutList.map(element => new DxcElementVO(element, layer)) : [];
    }

    /** The move points needed to walk to a cell. */
    countNeed(col: number, row: number): number {
        return Math.abs(this.curCol - col) + Math.abs(this.curRow - row);
    }

    getElement(cell: number): DxcElementVO | null {
        return this.list.find(element => element.baseInfo.index === cell) ?? null;
    }

    override startNew(): void {
        this.curNum.setv(DefineData.DEFAULT_DXC_NUM.v);
        this.activeLayer(1);
    }

    override dailyRefresh(): void {
        // Points are topped up, not added: with a maximum of 30, 12 left become 30, while 45 left
        // stay 45.
        this.curNum.setv(Math.max(this.curNum.v, this.maxNum));
    }

    override get saveData(): FubenRecord {
        const elements = this.list.map(element => `${element.baseInfo.index}&${element.status.v}`).join("|");
        return [this.baseInfo.id, this.curNum.v, this.curInfo.id, this.curPos, elements || null];
    }

    override set loadData([, curNum, layer, curPos, elements]: FubenRecord) {
        this.curNum.setv(Number(curNum));
        // Must come before the two steps below, as it puts the player at the entrance and creates
        // new elements.
        this.activeLayer(Number(layer));
        this.curPos = Number(curPos);
        for (const [cell, status] of readRecords(elements as string | null)) this.getElement(cell)?.status.setv(status);
    }
}
