import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { MansionChildPanel } from "../../core/panel/MansionChildPanel";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { GoodProxy } from "../../model/good/GoodProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { DailyProxy } from "../../model/task/DailyProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { TownProxy } from "../../model/town/TownProxy";
import type { TownVO } from "../../model/town/TownVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import type { MansionPanel } from "./MansionPanel";
import { MansionResultPanel } from "./MansionResultPanel";
import { MansionTownUI } from "./MansionTownUI";
import { TownDetailPanel } from "./TownDetailPanel";

const TAX = { mark: 1, order: 1015, silver: 1713 };
const PROBE_COUNTDOWN = 3;

/** The page of the towns: governors, taxes and patrols. */
export class MansionTownPanel extends MansionChildPanel<MansionPanel> implements IRender {
    private _ui!: MansionTownUI;
    private _list: TownVO[] = [];
    private detail: TownDetailPanel | null = null;
    private result: MansionResultPanel | null = null;

    override show(): void {
        super.show();
        this._list = TownProxy.instance.openList;
        this._ui.initilize(this._list);
        this.refreshProbe();
    }

    override layout(): void {
        super.layout();
        this._ui = new MansionTownUI();
        this.add(this._ui, this._parent.UI.groupMain);
        this.animate(true);
        this.listen(EventName.REFRESH_TIME, this.refreshTime);
    }

    update(): void {
        if (this.isOpen && this._list.length) this._ui.showRest(TimeProxy.instance.getVO(PROBE_COUNTDOWN)!.leftTime);
    }

    override onPanel({ nameType, data }: PanelEvent<TownVO>): void {
        if (nameType === "btnTax") this.handleTax();
        else if (nameType === "btnProbe") void this.handleProbe();
        else if (nameType === "selectItem") {
            this.detail ??= new TownDetailPanel(this);
            this.detail.initilize(data);
        }
    }

    handleTax(): void {
        const governed = this._list.filter(town => town.hasHero && !town.isTrouble);
        const price = this._ui.taxNeed;
        if (MarkProxy.instance.isFinish(TAX.mark)) EffectManager.addPopLang(175);
        else if (GoodProxy.instance.getNum(TAX.order) < price) EffectManager.addLackText(TAX.order);
        else if (!governed.length) EffectManager.addPopLang(170);
        else {
            const lines = governed.map(town => {
                const tax = town.countTaxNum;
                GoodProxy.instance.addItem(TAX.silver, tax, false);
                return report(171, town, tax);
            });
            MarkProxy.instance.addValue(TAX.mark);
            GoodProxy.instance.useItem(TAX.order, price, false);
            DailyProxy.instance.addProcss(4);
            HonorProxy.instance.addProcess(102);
            this.showResult(177, lines);
            this._ui.refreshTax();
            tellChange();
        }
    }

    async handleProbe(): Promise<void> {
        const waiting = this._list.filter(town => town.hasHero && !town.isTrouble && !town.isProbeFinish);
        if (this.isProbed) EffectManager.addPopLang(179);
        else if (!waiting.length) EffectManager.addPopLang(174);
        else {
            const lines = waiting.map(probe);
            DailyProxy.instance.addProcss(5);
            await StoreProxy.instance.saveAwait();
            if (!this._active) return;
            this.showResult(178, lines);
            this.refreshTime();
            tellChange();
        }
    }

    /** What is shown of the towns changed; their order stays. */
    refreshList(): void {
        this._ui.refresh();
    }

    private refreshTime(): void {
        if (!this.isOpen) return;
        this._ui.refresh();
        this.refreshProbe();
    }

    private refreshProbe(): void {
        FilterUtils.gray(this._ui.btnProbe, this.isProbed);
    }

    private get isProbed(): boolean {
        return this._list.every(town => town.isProbeFinish);
    }

    private showResult(title: number, lines: string[]): void {
        this.result ??= new MansionResultPanel();
        this.result.initilize(Lang.load(title), lines);
    }

    override destroy(): void {
        super.destroy();
        this.detail?.destroy();
        this.result?.destroy();
        this._list = [];
    }
}

/** The governor goes round his town; a disloyal one may keep what he finds. */
function probe(town: TownVO): string {
    const { loyal, policy } = town.vassalVO!;
    town.status.setv(1);
    if (MathUtils.checkOdds(100 - loyal.v)) return report(173, town);
    const rewards = ConfigGame.instance.getDrop(town.baseInfo.dropID)!.countReward();
    for (const reward of rewards) reward.amount = Math.floor(reward.amount * (1 + 0.005 * policy));
    RewardUtils.addMulti(rewards, false);
    return report(172, town, RewardUtils.concatName(rewards));
}

const report = (text: number, town: TownVO, gain: string | number = ""): string =>
    Lang.load(text, null, town.name, town.vassalVO!.roleInfo.name, TxtUtils.setColor(gain, "99ff00"));

function tellChange(): void {
    EventManager.dispatchEvent(EventName.REFRESH_ASSET);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
}
