/*
 * Turns presses on the divination page into draws, hexagram readings and purchases. For a draw or
 * reading, the handler works out the results, the store saves them, and the result panel shows
 * them before the page is refreshed. The chosen hero is kept on the view as curHero, written by
 * confirmChoose and read by read(). Purchases skip the result panel and just float the reward
 * text.
 */
import { Countdown } from "../../config/ids/Countdown";
import { TaskGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { TaskProxy } from "../../model/task/TaskProxy";
import { DivineChouHandler, type DivineReward, isRight } from "../../model/town/DivineChouHandler";
import type { DivineShopVO } from "../../model/town/DivineShopVO";
import type { DivineTokenVO } from "../../model/town/DivineTokenVO";
import { buyForOmens } from "../../model/town/market";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { ANpcPage } from "../street/ANpcPage";
import { DivineChoosePanel } from "./DivineChoosePanel";
import { DivineResultItem } from "./DivineResultItem";
import { DivineResultPanel } from "./DivineResultPanel";
import type { DivineShopItem } from "./DivineShopItem";
import { DivineText } from "./DivineText";
import { DivineUI } from "./DivineUI";

const TEN = 10;

/** Divination: draws for heroes, hexagrams for the tokens of one hero, and the diviner's shop. */
export class DivinePanel extends ANpcPage<DivineUI> implements IRender {
    protected override readonly view = DivineUI;
    private readonly choose = new DivineChoosePanel(this);
    private readonly result = new DivineResultPanel();
    private readonly handler = new DivineChouHandler();
    private readonly shopTime = TimeProxy.instance.row(Countdown.DIVINE_SHOP);

    override layout(): void {
        super.layout();
        this.animate("always");
        this.listen(EventName.REFRESH_TIME, this.refreshTime);
        // The view is passed as the receiver because refreshDraw is its own method and reads its
        // labels through this.
        this.listen(EventName.NEW_DAY, this._ui.refreshDraw, this._ui);
    }

    override show(): void {
        super.show();
        // Clears the chosen hero, so after each opening one has to be chosen again before a
        // hexagram can be read.
        this._ui.initilize();
        TaskProxy.instance.setFinish(TaskGoal.DIVINE_OPENED);
    }

    update(): void {
        if (this.isOpen) this._ui.txtDate.text = Lang.load(DivineText.NEW_GOODS_IN, null, TxtUtils.convertTimeDHMS(this.shopTime.leftTime));
    }

    /**
     * Restocking swaps the offers, so the rows are redrawn if the page is open; a closed page
     * catches up through initilize in show().
     */
    private refreshTime(): void {
        if (this.isOpen) this._ui.refreshShop();
    }

    override onPanel({ nameType, data }: PanelEvent<DivineUI | DivineShopItem, DivineShopVO>): void {
        switch (nameType) {
            case "btnOne":
                void this.drawOne();
                break;
            case "btnTen":
                void this.drawTen();
                break;
            case "btnTokenOne":
                void this.read(1);
                break;
            case "btnTokenAll":
                PromptFrame.instance.create(Lang.load(DivineText.ASK_TELL_TEN), this.readAll, this);
                break;
            case "btnAdd":
                this.choose.show();
                break;
            case "btnBuy":
                // data is the offer of the pressed row and is used by this case alone.
                this.buy(data);
        }
    }

    confirmChoose(entry: DivineTokenVO): void {
        this._ui.curHero = entry;
        this._ui.refreshToken();
    }

    private async drawOne(): Promise<void> {
        await this.showDraws(this.handler.drawOne());
        // Sent once showDraws has settled, even if the draw was refused, since a null result
        // simply returns.
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private async drawTen(): Promise<void> {
        await this.showDraws(this.handler.drawTen());
    }

    /** Saves before showing the results, so that reloading the page cannot change them. */
    private async showDraws(results: DivineReward[] | null): Promise<void> {
        if (!results) return;
        await StoreProxy.instance.saveAwait();
        // The page may have gone inactive during the save. The results are already stored by then,
        // so just their display is dropped.
        if (!this._active) return;
        // Must be set before the result panel is called: the lots read this shared flag for their
        // caption while they are being built.
        DivineResultItem.isToken = false;
        if (results.length > 1) this.result.showMulti(results);
        else this.result.showOne(results[0]);
        this._ui.refreshDraw();
    }

    /** Reads up to ten hexagrams, until one succeeds. */
    private readAll(): void {
        void this.read(TEN);
    }

    /**
     * times is an upper limit, so the length of the results picks the display. If ten are asked
     * for and the third succeeds, three lots fall in a row; if the first succeeds, the single one
     * spins through showGua. Without a chosen hero the list is empty and nothing is saved or
     * shown.
     */
    private async read(times: number): Promise<void> {
        const entry = this._ui.curHero;
        const results = entry ? this.handler.read(entry, times) : [];
        if (!results.length) return;
        await StoreProxy.instance.saveAwait();
        if (!this._active) return;
        DivineResultItem.isToken = true;
        if (results.length > 1) this.result.showMulti(results, isRight(results) ? DivineText.TELLING_RIGHT : DivineText.TELLING_FAILED);
        else this.result.showGua(results[0]);
        this._ui.refreshToken();
    }

    private buy(offer: DivineShopVO): void {
        const { rewardVO } = offer.baseInfo;
        // A refused purchase ends here with the page unchanged.
        if (!buyForOmens(offer)) return;
        // refreshDraw also runs refreshShop, so the ticket display, the omen balance and the sold
        // state of the row are all brought up to date.
        this._ui.refreshDraw();
        EffectManager.addRewardText(rewardVO.baseInfo, rewardVO.amount);
    }

    override destroy(): void {
        super.destroy();
        // Both panels are created by this page and are not part of its view, so they are destroyed
        // separately.
        this.choose.destroy();
        this.result.destroy();
    }
}
