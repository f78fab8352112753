/*
 * Shows the state of draws, hexagrams and shop, read afresh from the proxies at each refresh.
 * refreshDraw covers the draw buttons and refreshToken the chosen hero; both end in refreshShop,
 * so the omen balance and offers are renewed with either. The view changes no model data: presses
 * go to DivinePanel, which calls the refresh methods afterwards. Whoever sets curHero must call
 * refreshToken to make it visible.
 */
import { CommonText } from "../../config/CommonText";
import { DefineData } from "../../config/DefineData";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DivineShopProxy } from "../../model/town/DivineShopProxy";
import type { DivineShopVO } from "../../model/town/DivineShopVO";
import type { DivineTokenVO } from "../../model/town/DivineTokenVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { TapTip } from "../../ui/tips/TapTip";
import { TipID } from "../../ui/tips/TipID";
import { DivineShopItem } from "./DivineShopItem";
import { DivineText } from "./DivineText";

export class DivineUI extends LayoutEUI {
    declare readonly btnOne: Button;
    declare readonly iconPrice: Image;
    declare readonly txtOne: Label;
    declare readonly btnTen: Button;
    declare readonly txtTen: Label;
    declare readonly txtLeft: Label;
    declare readonly imgDanIcon: Image;
    declare readonly btnAdd: Box;
    declare readonly imgAdd: Image;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgHeroIcon: Image;
    declare readonly txtName: Label;
    declare readonly txtRate: Label;
    declare readonly btnTokenOne: Button;
    declare readonly btnTokenAll: Button;
    declare readonly txtGua: Label;
    declare readonly txtScore: Label;
    declare readonly txtDate: Label;
    declare readonly btnHelp: Image;
    /** The hero whose tokens are asked for. */
    curHero: DivineTokenVO | null = null;
    /**
     * Created in code and added as a child, unlike the declared parts, which belong to the skin.
     */
    private readonly scroll = new ListScroller<DivineShopVO>();

    constructor() {
        super("DIVINE_UI");
        this.scroll.setPosition(640, 90, 240, 250);
        this.scroll.setRender(DivineShopItem, { kind: "vertical", gap: 10 });
        this.addChild(this.scroll);
        const silk = GoodProxy.instance.row(Good.SILK);
        this.imgDanIcon.source = silk.icon;
        new TapTip(TipID.GOOD, this.imgDanIcon).setData(silk);
        HelpTip.create(this.btnHelp, Lang.load(DivineText.HELP));
        this.initBtnTouch([this.btnOne, this.btnTen, this.btnTokenOne, this.btnTokenAll]);
        // btnAdd is a Box and not a Button, so it is registered through the other helper.
        this.initDisplayTouch([this.btnAdd]);
    }

    initilize(): void {
        // Cleared before refreshToken, which would otherwise show the hero of the last visit.
        this.curHero = null;
        this.scroll.dataList = DivineShopProxy.instance.list;
        this.refreshDraw();
        this.refreshToken();
    }

    refreshDraw(): void {
        const tickets = GoodProxy.instance.getNum(Good.TICKET);
        // The single draw is shown by priority: the free one first, then a ticket, then ingots.
        const free = !MarkProxy.instance.isFinish(Counter.FREE_DRAWS);
        // Tickets do not count while a free draw is left: with 3 tickets and a free draw, the icon
        // is still the ingot and the text says free.
        const byTicket = !free && tickets > 0;
        this.iconPrice.source = `ICON${byTicket ? Good.TICKET : Good.INGOT}_png`;
        this.btnOne.text = Lang.load(byTicket ? DivineText.DRAW_BY_TICKET : DivineText.DRAW_ONE);
        const price = DefineData.DIVINE_BUY_ONE.v;
        // Having ten or more tickets is shown as a fraction, so 12 give "10/12", while 3 give just
        // "3".
        if (free) this.txtOne.text = Lang.load(CommonText.FREE);
        else if (byTicket) this.txtOne.text = tickets >= 10 ? `10/${tickets}` : String(tickets);
        else this.txtOne.text = String(price);
        // Free and ticket draws cannot lack ingots, so the price check is made for the paid draw
        // alone.
        this.txtOne.textColor = free || byTicket ? Ink.good : affordable(Good.INGOT, price);
        showPrice(this.txtTen, Good.INGOT, DefineData.DIVINE_BUY_TEN.v);
        const sure = MarkProxy.instance.row(Counter.TEN_DRAWS);
        // Once the counter is finished the text announces the sure draw; before that it tells how
        // many are left.
        this.txtLeft.textFlow = sure.isFinish ? Lang.load(DivineText.SURE_NEXT) : Lang.load(DivineText.SURE_AFTER, null, sure.leftNum);
        this.refreshShop();
    }

    /**
     * Without a hero the add sign appears, the frame and rate fall back to placeholders, and both
     * hexagram buttons are disabled.
     */
    refreshToken(): void {
        const entry = this.curHero;
        this.imgAdd.visible = !entry;
        this.imgBG.source = entry?.heroInfo.iconBG ?? "";
        this.imgKuang.source = entry?.heroInfo.iconKuang ?? "GOOD_COLOR_KUANG0_png";
        this.imgHeroIcon.source = entry?.roleInfo.icon ?? "";
        this.txtName.text = entry?.roleInfo.name ?? "";
        if (entry) this.txtName.textColor = ConstData.COLOR[entry.heroInfo.colorIndex];
        // Rounded down, so the chance is never overstated: 37.9 is shown as 37%.
        this.txtRate.textFlow = entry ? Lang.load(DivineText.CHANCE, null, `${Math.floor(entry.rate.v)}%`) : "---";
        this.btnTokenOne.enabled = this.btnTokenAll.enabled = !!entry;
        this.refreshShop();
    }

    refreshShop(): void {
        const { list } = DivineShopProxy.instance;
        // Compared by reference. The same array may hold changed offers, so its rows are redrawn;
        // a different array has to be handed to the scroller.
        if (this.scroll.dataList === list) this.scroll.refresh();
        else this.scroll.dataList = list;
        showPrice(this.txtGua, Good.OMEN, DefineData.DIVINE_GUA_NEED.v);
        this.txtScore.textFlow = Lang.load(DivineText.POINTS, null, GoodProxy.instance.getNum(Good.OMEN));
    }
}

/**
 * Picks the ink for a price: lack if the player has too little of the good, accent otherwise.
 */
const affordable = (good: Good, price: number): Ink => (GoodUtils.isLack(good, price) ? Ink.lack : Ink.accent);

/**
 * Serves the prices that are plain numbers. txtOne is not set through it, because it may show a
 * ticket count or the word for free.
 */
function showPrice(label: Label, good: Good, price: number): void {
    label.text = String(price);
    label.textColor = affordable(good, price);
}
