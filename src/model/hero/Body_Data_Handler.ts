/*
 * Builds one slot per body row for a hero and treats them as a whole: it collects their bonuses,
 * finds them by id and turns them into save records. Bonuses are added straight onto the hero's
 * cells, so addAtt belongs inside the hero's updateAtt, after the cells have been reset.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { SuitInforVO } from "../../config/goods/SuitInforVO";
import { EquipProxy } from "../equip/EquipProxy";
import { AttUtils } from "./AttUtils";
import { type BodyRecord, HeroBodyVO } from "./HeroBodyVO";
import type { HeroGameVO } from "./HeroGameVO";

/** A hero's equipment slots. */
export class Body_Data_Handler {
    readonly list: HeroBodyVO[];

    constructor(private readonly hero: HeroGameVO) {
        this.list = ConfigGame.instance.body.map(row => new HeroBodyVO(row, hero));
    }

    /** Adds the bonuses of slots and suits to the hero. */
    addAtt(): void {
        // A set, because several worn pieces can belong to one suit, whose bonus for the number
        // worn must be added only once.
        const suits = new Set<SuitInforVO>();
        for (const slot of this.list) {
            slot.addAtt();
            const suit = slot.equip && EquipProxy.instance.getSuitByEquip(slot.equip.equipInfo.id);
            if (suit) suits.add(suit);
        }
        for (const suit of suits)
            for (const att of suit.collectAtt(suit.checkNumInBody(this.list))) AttUtils.addAtt(this.hero, att.id, att.num.v, att.isPer);
    }

    /** The suit of this equipment when the hero wears all of it. */
    isFullSuit(equipID: number): SuitInforVO | null {
        const suit = EquipProxy.instance.getSuitByEquip(equipID);
        // Seven worn pieces make a suit full.
        return suit && suit.checkNumInBody(this.list) >= 7 ? suit : null;
    }

    get hasEquip(): boolean {
        return this.list.some(slot => slot.equip);
    }

    getVO(id: number): HeroBodyVO | null {
        return this.list.find(slot => slot.baseInfo.id === id) ?? null;
    }

    get saveData(): BodyRecord[] | null {
        // Slots still in their initial state are left out. Loading matches records by slot id, so
        // the gaps do no harm.
        const used = this.list.filter(slot => slot.needSave);
        return used.length ? used.map(slot => slot.saveData) : null;
    }

    set loadData(records: BodyRecord[] | null) {
        for (const record of records ?? []) {
            // A record with an unknown slot id is skipped, and a slot without a record keeps the
            // state it has.
            const slot = this.getVO(record[0]);
            if (slot) slot.loadData = record;
        }
    }
}
