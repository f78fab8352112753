/*
 * Joins the list of recipes with the details of the one selected. A change in the list calls
 * selectItem, which stores the recipe in info and fills the details; refreshRight then draws the
 * parts that a forging can change and is called again after each attempt. While info is null
 * nothing is chosen and the hint stands in place of the details. GrailMakePanel reads info and
 * chance to forge, and calls initilize at each opening to clear the last choice.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { Grail_Make_Infor_VO } from "../../config/goods/Grail_Make_Infor_VO";
import { Good } from "../../config/ids/Good";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { settle } from "../../engine/Place";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { NeedMixItem } from "../../ui/items/NeedMixItem";
import { StoneItem } from "../../ui/items/StoneItem";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";
import { GrailMakeItem } from "./GrailMakeItem";

export class GrailMakeUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly txtRate: Label;
    declare readonly imgIcon: Image;
    /** Shown until a recipe is chosen. */
    declare readonly txtHint: Label;
    declare readonly groupNeed: Box;
    /** Shown for grails that the lord owns. */
    declare readonly groupMax: Box;
    declare readonly btnOK: Button;
    /** The selected recipe. */
    info: Grail_Make_Infor_VO | null = null;
    /**
     * Public so that the panel can redraw the rows after a forging.
     */
    readonly scroll = new ListScroller<Grail_Make_Infor_VO>();
    readonly stoneItem: StoneItem;
    /**
     * A fixed set of five that is reused for each recipe; refreshRight indexes it directly, so a
     * recipe may have at most five entries in allList.
     */
    private readonly inputs: NeedMixItem[];
    private readonly tip: TapTip<"GRAIL">;

    constructor() {
        super("GRAIL_MAKE_UI");
        this.scroll.setPosition(40, 20, 220, 360);
        this.scroll.setRender(GrailMakeItem, { kind: "vertical", gap: 5 });
        // The whole table of recipes is listed; owned grails stay in it and are only marked.
        this.scroll.dataList = ConfigGame.instance.dict.grail_make;
        this.scroll.list.on("change", ({ item }: { item: Grail_Make_Infor_VO }) => this.selectItem(item));
        this.addChild(this.scroll);
        this.stoneItem = new StoneItem(Good.CAST_STONE, this.txtRate);
        this.stoneItem.position.set(368, 284);
        this.addChild(this.stoneItem);
        // The inputs stand 99 apart, at x 0, 99, 198, 297 and 396.
        this.inputs = [0, 1, 2, 3, 4].map(i => {
            const item = new NeedMixItem();
            item.x = 99 * i;
            return this.groupNeed.addChild(item);
        });
        this.tip = new TapTip(TipID.GRAIL, this.imgIcon);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(): void {
        this.info = null;
        this.setBtnVisible(false);
        // Hidden separately, since setBtnVisible leaves groupMax alone; otherwise it could remain
        // from an owned grail seen before.
        this.groupMax.visible = false;
        this.scroll.refresh();
        this.scroll.reset();
    }

    /** In percent with the stones put in. */
    get chance(): number {
        // Asked from stoneItem at each read and not kept here, so callers should take it at the
        // moment they need it.
        return this.stoneItem.countRate();
    }

    selectItem(info: Grail_Make_Infor_VO): void {
        const { icon, name, quality } = info.grailInfo!;
        SoundManager.audio.play("AUDIO_TAB");
        this.info = info;
        this.tip.setData(info.grailInfo);
        // This also turns on the button and the stones for an owned grail. refreshRight at the end
        // hides them again through setMaxVisible, so it has to come after this call.
        this.setBtnVisible(true);
        this.txtName.text = name;
        this.txtName.textColor = ConstData.COLOR[quality];
        this.imgIcon.source = icon;
        this.refreshRight();
    }

    refreshRight(): void {
        const { info } = this;
        // Without a selected recipe there is nothing to draw, so calling this early does no harm.
        if (!info) return;
        this.stoneItem.initilize(info.rate);
        // All inputs are hidden before the needed ones are shown. Going from a recipe with four
        // materials to one with two would otherwise leave the third and fourth of the old one in
        // sight.
        this.defaultItems();
        info.allList.forEach((need, i) => {
            this.inputs[i].data = need;
            this.inputs[i].visible = true;
        });
        settle(this.groupNeed);
        this.setMaxVisible(GrailProxy.instance.isExist(info.id));
    }

    /** Refreshes the materials, as some may have been bought. */
    refreshInputs(): void {
        // Leaves stoneItem alone, whereas refreshRight would initialise it again with the recipe's
        // rate.
        for (const input of this.inputs) input.refresh();
    }

    setMaxVisible(owned: boolean): void {
        this.groupMax.visible = owned;
        // An owned grail offers no button, stones or rate; onPanel in GrailMakePanel tests the
        // ownership as well.
        this.stoneItem.visible = this.txtRate.visible = this.btnOK.visible = !owned;
    }

    /**
     * Switches between the hint and the details. groupMax is not among the parts, as it depends on
     * the ownership and not on the selection.
     */
    setBtnVisible(on: boolean): void {
        for (const part of [this.btnOK, this.stoneItem, this.groupNeed, this.txtName, this.txtRate, this.imgIcon]) part.visible = on;
        this.txtHint.visible = !on;
    }

    defaultItems(): void {
        MethodUtils.hideItems(this.inputs);
    }
}
