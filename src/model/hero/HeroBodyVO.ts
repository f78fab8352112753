/*
 * Stores a slot's forge level, quality, sockets and worn piece, and turns them into attribute
 * bonuses, display texts and a save record. Forge level and quality belong to the slot, so they
 * stay when the piece is swapped and strengthen whichever piece is worn next. Pieces move between
 * the slot and the shared bag list of EquipProxy. Loading changes only the slot, so the owner
 * needs an updateAtt afterwards.
 */
import type { AttData } from "../../config/AttData";
import type { BodyInforVO } from "../../config/goods/BodyInforVO";
import { SaveMark } from "../../core/scene/SaveMark";
import { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { EquipProxy } from "../equip/EquipProxy";
import type { EquipRecord, EquipVO } from "../equip/EquipVO";
import { GoodUtils } from "../good/GoodUtils";
import { readRecords } from "../records";
import { AttUtils } from "./AttUtils";
import { BodyGemVO } from "./BodyGemVO";
import type { HeroGameVO } from "./HeroGameVO";

/** A saved slot: id, forge level, quality, five "open&gem" joined by "|", the worn piece. */
export type BodyRecord = [id: number, forge: number, quality: number, gems: string, equip: EquipRecord | ""];

/** One equipment slot of a hero: it is forged itself, whatever piece is worn in it. */
export class HeroBodyVO {
    readonly forge = new snum();
    readonly quality = new snum();
    readonly gemArr = ArrayUtils.createNumArr(5).map(index => new BodyGemVO(index));
    equip: EquipVO | null = null;

    constructor(
        readonly baseInfo: BodyInforVO,
        readonly owner: HeroGameVO,
    ) {}

    /** Puts on a piece from the bag; the previous one goes back there. */
    handlePut(equip: EquipVO, recompute: boolean): void {
        const bag = EquipProxy.instance.list;
        ArrayUtils.remove(equip, bag);
        if (this.equip) ArrayUtils.addItem(this.equip, bag);
        this.equip = equip;
        SaveMark.instance.willSave = true;
        // Without recompute the hero keeps his old attributes until the next updateAtt, which lets
        // a caller change several slots and recompute once at the end.
        if (recompute) this.owner.updateAtt();
    }

    handleOff(recompute: boolean): void {
        if (this.equip) ArrayUtils.addItem(this.equip, EquipProxy.instance.list);
        this.equip = null;
        SaveMark.instance.willSave = true;
        if (recompute) this.owner.updateAtt();
    }

    /** Adds the bonuses of gems, of the piece as strengthened by the slot, and of refinements. */
    addAtt(): void {
        for (const { hasGem, baseInfo } of this.gemArr)
            if (hasGem && baseInfo) AttUtils.addAtt(this.owner, baseInfo.gemAtt, baseInfo.gemValue, false);
        // Only base attributes pass through the slot's forge level and quality; refinements are
        // added at their own value.
        for (const att of this.equip?.baseArr ?? []) AttUtils.addAtt(this.owner, att.id, this.countAtt(att), false);
        for (const att of this.equip?.refineArr ?? []) AttUtils.addAtt(this.owner, att.id, att.num.v, false);
    }

    get equipBaseStr(): string {
        return (this.equip?.baseArr ?? [])
            .map(att => {
                // The part that the slot adds. A base of 100 with a quality factor of 1.2, a forge
                // ratio of 1.5 and an extra of 10 counts as 190, so 90 is shown as the raise.
                const more = this.countAtt(att) - att.num.v;
                const raised = more > 0 ? TxtUtils.setColor(`（+${AttUtils.format(att.id, more)}）`, Ink.good) : "";
                return AttUtils.format(att.id, att.num.v, "+") + raised;
            })
            .join("\n");
    }

    get gemStr(): string {
        return this.gemArr.map(gem => gem.str).join("\n");
    }

    get iconBG(): string {
        return this.quality.v <= 0 ? "DEPOT_ITEM_BG_png" : `HERO_COLOR_BG${this.quality.v}_png`;
    }

    get needSave(): boolean {
        // One opened socket is enough to save the slot, even with no gem, piece or forging.
        return this.forge.v > 0 || this.quality.v > 0 || !!this.equip || this.gemArr.some(gem => gem.isOpen);
    }

    get saveData(): BodyRecord {
        // One filled socket, one open but empty and three closed give "1&205|1&0|0&0|0&0|0&0" for
        // a gem with id 205.
        const gems = this.gemArr.map(gem => `${gem.open.v}&${gem.gemID.v}`).join("|");
        return [this.baseInfo.id, this.forge.v, this.quality.v, gems, this.equip?.saveData ?? ""];
    }

    set loadData([, forge, quality, gems, equip]: BodyRecord) {
        this.forge.setv(forge);
        this.quality.setv(quality);
        readRecords(gems).forEach(([open, gemID], i) => {
            // Sockets are matched by position, and entries beyond the fifth are ignored.
            this.gemArr[i]?.open.setv(open);
            this.gemArr[i]?.gemID.setv(gemID);
        });
        // The first entry of the record tells which piece to create; the new piece then reads the
        // whole record itself.
        this.equip = equip ? GoodUtils.newEquip(equip[0]) : null;
        if (equip && this.equip) this.equip.loadData = equip;
    }

    private countAtt(att: AttData): number {
        return AttUtils.countBodyEquip(att, this.forge.v, this.quality.v);
    }
}
