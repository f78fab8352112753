/*
 * Collects taxes and sends patrols for all open towns at once, and opens the detail of a tapped
 * town. The town list is taken from TownProxy at each opening, and both actions filter it down to
 * governed towns without trouble. Their outcome goes through report into one shared result panel,
 * and tellChange then notifies the rest of the game. Probing also waits for a save before anything
 * is shown, so the page can have changed state by then.
 */
import { Countdown } from "../../config/ids/Countdown";
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import type { TextID } from "../../core/texts";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { GoodUtils } from "../../model/good/GoodUtils";
import { RewardUtils } from "../../model/good/RewardUtils";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { collectTaxes, probeTowns, taxPrice } from "../../model/town/govern";
import { TownProxy } from "../../model/town/TownProxy";
import type { TownVO } from "../../model/town/TownVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MansionChildPanel } from "./MansionChildPanel";
import { MansionResultPanel } from "./MansionResultPanel";
import { MansionText } from "./MansionText";
import { MansionTownUI } from "./MansionTownUI";
import { TownDetailPanel } from "./TownDetailPanel";

/** The page of the towns: governors, taxes and patrols. */
export class MansionTownPanel extends MansionChildPanel<MansionTownUI> implements IRender {
    protected override readonly view = MansionTownUI;
    private _list: TownVO[] = [];
    /**
     * This panel and the result panel are made on first use and then kept, so destroy has to allow
     * for either being null.
     */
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
        this.animate("always");
        this.listen(EventName.REFRESH_TIME, this.refreshTime);
        // The view's own method is the listener here, which is why the view is passed as its
        // context.
        this.listen(EventName.REFRESH_ASSET, this._ui.refreshTax, this._ui);
    }

    update(): void {
        // Without towns the view shows groupNone, so no countdown is written.
        if (this.isOpen && this._list.length) this._ui.showRest(TimeProxy.instance.row(Countdown.PROBE).leftTime);
    }

    override onPanel({ nameType, data }: PanelEvent<MansionTownUI, TownVO>): void {
        if (nameType === "btnTax") this.handleTax();
        else if (nameType === "btnProbe") void this.handleProbe();
        else if (nameType === "selectItem") {
            this.detail ??= new TownDetailPanel(this);
            this.detail.initilize(data);
        }
    }

    handleTax(): void {
        // The governor filter is also what makes the vassal lookup in report valid.
        const governed = this._list.filter(town => town.hasHero && !town.isTrouble);
        // The checks run from the broadest reason to the narrowest, and only the first that
        // applies is told: the day's count, then the orders, then the lack of a fit town.
        if (MarkProxy.instance.isFinish(Counter.TAXES)) EffectManager.addPopLang(MansionText.TAX_DONE_TODAY);
        else if (GoodUtils.isLack(Good.TAX_ORDER, taxPrice())) EffectManager.addLackText(Good.TAX_ORDER, taxPrice());
        else if (!governed.length) EffectManager.addPopLang(MansionText.NO_TOWN_TO_TAX);
        else {
            const taxes = collectTaxes(governed) ?? [];
            // Taxes and towns are paired by index: for governed towns A and B and taxes 40 and 25,
            // the lines give A 40 and B 25. Filtering or sorting either list in between would
            // credit the wrong town.
            this.showResult(
                MansionText.TAX_RESULT,
                taxes.map((tax, i) => report(MansionText.TAXED, governed[i], tax)),
            );
            tellChange();
        }
    }

    async handleProbe(): Promise<void> {
        // Unlike the tax filter, this one also leaves out towns already probed, so a patrol covers
        // just the rest.
        const waiting = this._list.filter(town => town.hasHero && !town.isTrouble && !town.isProbeFinish);
        if (this.isProbed) EffectManager.addPopLang(MansionText.ALL_PROBED);
        else if (!waiting.length) EffectManager.addPopLang(MansionText.NO_TOWN_TO_PROBE);
        else {
            // Finds are paired with waiting by index too. The lines are written before the save,
            // while the towns and governors are still those that were probed.
            const lines = probeTowns(waiting).map((found, i) =>
                found.length
                    ? report(MansionText.PROBED, waiting[i], RewardUtils.concatName(found))
                    : report(MansionText.PROBE_EMPTY, waiting[i]),
            );
            // Results are held back until the save has completed.
            await StoreProxy.instance.saveAwait();
            // The wait gives the player time to leave, so the page's state is checked before its
            // view is touched.
            if (!this._active) return;
            this.showResult(MansionText.PROBE_RESULT, lines);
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
        // Redraws the rows first and the button after; handleProbe uses this same path, so the
        // probe marks change without reopening the page.
        this._ui.refresh();
        this.refreshProbe();
    }

    private refreshProbe(): void {
        FilterUtils.gray(this._ui.btnProbe, this.isProbed);
    }

    private get isProbed(): boolean {
        // True for an empty list as well, since every has nothing to fail on; the button is then
        // gray.
        return this._list.every(town => town.isProbeFinish);
    }

    private showResult(title: TextID, lines: string[]): void {
        // One panel serves both taxes and patrols and is refilled each time.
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

/**
 * Requires a town with a governor. The gain is left out for an empty patrol and then defaults to
 * an empty text.
 */
const report = (text: TextID, town: TownVO, gain: string | number = ""): string =>
    Lang.load(text, null, town.name, town.vassalVO!.roleInfo.name, TxtUtils.setColor(gain, Ink.good));

/**
 * The asset event also reaches this page's own listener, which redraws the tax price and the times
 * left.
 */
function tellChange(): void {
    EventManager.dispatchEvent(EventName.REFRESH_ASSET);
    EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
}
