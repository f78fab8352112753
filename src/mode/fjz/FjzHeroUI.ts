/*
 * Draws the hero's window: name and level, two columns of attributes, the price of a level and the
 * silk slots. initilize stores the role and fills everything; refreshAtt and refreshSilk redraw
 * parts of it from that stored role, so they need initilize to have run. Prices come from the
 * dungeon's levelCost and are compared with the stock in GatherManager, which decides both the
 * colours and whether the level button works. A tap on a slot leaves as the panel event
 * "selectItem".
 */
import { GatherManager } from "../../battle/gather/GatherManager";
import type { BattleVO } from "../../battle/vo/BattleVO";
import { Att } from "../../config/ids/Att";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { snum } from "../../core/snum";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { AttUtils } from "../../model/hero/AttUtils";
import { showHero } from "../../ui/faces";
import { Fjz_HeroSilkItem } from "./Fjz_HeroSilkItem";
import { FjzText } from "./FjzText";
import { TD_Hero } from "./TD_Hero";

/** The attributes of both columns, and where the values stand. */
const COLUMNS: [att: number, value: (vo: BattleVO) => number][][] = [
    [
        [Att.HP, vo => vo.curHP.v],
        [Att.ATTACK, vo => vo.curATK.v],
        [Att.DEFEND_PHY, vo => vo.curDefPhy.v],
        [Att.DEFEND_MAG, vo => vo.curDefMag.v],
        [Att.MISS, vo => vo.curMISS.v],
        [Att.ROF, vo => vo.curROF.v],
        [Att.MANA, vo => vo.curMana.v],
    ],
    [
        [Att.BEI_PHY, vo => vo.curBeiPhy.v],
        [Att.BEI_MAG, vo => vo.curBeiMag.v],
        [Att.CRIT_PHY, vo => vo.curCritPhy.v],
        [Att.CRIT_MAG, vo => vo.curCritMag.v],
        [Att.REDUCE_PHY, vo => vo.curRePhy.v],
        [Att.REDUCE_MAG, vo => vo.curReMag.v],
    ],
];

export class FjzHeroUI extends LayoutEUI {
    /**
     * With declare these lines only give types and emit no fields, so parts assigned while the
     * base constructor runs are not overwritten.
     */
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly txtName: Label;
    declare readonly txtAtt0: Label;
    declare readonly txtAtt1: Label;
    declare readonly txtWood: Label;
    declare readonly txtMine: Label;
    declare readonly groupSilk: Box;
    declare readonly btnUse: Button;
    declare readonly btnLevel: Button;
    declare readonly btnClose: Image;
    /**
     * Unset until initilize.
     */
    role!: TD_Hero;
    readonly fubenVO = FubenProxy.instance.getVO(Dungeon.FJZ);
    /**
     * Created once and reused for whichever hero is shown; surplus slots are hidden, not removed.
     */
    private readonly slots: Fjz_HeroSilkItem[];

    constructor() {
        super("FJZ_HERO_UI");
        // Comes after super because the slots are added to groupSilk.
        this.slots = this.defaultItems(TD_Hero.MOST_SILKS);
        this.initBtnTouch([this.btnUse, this.btnLevel]);
        this.initDisplayTouch([this.btnClose]);
    }

    private defaultItems(count: number): Fjz_HeroSilkItem[] {
        return Array.from({ length: count }, (_, i) => {
            const slot = new Fjz_HeroSilkItem();
            // Slots stand side by side at x = 0, 88, 176 and so on.
            slot.x = 88 * i;
            slot.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", slot));
            return this.groupSilk.addChild(slot);
        });
    }

    initilize(role: TD_Hero): void {
        this.role = role;
        const { heroVO } = role.heroStat;
        showHero(this, heroVO, `Lv${heroVO.level.v}${heroVO.roleInfo.name}`);
        this.refreshAtt();
        this.refreshSilk();
    }

    refreshSilk(): void {
        const { numSilk, silkList } = this.role;
        this.slots.forEach((slot, i) => {
            // With numSilk 2 and one silk, slot 0 shows the silk, slot 1 is open but empty, and
            // the others are hidden.
            slot.visible = i < numSilk.v;
            slot.initData(silkList[i] ?? null);
        });
    }

    refreshAtt(): void {
        const { vo } = this.role;
        // Builds one line of text per attribute; the getters in COLUMNS read the vo at the moment
        // of the call, so this has to run again after a change.
        const [first, second] = COLUMNS.map(column => column.map(([att, value]) => AttUtils.format(att, value(vo), "：")));
        this.txtAtt0.text = first.join("\n");
        // Range has no entry in COLUMNS, so its line is put together here and closes the second
        // column.
        this.txtAtt1.text = [...second, `${Lang.load(FjzText.RANGE)}：${vo.curRange.v}`].join("\n");
        const { wood, mine } = GatherManager.instance;
        showCost(this.txtWood, this.needWood, wood);
        showCost(this.txtMine, this.needMine, mine);
        // Both stocks must cover their price; an exact match is enough.
        this.btnLevel.enabled = wood.v >= this.needWood && mine.v >= this.needMine;
    }

    get needWood(): number {
        return this.fubenVO.levelCost.wood;
    }
    get needMine(): number {
        return this.fubenVO.levelCost.mine;
    }
}

function showCost(label: Label, cost: number, stock: snum): void {
    label.text = String(cost);
    // Uses the same comparison as the button: a stock of 50 for a price of 50 is good, 49 is a
    // lack.
    label.textColor = stock.v >= cost ? Ink.good : Ink.lack;
}
