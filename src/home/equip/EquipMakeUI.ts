/*
 * Lists the recipes of one tab at a time and shows what the selected one takes. A tab change swaps
 * the list; a selection in the list leads to select, which stores info and fills the right side
 * through resetRight. initilize goes back to the state with nothing chosen, where a hint stands in
 * place of btnOK. EquipMakePanel reads info and stoneItem to craft and calls resetRight
 * afterwards, which needs a chosen recipe.
 */
import type { EquipMakeInforVO } from "../../config/goods/EquipMakeInforVO";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { GoodAddItem } from "../../ui/items/GoodAddItem";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { TapTip } from "../../ui/tips/TapTip";
import { EquipMakeItem } from "./EquipMakeItem";
import { EquipText } from "./EquipText";

/** The recipes for each kind of hero, and what the chosen one takes. */
export class EquipMakeUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnClose: Image;
    declare readonly btnOK: Button;
    declare readonly groupNeed: Box;
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;
    declare readonly txtLock: Label;

    /**
     * null from initilize until a recipe is selected.
     */
    info: EquipMakeInforVO | null = null;
    /** Makes the piece a fine one. */
    readonly stoneItem = new GoodAddItem(Good.HEAVENLY_FIRE);
    private readonly scroll = new ListScroller<EquipMakeInforVO>();
    private readonly needs: NeedGroup;
    private readonly tabs: TabImgCompt;
    private readonly tip: TapTip<"EQUIP">;
    /**
     * The text that txtLock has in the layout, kept because resetRight overwrites that label with
     * the level needed.
     */
    private readonly hint: string;

    constructor() {
        super("EQUIP_MAKE_UI");
        this.tip = new TapTip("EQUIP", this.imgIcon);
        this.hint = this.txtLock.text;
        this.scroll.setPosition(43, 87, 180, 400);
        this.scroll.setRender(EquipMakeItem, { kind: "vertical", gap: 5 });
        this.scroll.list.on("change", this.select, this);
        this.addChild(this.scroll);
        this.stoneItem.position.set(713, 153);
        this.addChild(this.stoneItem);
        this.needs = new NeedGroup(4, 0, 10, 100, 1, true, this.groupNeed);
        // The order matters, since a tab's index is compared with limitAtt: with index 1 the list
        // holds the recipes whose limitAtt is 1.
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        this.tabs = new TabImgCompt(tabs, "BTN_RADIO_UP_png", "BTN_RADIO_DOWN_png", this.changeTab, this);
        this.initBtnTouch([this.btnOK]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        this.info = null;
        this.stoneItem.reset();
        this.showRecipe(false);
        this.btnOK.visible = false;
        this.txtLock.visible = true;
        this.txtLock.text = this.hint;
        this.tabs.setFirstTab(0);
        // Called directly, so that the list is filled without relying on setFirstTab to call back.
        this.changeTab();
    }

    changeTab(): void {
        this.scroll.dataList = EquipProxy.instance.makeConfigs.filter(({ equipInfo }) => equipInfo.limitAtt === this.tabs.selectIndex);
        this.scroll.reset();
    }

    resetRight(): void {
        const { needList, equipInfo } = this.info!;
        // With a limit of 30 a lord at level 29 finds the recipe locked, and one at level 30 gets
        // btnOK.
        const isLocked = equipInfo.limitLevel > LordProxy.instance.vo.level.v;
        this.stoneItem.reset();
        // Drawn anew after crafting too, because the amounts owned may have changed.
        this.needs.show(needList);
        this.txtLock.visible = isLocked;
        this.txtLock.text = Lang.load(EquipText.MAKE_LEVEL, null, equipInfo.limitLevel);
        this.btnOK.visible = !isLocked;
    }

    private select(): void {
        // Relies on an item being selected whenever the list fires its change event.
        const info = this.scroll.list.selectedItem!;
        const { equipInfo } = info;
        // Set before resetRight runs, which takes the recipe from this field.
        this.info = info;
        this.tip.setData(equipInfo);
        this.showRecipe(true);
        this.txtName.text = equipInfo.name;
        this.txtName.textColor = ConstData.COLOR[equipInfo.quality];
        this.imgIcon.source = equipInfo.icon;
        this.resetRight();
        SoundManager.audio.play("AUDIO_TAB");
    }

    private showRecipe(on: boolean): void {
        // btnOK and txtLock are left out: one shows in place of the other, and initilize and
        // resetRight set them.
        for (const part of [this.stoneItem, this.groupNeed, this.txtName, this.imgIcon]) part.visible = on;
    }
}
