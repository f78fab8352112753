/*
 * Shows one tab of the bag as a grid, with the details of the selected good and the buttons that
 * suit it. updateTab fills the grid and ends with nothing selected; a tap on a cell leads through
 * selectItem to showGood, which sets curVO, draws the details and picks the buttons. The panel and
 * its handler read curVO and call back into these methods when a good has changed. After updateTab
 * they must not expect a selection.
 */
import { GoodTab } from "../../config/goods/GoodTab";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { DotChecker } from "../../model/dot/DotChecker";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import type { GoodVO } from "../../model/good/GoodVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { DepotItem } from "./DepotItem";

/** The bag by tabs, and what the lord can do with the selected stack. */
export class DepotUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly btnTab3: Image;
    declare readonly btnTab4: Image;
    declare readonly imgDotProp: Image;
    declare readonly imgDotToken: Image;
    declare readonly groupMain: Box;
    declare readonly groupNone: Box;
    declare readonly groupDetail: Box;
    declare readonly btnClose: Image;
    declare readonly btnLock: Image;
    declare readonly btnSort: Box;
    declare readonly btnUse: Button;
    declare readonly btnSell: Button;
    declare readonly btnEmploy: Button;
    declare readonly btnResolve0: Button;
    declare readonly btnResolve1: Button;
    declare readonly txtEquip: Label;
    declare readonly txtSort: Label;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtExtra: Label;
    declare readonly txtDes: Label;

    /** The selected stack or piece. */
    curVO: GoodVO | null = null;
    private readonly tabs: TabImgCompt;
    private readonly grid = new ListScroller<GoodVO>();

    constructor() {
        super("DEPOT_UI", true);
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2, this.btnTab3, this.btnTab4];
        // The tabs call updateTab directly, so a change of tab refills the grid without passing
        // through the panel.
        this.tabs = new TabImgCompt(tabs, "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.updateTab, this);
        this.grid.setPosition(28, 53, 480, 400);
        this.grid.setRender(DepotItem, { kind: "tile", columns: 5, gap: 20 });
        this.grid.list.on("change", this.selectItem, this);
        this.groupMain.addChild(this.grid);
        this.initDisplayTouch([this.btnClose, this.btnLock, this.btnSort]);
        tapOnce(this.btnLock);
        this.initBtnTouch(this.actions);
    }

    get curTabIndex(): number {
        return this.tabs.selectIndex;
    }

    /** Of the goods in the open tab. */
    get curLabel(): number {
        // Tabs count from 0 and labels from 1: the tab at index 2 shows the goods of label 3.
        return this.curTabIndex + 1;
    }

    /**
     * The one list of action buttons: the constructor makes them tappable from it and showActions
     * hides them from it. A button left out would get neither.
     */
    private get actions(): Button[] {
        return [this.btnUse, this.btnSell, this.btnEmploy, this.btnResolve0, this.btnResolve1];
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
        // Called outright, so that a new opening lists the current goods without relying on the
        // tabs to report a change.
        this.updateTab();
        this.updateEquip();
    }

    updateEquip(): void {
        const { curNum, maxNum } = EquipProxy.instance;
        this.txtEquip.text = `${curNum}/${maxNum}`;
        // The colour for a lack starts when the bag is full: 50 of 50 has it, 49 of 50 does not.
        this.txtEquip.textColor = curNum >= maxNum ? Ink.lack : Ink.plain;
    }

    updateTab(): void {
        const isEquip = this.curLabel === GoodTab.EQUIP;
        const { sortList, sortType } = EquipProxy.instance;
        // The equipment list is copied, so that changes to the grid's list cannot reach the sorted
        // list of the model.
        const list = isEquip ? [...sortList] : GoodProxy.instance.getLabel(this.curLabel);
        this.grid.reset();
        this.grid.showListDelay(list);
        this.groupNone.visible = !list.length;
        // Sorting concerns equipment alone, and the button is hidden when there is none to sort.
        this.btnSort.visible = isEquip && list.length > 0;
        this.txtSort.text = Lang.EQUIP_SORT_TYPE[sortType];
        // The old selection may not be in the new list, so the details close until a cell is
        // tapped.
        this.defaultView();
    }

    refreshDot(): void {
        this.imgDotProp.visible = DotChecker.hasPropDot;
        this.imgDotToken.visible = DotChecker.hasTokenDot;
    }

    refreshLock(): void {
        if (!this.curVO) return;
        this.btnLock.source = this.curVO.lock ? "IMG_ICON_LOCK_png" : "IMG_ICON_UNLOCK_png";
        // The good is changed in place, so the collection has to be told for its cell to be drawn
        // again. showGood comes through here too, which also brings a reduced amount into the
        // cell.
        this.grid.collection.itemUpdated(this.curVO);
    }

    /** The selected stack is used up. */
    removeCur(): void {
        // Goes first, as defaultView below clears curVO and the good to remove would be lost.
        if (this.curVO) this.grid.removeData(this.curVO);
        // Deselects outright, so that a stack moving up into the freed place does not count as
        // selected.
        this.grid.list.selectedIndex = -1;
        this.defaultView();
    }

    showGood(good: GoodVO): void {
        const { baseInfo } = good;
        // Set before refreshLock, which reads it: with the old value it would draw the lock of
        // another good, and with null it would do nothing.
        this.curVO = good;
        this.groupDetail.visible = true;
        this.refreshLock();
        this.imgKuang.source = good.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        this.txtName.text = baseInfo.name;
        this.txtName.textColor = ConstData.COLOR[good.quality];
        this.txtExtra.text = good.extraStr;
        this.txtDes.textFlow = good.attDes;
        this.showActions(good);
    }

    private defaultView(): void {
        // Without a selected good the lock does nothing and the details are hidden. The frame goes
        // back to its base picture, so that the colour of the last good does not stay.
        this.curVO = null;
        this.groupDetail.visible = false;
        this.imgKuang.source = "GOOD_COLOR_KUANG0_png";
    }

    private selectItem({ item }: { item: GoodVO }): void {
        this.showGood(item);
        SoundManager.audio.play("AUDIO_CLICK");
    }

    private showActions({ baseInfo, amount }: GoodVO): void {
        // All are hidden first, so the cases below only need to show what fits and no button is
        // left over from the last good.
        for (const button of this.actions) button.visible = false;
        const { label, funcType, sellValue } = baseInfo;
        // Tokens and the labels above them can be resolved; those below can be used or sold
        // instead.
        if (label >= GoodTab.TOKENS) this.btnResolve0.visible = this.btnResolve1.visible = true;
        if (label === GoodTab.TOKENS) {
            const hero = HeroProxy.instance.getInfoByToken(baseInfo.id);
            // Hidden when the token belongs to no hero or when that hero already serves.
            this.btnEmploy.visible = !!hero && !HeroProxy.instance.isExist(hero.id);
            // Too few tokens gray the button but do not hide it: with 20 needed, 19 are gray and
            // 20 are not. handleEmploy tells the reason.
            FilterUtils.gray(this.btnEmploy, !!hero && amount.v < hero.token.amount);
        } else if (label < GoodTab.TOKENS) {
            // Function types between 0 and 100 get the button: 1 and 99 show it, 0 and 100 do not.
            this.btnUse.visible = funcType > 0 && funcType < 100;
            this.btnSell.visible = sellValue > 0;
            // Both visibilities must be settled by now, as each place depends on the other button.
            // Together they stand at 48 for selling and 176 for using; one alone stands at 110.
            this.btnUse.x = this.btnSell.visible ? 176 : 110;
            this.btnSell.x = this.btnUse.visible ? 48 : 110;
        }
    }
}
