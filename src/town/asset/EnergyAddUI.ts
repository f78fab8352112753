/*
 * Lays out the energy window and fills it with live values from the model. initilize prepares one
 * opening: it sets the rewards and the visibility of the countdown, then runs refresh for buttons
 * and price and showRest for the time. showRest can be called again on its own, as the panel does
 * on update, and relies on the visibility that initilize has set.
 */
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { RewardVO } from "../../model/good/RewardVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { energyPrice } from "../../model/lord/refill";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { RewardItem } from "../../ui/items/RewardItem";
import { AssetText } from "./AssetText";

export class EnergyAddUI extends LayoutEUI {
    declare readonly btnFree: Button;
    declare readonly btnMoney: Button;
    declare readonly btnClose: Image;
    declare readonly groupFree: Box;
    declare readonly groupMoney: Box;
    declare readonly txtAdd: Label;
    declare readonly txtNeed: Label;

    /**
     * The button texts and enabled states below are read from these two counter rows, one for free
     * refills and one for paid ones.
     */
    readonly free = MarkProxy.instance.row(Counter.FREE_ENERGY);
    readonly paid = MarkProxy.instance.row(Counter.ENERGY_PURCHASES);
    private readonly cells = [new RewardItem(), new RewardItem()];

    constructor() {
        super("ENERGY_ADD_UI");
        this.groupFree.addChild(this.cells[0]);
        this.groupMoney.addChild(this.cells[1]);
        this.initBtnTouch([this.btnFree, this.btnMoney]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        const { curEnergy, maxEnergy } = LordProxy.instance;
        // Both cells promise the full maximum, not the part that is missing: with 30 of 100 energy
        // they still show 100.
        for (const cell of this.cells) cell.data = new RewardVO(Good.ENERGY, maxEnergy);
        // Must be set before showRest, which does nothing while this label is hidden. At full
        // energy there is no next point to wait for.
        this.txtAdd.visible = curEnergy.v < maxEnergy;
        this.refresh();
        this.showRest();
    }

    refresh(): void {
        const { free, paid } = this;
        const price = energyPrice();
        this.btnFree.text = Lang.load(AssetText.FILL_PRICE, null, free.leftStr);
        // Each button is governed by its own counter, so using up the free refills leaves the paid
        // button enabled.
        this.btnFree.enabled = !free.isFinish;
        this.btnMoney.text = Lang.load(AssetText.FILL_PRICE, null, paid.leftStr);
        this.btnMoney.enabled = !paid.isFinish;
        // Once no purchase is left there is no price to quote, so dashes take its place.
        this.txtNeed.text = paid.isFinish ? "---" : String(price);
        // Having exactly the price is enough: a price of 50 gives the lack colour with 49 ingots
        // and the good colour with 50.
        this.txtNeed.textColor = price > GoodProxy.instance.getNum(Good.INGOT) ? Ink.lack : Ink.good;
    }

    /** Shows the time until the next point of energy. */
    showRest(): void {
        // The label's visibility serves as the flag for "energy was below the maximum", which
        // spares a second look at the lord.
        if (!this.txtAdd.visible) return;
        const { leftTime } = TimeProxy.instance.row(Countdown.ENERGY);
        this.txtAdd.textFlow = Lang.load(AssetText.NEXT_ENERGY, null, TxtUtils.convertTimeMS(leftTime, true));
    }
}
