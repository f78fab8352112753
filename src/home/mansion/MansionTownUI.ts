/*
 * Lists the towns and carries the two buttons that act on all of them, with the tax price, the
 * times left and the countdown to the next probe. The panel fills it through initilize and later
 * calls the narrower refreshes, so a change in goods redraws only the tax part. Taps on rows and
 * buttons are passed on as events; no rule is decided here.
 */
import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { taxPrice } from "../../model/town/govern";
import type { TownVO } from "../../model/town/TownVO";
import { HelpTip } from "../../ui/tips/HelpTip";
import { MansionText } from "./MansionText";
import { MansionTownItem } from "./MansionTownItem";

/** The lord's towns, and what can be done in all of them at once. */
export class MansionTownUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly groupMain: Box;
    declare readonly groupNone: Box;
    declare readonly btnTax: Button;
    declare readonly btnProbe: Button;
    declare readonly txtProbe: Label;
    declare readonly txTaxNum: Label;
    declare readonly txtTaxNeed: Label;
    private readonly scroll = new ListScroller<TownVO>();

    constructor() {
        super("MANSION_TOWN_UI");
        HelpTip.create(this.btnHelp, Lang.load(MansionText.TOWN_HELP));
        this.scroll.setPosition(30, 50, 740, 310);
        this.scroll.setRender(MansionTownItem, { kind: "vertical", gap: 5 });
        // Only the list knows which row was tapped, so its event is turned into the panel event
        // the page listens for.
        this.scroll.list.on("itemTap", ({ item }: { item: TownVO }) => EventManager.dispatchPanelEvent(this, "selectItem", item));
        this.groupMain.addChild(this.scroll);
        this.initBtnTouch([this.btnTax, this.btnProbe]);
    }

    initilize(towns: TownVO[]): void {
        this.scroll.reset();
        this.scroll.dataList = towns;
        // Exactly one of the two groups is visible: the notice for an empty list, otherwise the
        // list with its surroundings.
        this.groupNone.visible = !towns.length;
        this.groupMain.visible = towns.length > 0;
        this.refreshTax();
    }

    refresh(): void {
        // Redraws the rows with the list already set, so neither their order nor their number is
        // reconsidered.
        this.scroll.refresh();
    }

    refreshTax(): void {
        const { isFinish, leftNum } = MarkProxy.instance.row(Counter.TAXES);
        const owned = GoodProxy.instance.getNum(Good.TAX_ORDER);
        const price = taxPrice();
        // Only the daily count disables the button. With too few orders it stays enabled, and a
        // tap makes the panel name the missing good.
        this.btnTax.enabled = !isFinish;
        this.txTaxNum.text = Lang.load(MansionText.TAX_TIMES_LEFT, null, leftNum);
        this.txTaxNum.textColor = isFinish ? Ink.accent : Ink.good;
        // The price comes first and the stock second: a price of 3 with 5 owned reads 3/5.
        this.txtTaxNeed.text = `${price}/${owned}`;
        // Owning exactly the price is enough, so 5/5 is still in the good color.
        this.txtTaxNeed.textColor = price > owned ? Ink.bad : Ink.good;
    }

    /** Seconds until the towns can be probed again. */
    showRest(seconds: number): void {
        this.txtProbe.text = Lang.load(MansionText.NEXT_PROBE, null, TxtUtils.convertTimeDHMS(seconds));
    }
}
