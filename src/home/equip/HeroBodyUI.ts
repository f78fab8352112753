/*
 * Shows the seven slots and the attributes of a hero, and in a scroller the details of the
 * selected slot. initilize binds the hero, fills the tiles through refreshLeft and only then
 * selects one, because refreshRight takes its slot from the selected tile. A tap on another tile
 * selects it and dispatches selectBody, so that the panel can let an open chooser follow. Once a
 * tile is selected, the two sides can be refreshed apart from each other.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Att, BASIC_ATTS, BLOW_ATTS } from "../../config/ids/Att";
import { Feature } from "../../config/ids/Feature";
import { Lang } from "../../config/Lang";
import { must } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import type { Scroller } from "../../engine/Scroller";
import { tapOnce } from "../../engine/SecondTap";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { EquipVO } from "../../model/equip/EquipVO";
import { AttUtils } from "../../model/hero/AttUtils";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { EquipText } from "./EquipText";
import { HeroBodyItem } from "./HeroBodyItem";

/** Where the seven slots stand. */
const SLOTS = [62, 153, 244, 335].map(x => [x, 88]).concat([108, 199, 290].map(x => [x, 183]));
/**
 * Enlarges the tile but not its position, so the numbers in SLOTS hold as they stand.
 */
const SLOT_SCALE = 1.14;

/** The attributes in the order of the two columns. */
const ATTRIBUTES = [
    [Att.POWER, Att.AGILITY, Att.WIT, ...BASIC_ATTS],
    [Att.ROF, Att.MISS, ...BLOW_ATTS],
];

/** y of the description of the worn piece, and the scroll position from which on it counts as seen. */
const DETAIL_Y = 326;
const SEEN = 290;

/** A hero's seven slots and attributes, and everything about the selected slot. */
export class HeroBodyUI extends LayoutEUI {
    declare readonly txtTitle: Label;
    declare readonly btnClose: Image;
    declare readonly btnOff: Button;
    declare readonly btnPut: Button;
    declare readonly btnForge: Button;
    declare readonly btnQuality: Button;
    declare readonly btnGem: Button;
    declare readonly btnRefine: Button;
    declare readonly btnEquip: Button;
    declare readonly imgDot: Image;
    declare readonly txtAtt0: Label;
    declare readonly txtAtt1: Label;
    declare readonly scroller: Scroller;
    declare readonly imgTip: Image;
    declare readonly txtBody: Label;
    declare readonly txtForge: Label;
    declare readonly txtQuality: Label;
    declare readonly txtGem: Label;
    declare readonly txtGemAtt: Label;
    declare readonly groupDetail: Box;
    declare readonly txtEquip: Label;
    declare readonly txtAtt: Label;
    declare readonly txtRefine: Label;
    declare readonly txtSuitName: Label;
    declare readonly txtSuit: Label;

    vo!: HeroGameVO;
    /**
     * Set by the first select; until then refresh and refreshRight have no slot to work with.
     */
    curItem!: HeroBodyItem;
    private readonly items: HeroBodyItem[];
    private readonly marker = new MovieClip(AssetDict.getAni("SEQ_KUANG_SELECT"));

    constructor() {
        super("HERO_BODY_UI");
        this.label = "HeroBodyUI";
        // Lets the viewport's height follow its content, which is shorter without a worn piece.
        (this.scroller.viewport as Box).resize(null, null);
        this.items = SLOTS.map(([x, y]) => this.addItem(x, y));
        // The marker is added after the tiles and lies over the selected one, so it must let taps
        // through.
        this.marker.eventMode = "none";
        this.addChild(this.marker);
        const isClosed = (id: Feature): boolean => !UnlockProxy.instance.isOpen(id);
        FilterUtils.gray(this.btnForge, isClosed(Feature.FORGE));
        FilterUtils.gray(this.btnGem, isClosed(Feature.GEMS));
        FilterUtils.gray(this.btnRefine, isClosed(Feature.REFINE));
        FilterUtils.gray(this.btnQuality, isClosed(Feature.SLOT_QUALITY));
        this.initBtnTouch([this.btnOff, this.btnPut]);
        // the second time there is nothing better left to put on
        tapOnce(this.btnPut);
        this.initDisplayTouch([this.btnClose, this.btnForge, this.btnQuality, this.btnGem, this.btnEquip, this.btnRefine]);
    }

    initilize(slot: HeroBodyVO): void {
        this.vo = slot.owner;
        this.txtTitle.text = `Lv${this.vo.level.v}${this.vo.roleInfo.name}`;
        this.refreshLeft();
        // The slot has to be the very object in its owner's list, since indexOf gives -1 for any
        // other and no tile would be found. refreshLeft comes first, because select reads the data
        // that it puts into the tile.
        this.select(this.items[this.vo.body.list.indexOf(slot)]);
        this.resetScroll();
    }

    refresh(): void {
        this.curItem.refresh();
        this.refreshRight();
        this.refreshLeft();
    }

    refreshLeft(): void {
        const { vo } = this;
        this.items.forEach((item, i) => {
            // Tile i shows entry i of the list, which is also how initilize finds the tile of a
            // slot. Binding again on each refresh lets this serve a change of hero as well as a
            // change of gear.
            item.initData(vo.body.list[i]);
        });
        // Comes after the loop, in which each tile settles its own dot; one lit tile is enough to
        // light this one.
        this.imgDot.visible = this.items.some(item => item.imgDot.visible);
        this.txtAtt0.text = AttUtils.lines(vo, ATTRIBUTES[0]);
        this.txtAtt1.text = AttUtils.lines(vo, ATTRIBUTES[1]);
    }

    refreshRight(): void {
        const slot = this.curItem.data;
        const { baseInfo, forge, quality, equip } = slot;
        // The number of entries is the highest forge level: with 20 entries, level 19 reads 19/20
        // and keeps btnForge, while level 20 hides it.
        const levels = ConfigGame.instance.bodyForge.length;
        this.txtBody.text = Lang.load(EquipText.BODY_PART, null, Lang.BODY_NAME[baseInfo.id]);
        this.txtForge.text = `${forge.v}/${levels}`;
        this.btnForge.visible = forge.v < levels;
        // This is the quality of the slot itself; the worn piece has its own, which colours
        // txtEquip below.
        this.txtQuality.text = Lang.EQUIP_QUALITY_NAME[quality.v];
        this.txtQuality.textColor = ConstData.COLOR[quality.v];
        this.txtGem.text = Lang.load(EquipText.GEM_OF, null, Lang.ATT_NAME[baseInfo.gemAtt]);
        this.txtGemAtt.text = slot.gemStr;
        this.txtEquip.text = equip?.equipInfo.name ?? Lang.load(EquipText.NOTHING_WORN);
        this.txtEquip.textColor = equip ? ConstData.COLOR[equip.quality] : Ink.plain;
        this.groupDetail.visible = !!equip;
        // The viewport's height follows its content, so the hidden details move up to 0, where
        // they don't keep it tall.
        this.groupDetail.y = equip ? DETAIL_Y : 0;
        if (equip) this.showDetail(slot, equip);
        // Comes last, because the content may have become shorter than the current scroll position
        // allows.
        this.scroller.clamp();
    }

    resetScroll(): void {
        // Stopped first, as a scroll still running would move the position away from 0 again.
        this.scroller.stopAnimation();
        this.scroller.scrollV = 0;
    }

    /** Shows the arrow that there is more to scroll down to. */
    showMore(): void {
        const { scrollV, maxV } = this.scroller;
        // The smaller limit decides: with maxV 400 the arrow goes at 290, with maxV 120 at 120,
        // and with both values 0 there is nothing to scroll and no arrow.
        this.imgTip.visible = scrollV < Math.min(SEEN, maxV);
    }

    private showDetail(slot: HeroBodyVO, equip: EquipVO): void {
        // Each worn piece is expected to belong to a suit; the table name and the id go along with
        // the lookup's result.
        const suit = must(EquipProxy.instance.getSuitByEquip(equip.equipInfo.id), "equip_suit", equip.equipInfo.id);
        this.txtAtt.textFlow = slot.equipBaseStr;
        this.txtRefine.text = equip.refineStr;
        this.txtSuitName.text = `◆${suit.name}`;
        // Gets all the hero's slots, not just the selected one, because a suit is made up of
        // several pieces.
        this.txtSuit.textFlow = suit.getAttStr(this.vo.body.list);
    }

    private addItem(x: number, y: number): HeroBodyItem {
        const item = new HeroBodyItem();
        item.position.set(x, y);
        item.scale.set(SLOT_SCALE);
        item.on("pointertap", () => this.tapItem(item));
        return this.addChild(item);
    }

    private tapItem(item: HeroBodyItem): void {
        // A tap on the selected tile ends here, without an event or a sound.
        if (item === this.curItem) return;
        // Has to come before the event, since HeroBodyPanel answers selectBody by reading curItem.
        this.select(item);
        EventManager.dispatchPanelEvent(this, "selectBody");
        SoundManager.audio.play("AUDIO_TAB");
    }

    /**
     * initilize uses this as well, so the event and the sound are left to tapItem.
     */
    private select(item: HeroBodyItem): void {
        this.curItem = item;
        // The marker starts 2 up and left of the tile: for the first one, at 62 and 88, it stands
        // at 60 and 86.
        this.marker.position.set(item.x - 2, item.y - 2);
        this.marker.play();
        this.refreshRight();
    }
}
