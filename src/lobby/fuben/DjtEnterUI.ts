/*
 * Lays out the trial's challenger cards and shows what a new set costs and how many resets remain.
 * The constructor makes one card for each entry in the list, and `refresh` only hands those cards
 * new data. It has to be called before the cards show anyone, which the panel does on opening and
 * after each change.
 */
import { CommonText } from "../../config/CommonText";
import { Dungeon } from "../../config/ids/Dungeon";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { GoodProxy } from "../../model/good/GoodProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { showPrice } from "./checkEntry";
import { DJT_Enter_Item } from "./DJT_Enter_Item";

/**
 * With three challengers the cards stand at x 136, 370 and 604.
 */
const CARDS = { x: 136, y: 124, gap: 234 };

export class DjtEnterUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnClose: Image;
    declare readonly btnRefresh: Button;
    declare readonly btnSD: Button;
    declare readonly txtNeed: Label;
    declare readonly txtNum: Label;
    private readonly items: DJT_Enter_Item[];
    private readonly vo = FubenProxy.instance.getVO(Dungeon.DJT);

    constructor() {
        super("DJT_ENTER_UI");
        // Set once, when the view is built; a sweep that opens later shows only in a new view.
        FilterUtils.gray(this.btnSD, !FubenProxy.instance.is_jdt_sd_open);
        HelpTip.create(this.btnHelp, this.vo.baseInfo.des);
        this.initBtnTouch([this.btnRefresh, this.btnSD]);
        tapOnce(this.btnRefresh);
        this.initDisplayTouch([this.btnClose]);
        // The number of cards is fixed here, so a list that later grew longer would have entries
        // without a card.
        this.items = this.vo.list.map((_, i) => {
            const item = this.addChild(new DJT_Enter_Item());
            item.position.set(CARDS.x + i * CARDS.gap, CARDS.y);
            return item;
        });
    }

    refresh(): void {
        const { resetPrice, leftResetNum, list } = this.vo;
        // Shows price and stock together: a price of 20 with 500 ingots reads "20/500". A price of
        // 0 shows the word for free instead.
        const price = resetPrice ? `${resetPrice}/${GoodProxy.instance.getNum(Good.INGOT)}` : Lang.load(CommonText.FREE);
        showPrice(this.txtNeed, resetPrice, price);
        this.txtNum.text = Lang.load(CommonText.CHANGES_LEFT, null, leftResetNum);
        this.txtNum.textColor = leftResetNum <= 0 ? Ink.accent : Ink.good;
        this.btnRefresh.enabled = leftResetNum > 0;
        this.items.forEach((item, i) => {
            // Pairs card and challenger by position, reading the list afresh so that newly called
            // challengers replace the old ones.
            item.data = list[i];
        });
    }
}
