/*
 * Keeps the loose pieces of equipment, saves and restores them, and answers questions about room
 * in the bag and complete suits. It also holds the tables for making, refining and suits, which
 * other code looks up here. Code that adds pieces pushes them straight into the list, so it has to
 * test for room beforehand.
 */
import { CommonText } from "../../config/CommonText";
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import type { EquipMakeInforVO } from "../../config/goods/EquipMakeInforVO";
import type { EquipRefineInforVO } from "../../config/goods/EquipRefineInforVO";
import type { SuitInforVO } from "../../config/goods/SuitInforVO";
import type { Good } from "../../config/ids/Good";
import { Privilege } from "../../config/ids/Privilege";
import { Lang } from "../../config/Lang";
import { snum } from "../../core/snum";
import { once, single } from "../../engine/single";
import { GoodProxy } from "../good/GoodProxy";
import { GoodUtils } from "../good/GoodUtils";
import type { Holder } from "../Holder";
import { Notice } from "../notify";
import { VipProxy } from "../pay/VipProxy";
import type { EquipRecord, EquipVO } from "./EquipVO";

/** The equipment that no hero wears. */
export class EquipProxy implements Holder {
    static get instance(): EquipProxy {
        return single(EquipProxy);
    }

    list: EquipVO[] = [];
    /** Sorts by 0 level, 1 score or 2 quality. */
    sortType = 0;
    makeConfigs: EquipMakeInforVO[] = [];
    refineConfigs: EquipRefineInforVO[] = [];
    suitConfigs: SuitInforVO[] = [];
    private readonly _max = new snum(150);

    constructor() {
        once(EquipProxy);
    }

    startNew(): void {
        this.list = [];
    }

    set loadData(section: EquipRecord[] | null | undefined) {
        this.startNew();
        for (const record of section ?? []) {
            // The row id at the front of the record creates the piece, and the loadData of that
            // piece then fills in the rest. Records whose row no longer exists are skipped.
            const equip = GoodUtils.newEquip(record[0]);
            if (!equip) continue;
            equip.loadData = record;
            this.list.push(equip);
        }
    }

    get saveData(): EquipRecord[] | null {
        return this.list.length ? this.list.map(equip => equip.saveData) : null;
    }

    get curNum(): number {
        return this.list.length;
    }

    get maxNum(): number {
        return this._max.v + VipProxy.instance.getParam(Privilege.EQUIP_BAG);
    }

    /** Whether this many more pieces would fill the bag. */
    checkFull(count: number): boolean {
        // Reaching the limit already counts as full: with a limit of 150 and 140 pieces, a count
        // of 10 gives true.
        return this.curNum + count >= this.maxNum;
    }

    /** Whether the bag is full; shows a message if so. */
    get isFull(): boolean {
        const full = this.checkFull(0);
        if (full) Notice.popText(Lang.load(CommonText.EQUIP_BAG_FULL));
        return full;
    }

    /** The suit of this equipment when the bag holds all of it at a level the hero can wear. */
    isFullSuit(equipID: number, level: number): SuitInforVO | null {
        const suit = this.getSuitByEquip(equipID);
        // Worn pieces do not count, since isExist looks only through the bag. Equipment without a
        // suit gives null as well.
        return suit?.idList.every(id => this.isExist(id, level)) ? suit : null;
    }

    getInfo(id: Good): EquipInforVO | null {
        const row = GoodProxy.instance.getInfo(id);
        return row?.isEquip ? (row as EquipInforVO) : null;
    }

    getSuitByEquip(equipID: number): SuitInforVO | null {
        return this.suitConfigs.find(suit => suit.hasEquip(equipID)) ?? null;
    }

    isExist(equipID: number, level: number): boolean {
        return this.list.some(({ equipInfo }) => equipInfo.id === equipID && equipInfo.limitLevel <= level);
    }

    get sortList(): EquipVO[] {
        // Sorts the list itself and not a copy, so reading this also changes the order in which
        // pieces are saved. The lowest come first.
        return this.list.sort((a, b) => this.sortIndex(a) - this.sortIndex(b));
    }

    private sortIndex({ score, equipInfo, quality }: EquipVO): number {
        // The factor puts the chosen key above any score below ten million, and the score then
        // orders equal keys. By level, a piece of level 20 and score 9000 gets 200,009,000 and
        // comes before one of level 30 and score 500 with 300,000,500. For sort type 1 the key is
        // 0, so the score alone decides.
        return score + 10_000_000 * [equipInfo.limitLevel, 0, quality][this.sortType];
    }
}
