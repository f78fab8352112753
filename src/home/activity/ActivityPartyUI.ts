/*
 * Shows one of three packs at a time, with its price, contents and seven daily rows, beside a free
 * gift common to all of them. The constructor builds the fixed parts, initilize picks the first
 * tab, and changeTab sets the pack and fills in whatever depends on it. It ends in refresh, which
 * redraws only what a claim or purchase can change and may also be called alone once a pack is
 * set.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { row } from "../../config/row";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { ActivityProxy } from "../../model/activity/ActivityProxy";
import type { PartyVO } from "../../model/activity/PartyVO";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { ActivityPartyItem, type PartyDay } from "./ActivityPartyItem";
import { ActivityText } from "./ActivityText";

/**
 * Number of rows listed for each pack, numbered from day 1.
 */
const DAYS = 7;

/** A pack of the fair: what it holds, and what each day it is bought adds. */
export class ActivityPartyUI extends LayoutEUI {
    declare readonly groupMain: Box;
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    declare readonly txtTime: Label;
    declare readonly txtDay: Label;
    declare readonly btnFree: Button;
    declare readonly tipFree: Image;
    declare readonly btnBuy: Button;
    declare readonly tipBuy: Image;
    declare readonly btnClose: Image;

    /** The pack shown. */
    vo!: PartyVO;
    private readonly tabs: TabImgCompt;
    private readonly free: RewardGroup;
    private readonly pack: RewardGroup;
    private readonly scroll = new ListScroller<PartyDay>();

    constructor() {
        super("ACTIVITY_PARTY_UI", true);
        const { startStr, endStr } = ActivityProxy.instance.party.baseInfo;
        const tabs = [this.btnTab0, this.btnTab1, this.btnTab2];
        // The position of a tab in this array is the index of its pack in the party's list, so the
        // two orders must agree.
        this.tabs = new TabImgCompt(tabs, "COMMON_MENU_UP_png", "COMMON_MENU_DOWN_png", this.changeTab, this);
        this.txtTime.text = Lang.load(ActivityText.PARTY_TIME, null, startStr, endStr);
        this.free = new RewardGroup(1, 96, 190, 0, 1, false, this.groupMain);
        this.pack = new RewardGroup(2, 244, 190, 92, 1, false, this.groupMain);
        this.scroll.setPosition(470, 84, 418, 394);
        this.scroll.setRender(ActivityPartyItem, { kind: "vertical", gap: 5 });
        this.groupMain.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnFree, this.btnBuy]);
    }

    /**
     * The pay entry shares its id with the pack. It supplies the price and contents, and is what
     * the window hands to the platform for payment, so it needs vo to be set.
     */
    get product(): IndentInforVO {
        return row("server_indent", this.vo.baseInfo.id);
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
        // Sets vo for the first pack; until then product and refresh have nothing to read.
        this.changeTab();
    }

    private changeTab(): void {
        const { list, freeReward } = ActivityProxy.instance.party;
        this.vo = list[this.tabs.selectIndex];
        this.free.show(freeReward);
        this.pack.show(this.product.rewardArr);
        this.btnBuy.text = Lang.load(ActivityText.PRICE, null, this.product.price);
        this.scroll.reset();
        // Index 0 to 6 gives day 1 to 7. A row holds just the pack and the day, not whether it is
        // claimed, so refresh can reuse the rows after a claim.
        this.scroll.dataList = Array.from({ length: DAYS }, (_, i) => ({ pack: this.vo, day: i + 1 }));
        this.refresh();
    }

    /**
     * Keeps the chosen tab and does not reset the list, unlike changeTab.
     */
    refresh(): void {
        const { curDay, hasBuy } = this.vo;
        // The free gift has one counter for the whole activity, whereas hasBuy belongs to the pack
        // shown.
        const freeTaken = MarkProxy.instance.isFinish(Counter.PARTY_GIFT);
        this.txtDay.textFlow = Lang.load(ActivityText.PARTY_DAYS, Ink.good, curDay.v);
        this.scroll.refresh();
        this.btnFree.visible = !freeTaken;
        this.tipFree.visible = freeTaken;
        this.btnBuy.visible = !hasBuy;
        this.tipBuy.visible = hasBuy;
    }
}
