/*
 * Shows both cards side by side with their rewards, prices, buttons and state. Rewards and prices
 * are set once in the constructor; refresh sets what depends on ownership and claims, and update
 * rewrites only the month card's label. The slide is separate, so a redraw does not start it
 * again.
 */
import { CommonText } from "../../config/CommonText";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ease } from "../../engine/Ease";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { Tween } from "../../engine/Tween";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { FOREVER_CARD, type MallCard, MONTH_CARD } from "./MallCard";
import { MallText } from "./MallText";

const SLIDE = 500;

export class MallCardUI extends LayoutEUI {
    declare readonly groupMonth: Box;
    declare readonly groupYear: Box;
    declare readonly btnBuyMonth: Button;
    declare readonly btnGetMonth: Button;
    declare readonly btnBuyYear: Button;
    declare readonly btnGetYear: Button;
    declare readonly imgTipMonth: Image;
    declare readonly imgTipYear: Image;
    declare readonly txtMonth: Label;
    declare readonly txtYear: Label;

    constructor() {
        super("MALL_CARD_UI");
        this.dress(MONTH_CARD, this.groupMonth, this.btnBuyMonth);
        this.dress(FOREVER_CARD, this.groupYear, this.btnBuyYear);
        this.initBtnTouch([this.btnBuyMonth, this.btnGetMonth, this.btnBuyYear, this.btnGetYear]);
    }

    /**
     * Fills the parts that refresh never touches. The RewardGroup is not kept in a field, as it is
     * given its group and shown just once.
     */
    private dress({ rewards, product }: MallCard, group: Box, btnBuy: Button): void {
        new RewardGroup(3, 0, 134, 84, 0.9, true, group).show(rewards);
        btnBuy.text = Lang.load(CommonText.YUAN) + product.price;
    }

    /** The cards come in from both sides. */
    slide(): void {
        // Each tuple is a group, its start and its end: the month card moves right from 0 to 100,
        // the other left from 530 to 430. The ease runs a little past the end and comes back.
        for (const [group, from, to] of [[this.groupMonth, 0, 100] as const, [this.groupYear, 530, 430] as const]) {
            // The tab can be shown again during a slide; without this two tweens would pull at the
            // same x.
            Tween.removeTweens(group);
            group.x = from;
            Tween.get(group).to({ x: to }, SLIDE, Ease.backOut);
        }
    }

    refresh(): void {
        this.showCard(MONTH_CARD, this.btnBuyMonth, this.btnGetMonth, this.imgTipMonth);
        this.showCard(FOREVER_CARD, this.btnBuyYear, this.btnGetYear, this.imgTipYear);
        this.showState(this.txtYear, FOREVER_CARD.isOwned ? Lang.load(MallText.CARD_FOR_EVER) : null);
        this.update();
    }

    /**
     * Just one of the three is visible: the buy button without the card, the get button while a
     * present waits, the tip once it is taken. This holds because canGet is never true without
     * isOwned.
     */
    private showCard({ isOwned, canGet }: MallCard, btnBuy: Button, btnGet: Button, imgTip: Image): void {
        btnBuy.visible = !isOwned;
        btnGet.visible = canGet;
        imgTip.visible = isOwned && !canGet;
    }

    /**
     * A null means the card is not running and gives the closed text in the plain colour.
     */
    private showState(label: Label, running: string | null): void {
        label.text = running ?? Lang.load(MallText.CARD_CLOSED);
        label.textColor = running ? Ink.good : Ink.plain;
    }

    /** Runs every frame, as the month card may expire. */
    update(): void {
        // The difference is divided by 1000 before it is formatted, so 90000 gives 90.
        const left = (StoreProxy.instance.store.subMonth - TimeProxy.instance.cur.stamp) / 1000;
        this.showState(this.txtMonth, MONTH_CARD.isOwned ? Lang.load(MallText.CARD_DAYS_LEFT, null, TxtUtils.convertTimeDHMS(left)) : null);
    }

    protected override overRemoveStage(): void {
        // Stops a slide still under way when the view leaves the stage.
        Tween.removeTweens(this.groupMonth);
        Tween.removeTweens(this.groupYear);
    }
}
