/*
 * Shows one filter as a titled column of options with its own OK button. The type picks the title,
 * the texts and, for quality, the colours. A touch on an option or on a level band of the owner
 * leads to refresh, which decides whether the button can be used. The button itself is reported in
 * the owner's name, so the panel hears it like a touch on the view.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import { DepotText } from "./DepotText";
import type { EquipResolveUI } from "./EquipResolveUI";
import { ResolveMenuItem } from "./ResolveMenuItem";

/** The texts of the options, by kind of filter; body slots have a list of their own. */
const OPTIONS = [DepotText.STARS, DepotText.HIGH_STARS, DepotText.GEAR_QUALITIES, null, DepotText.ATTRIBUTES];
/**
 * Index of the quality filter, which has to match its place in OPTIONS.
 */
const QUALITY = 2;

/** One way to filter equipment, with its options. */
export class EquipResolveTypeItem extends LayoutEUI {
    declare readonly txtType: Label;
    declare readonly btnOK: Button;
    private readonly options: ResolveMenuItem[];

    constructor(
        readonly type: number,
        private readonly owner: EquipResolveUI,
    ) {
        super("EQUIP_RESOLVE_TYPE_ITEM");
        this.txtType.text = Lang.load(DepotText.FILTERS).split("&")[type];
        const list = OPTIONS[type];
        const texts = list ? Lang.load(list).split("&") : Lang.BODY_NAME;
        // Options stand 36 apart: the third has index 2 and y 120. A quality option i takes colour
        // i + 1, because the panel matches quality q with option q - 1.
        this.options = texts.map((text, i) =>
            ResolveMenuItem.add(this, i, text, 45, 48 + 36 * i, () => this.refresh(), type === QUALITY ? ConstData.COLOR[i + 1] : null),
        );
        this.initBtnTouch([this.btnOK]);
    }

    get chooseList(): number[] {
        return ResolveMenuItem.chosen(this.options);
    }

    initilize(): void {
        // Setting isChoose doesn't run the callback, so refresh has to follow by hand.
        for (const option of this.options) option.isChoose = false;
        this.refresh();
    }

    refresh(): void {
        // Both sides must have a tick, a level band in the owner and an option here; that is why
        // the owner calls this too when a band changes.
        this.btnOK.enabled = this.owner.hasChoose && this.chooseList.length > 0;
    }

    protected override onDown(): void {
        EventManager.dispatchPanelEvent(this.owner, "btnResolve");
    }
}
