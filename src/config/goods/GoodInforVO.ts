import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { ConfigGame } from "../ConfigGame";
import { flag, num } from "../cells";
import { GoodUse } from "../ids/Good";
import { GoodTab } from "./GoodTab";

/** What goods and equipment rows have in common. */
export interface GoodInforVORow extends BaseInforVORow {
    /** 0 to 5: frame and colour of the name. */
    quality?: number;
    /** The largest amount that one reward or drop entry may give; 0 = no limit. */
    max?: number;
    /** Gold paid for each one sold; 0 = cannot be sold. */
    sell?: number;
    /**
     * 0 nothing, 1 give to one of some heroes, 2 show a picture, 3 open a reward, 4 open a drop, 5 gain a grail, 100 hero experience,
     * 101 gift for an NPC, 102 battle item, 103 gem, 104 digging item, 105 pet experience.
     */
    func_type?: number;
    /**
     * Numbers joined by "&", by func_type: 1 hero ids; 3 lord level & reward id; 4 drop id; 5 grail id; 100 experience; 101 affection;
     * 102 uses in a battle & skill id; 103 attribute id & value; 105 experience; success stones: % added.
     */
    func_arg?: string;
    /** Price in the premium currency; 0 = not for sale. */
    shop_price?: number;
    /** Number of the picture "ICON<n>_png"; 0 = the row id. */
    icon_id?: number;
    /** 1 = listed in the handbook. */
    wiki?: number;
    /** Its `GoodTab`. */
    label?: number;
    name?: string;
    /** Where it is obtained. */
    gain?: string;
    /** "<br>" breaks the line. */
    des?: string;
}

/** A kind of item the player can own. */
export class GoodInforVO extends BaseInforVO {
    readonly quality: number;
    readonly maxNum: number;
    readonly sellValue: number;
    readonly funcType: number;
    readonly argList: snum[] | null;
    readonly shopPrice: number;
    readonly hasWiki: boolean;
    readonly label: number;
    readonly name: string;
    readonly gain: string;
    protected readonly ownDes: string | null;
    private readonly iconID: number;

    constructor(row: GoodInforVORow) {
        super(row);
        this.quality = num(row.quality);
        this.maxNum = num(row.max);
        this.sellValue = num(row.sell);
        this.funcType = num(row.func_type);
        this.argList = row.func_arg ? ArrayUtils.stringToSnumArr(row.func_arg) : null;
        this.shopPrice = num(row.shop_price);
        this.iconID = row.icon_id || row.id;
        this.hasWiki = flag(row.wiki);
        this.label = num(row.label);
        this.name = row.name ?? "";
        this.gain = row.gain ?? "";
        this.ownDes = row.des ? row.des.replaceAll("<br>", "\n") : null;
    }

    getArg(index: number): number {
        return this.argList?.[index]?.v ?? 0;
    }

    /** The lord level that opens a gift. */
    get openLevel(): number {
        return this.getArg(0);
    }

    /** The reward row of a gift. */
    get giftID(): number {
        return this.getArg(1);
    }

    /** The drop row of a box. */
    get dropID(): number {
        return this.getArg(0);
    }

    get grailID(): number {
        return this.getArg(0);
    }

    /** Experience for the hero or pet that receives it. */
    get exp(): number {
        return this.getArg(0);
    }

    /** Affection that it brings as a gift. */
    get favour(): number {
        return this.getArg(0);
    }

    /** How often a battle item can be used in one battle. */
    get uses(): number {
        return this.getArg(0);
    }

    /** The skill of a battle item. */
    get skillID(): number {
        return this.getArg(1);
    }

    /** The attribute that a gem raises. */
    get gemAtt(): number {
        return this.getArg(0);
    }

    get gemValue(): number {
        return this.getArg(1);
    }

    /** By how many percent a stone raises a chance. */
    get stoneRate(): number {
        return this.getArg(0);
    }

    get isEquip(): boolean {
        return this.label === GoodTab.EQUIP;
    }

    get icon(): string {
        return `ICON${this.iconID}_png`;
    }

    get iconKuang(): string {
        return `GOOD_COLOR_KUANG${this.quality}_png`;
    }

    /** A battle item is described by its skill. */
    get des(): string | null {
        if (this.funcType !== GoodUse.BATTLE) return this.ownDes;
        return ConfigGame.instance.getSkillInfo(this.skillID)?.replaceDes(1) ?? null;
    }
}
