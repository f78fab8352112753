import { DefineData } from "../../config/DefineData";
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { DailyGoal, HonorGoal, SevenGoal, TaskGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { SevenProxy } from "../../model/task/SevenProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import type { DivineShopVO } from "../../model/town/DivineShopVO";
import type { DivineTokenVO } from "../../model/town/DivineTokenVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import type { Divine_Reward_Good_VO } from "./Divine_Reward_Good_VO";
import { DivineChoosePanel } from "./DivineChoosePanel";
import { DivineChouHandler, type DivineReward } from "./DivineChouHandler";
import { DivineResultItem } from "./DivineResultItem";
import { DivineResultPanel } from "./DivineResultPanel";
import type { DivineShopItem } from "./DivineShopItem";
import { DivineText } from "./DivineText";
import { DivineUI } from "./DivineUI";

const TEN = 10;
/** Tokens from which on the reading was right. */
const RIGHT = 10;

/** Divination: draws that bring heroes, hexagrams that bring the tokens of one, and the diviner's own shop. */
export class DivinePanel extends BasePanel<DivineUI> implements IRender {
    protected override readonly view = DivineUI;
    private readonly choose = new DivineChoosePanel(this);
    private readonly result = new DivineResultPanel();
    private readonly handler = new DivineChouHandler();
    private readonly shopTime = TimeProxy.instance.row(Countdown.DIVINE_SHOP);

    constructor() {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, NpcFuncPanel.UI.groupFunc);
    }

    override layout(): void {
        super.layout();
        this.animate(true);
        this.listen(EventName.REFRESH_TIME, this.refreshTime);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
        TaskProxy.instance.setFinish(TaskGoal.DIVINE_OPENED);
    }

    update(): void {
        if (this.isOpen) this._ui.txtDate.text = Lang.load(DivineText.NEW_GOODS_IN, null, TxtUtils.convertTimeDHMS(this.shopTime.leftTime));
    }

    private refreshTime(): void {
        if (this.isOpen) this._ui.refreshShop();
    }

    override onPanel({ nameType, data }: PanelEvent<DivineUI | DivineShopItem>): void {
        switch (nameType) {
            case "btnOne":
                void this.drawOne();
                break;
            case "btnTen":
                void this.drawTen();
                break;
            case "btnTokenOne":
                void this.readOne();
                break;
            case "btnTokenAll":
                PromptFrame.instance.create(Lang.load(DivineText.ASK_TELL_TEN), this.readAll, this);
                break;
            case "btnAdd":
                this.choose.show();
                break;
            case "btnBuy":
                this.buy(data as DivineShopVO);
        }
    }

    confirmChoose(entry: DivineTokenVO): void {
        this._ui.curHero = entry;
        this._ui.refreshToken();
    }

    /** Free draws first, then up to ten tickets at once, then premium currency. */
    private async drawOne(): Promise<void> {
        const free = MarkProxy.instance.row(Counter.FREE_DRAWS);
        const tickets = Math.min(TEN, GoodProxy.instance.getNum(Good.TICKET));
        if (!free.isFinish) {
            free.add();
            await this.draw(1, false);
        } else if (tickets > 0) {
            GoodProxy.instance.useItem(Good.TICKET, tickets, false);
            await this.draw(tickets, false);
        } else if (GoodUtils.checkUse(Good.INGOT, DefineData.DIVINE_BUY_ONE.v)) await this.draw(1, true);
    }

    private async draw(count: number, paid: boolean): Promise<void> {
        const results = this.handler.handleOne(count, paid);
        await this.showDraws(results, 10 * count);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    private async drawTen(): Promise<void> {
        if (!GoodUtils.checkUse(Good.INGOT, DefineData.DIVINE_BUY_TEN.v)) return;
        const results = this.handler.handleTen();
        HonorProxy.instance.addProcess(HonorGoal.TEN_DRAW);
        await this.showDraws(results, 120);
    }

    /** What was drawn is saved before it is seen. */
    private async showDraws(results: DivineReward[], omens: number): Promise<void> {
        GoodProxy.instance.addItem(Good.OMEN, omens, false);
        await StoreProxy.instance.saveAwait();
        if (!this._active) return;
        DivineResultItem.isToken = false;
        if (results.length > 1) this.result.showMulti(results);
        else this.result.showOne(results[0]);
        this._ui.refreshDraw();
    }

    private async readOne(): Promise<void> {
        const entry = this._ui.curHero;
        if (entry && GoodUtils.checkUse(Good.OMEN, DefineData.DIVINE_GUA_NEED.v)) await this.showGua([this.read(entry)]);
    }

    /** Ten readings at most; a right one ends them. */
    private async readAll(): Promise<void> {
        const entry = this._ui.curHero;
        const price = DefineData.DIVINE_GUA_NEED.v;
        if (!entry) return;
        if (GoodUtils.isLack(Good.OMEN, price)) {
            EffectManager.addLackText(Good.OMEN);
            return;
        }
        const results: Divine_Reward_Good_VO[] = [];
        do {
            GoodProxy.instance.useItem(Good.OMEN, price, false);
            results.push(this.read(entry));
        } while (results.length < TEN && !isRight(results) && !GoodUtils.isLack(Good.OMEN, price));
        await this.showGua(results);
    }

    private read(entry: DivineTokenVO): Divine_Reward_Good_VO {
        const result = this.handler.createGua(entry);
        DailyProxy.instance.addProcss(DailyGoal.DIVINE);
        SevenProxy.instance.addProcess(SevenGoal.DIVINE);
        return result;
    }

    private async showGua(results: Divine_Reward_Good_VO[]): Promise<void> {
        await StoreProxy.instance.saveAwait();
        if (!this._active) return;
        DivineResultItem.isToken = true;
        if (results.length > 1) this.result.showMulti(results, isRight(results) ? DivineText.TELLING_RIGHT : DivineText.TELLING_FAILED);
        else this.result.showGua(results[0]);
        this._ui.refreshToken();
    }

    private buy(offer: DivineShopVO): void {
        const { price, rewardVO } = offer.baseInfo;
        if (!offer.canGet || !GoodUtils.checkUse(Good.OMEN, price)) return;
        offer.status.setv(1);
        GoodProxy.instance.addItem(rewardVO.id, rewardVO.amount, true);
        this._ui.refreshShop();
        EffectManager.addRewardText(rewardVO.baseInfo, rewardVO.amount);
    }

    override destroy(): void {
        super.destroy();
        this.choose.destroy();
        this.result.destroy();
    }
}

const isRight = (results: Divine_Reward_Good_VO[]): boolean => results[results.length - 1].rewardVO.amount >= RIGHT;
