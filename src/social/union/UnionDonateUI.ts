/*
 * Shows the guild's level and progress, the donations left today and a row of donation options.
 * The option items are built once in the constructor, and a tap on one is dispatched as a panel
 * event carrying its configuration. Everything that changes is read again in refresh, which the
 * panel calls on showing and after each donation.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { UnionProxy } from "../../model/union/UnionProxy";
import { UnionDonateItem } from "./UnionDonateItem";
import { UnionText } from "./UnionText";

/**
 * An upper limit: further configured options are cut off, and a shorter list simply gives fewer
 * items.
 */
const OPTIONS = 3;

export class UnionDonateUI extends LayoutEUI {
    declare readonly txtLevel: Label;
    declare readonly txtProcess: Label;
    declare readonly imgBar: Image;
    declare readonly txtNum: Label;
    declare readonly btnClose: Image;
    /** The day's donations. */
    readonly mark = MarkProxy.instance.row(Counter.UNION_DONATIONS);
    private readonly items: readonly UnionDonateItem[];

    constructor() {
        super("UNION_DONATE_UI");
        this.items = ConfigGame.instance.donates.slice(0, OPTIONS).map((option, i) => {
            const item = this.addChild(new UnionDonateItem(option));
            // Items stand 242 apart, so their left edges are at 140, 382 and 624.
            item.position.set(140 + 242 * i, 207);
            // The closure keeps the option, so onPanel receives it as data without looking it up.
            item.btnDonate.on("pointertap", () => EventManager.dispatchPanelEvent(this, "btnDonate", option));
            return item;
        });
        this.initDisplayTouch([this.btnClose]);
    }

    refresh(): void {
        const { configs, curInfo, own } = UnionProxy.instance;
        const { exp } = own;
        const next = ArrayUtils.loadValue(curInfo.level, configs).exp;
        this.txtLevel.text = `Lv${curInfo.level}`;
        this.txtProcess.text = `${exp}/${next}`;
        // Capped at the full width: 450 of 600 gives 0.75, while 700 of 600 gives 1 rather than a
        // bar that overflows.
        this.imgBar.scale.x = Math.min(1, exp / next);
        const { leftNum, isFinish } = this.mark;
        this.txtNum.text = Lang.load(UnionText.DONATIONS_LEFT, null, leftNum);
        this.txtNum.textColor = isFinish ? Ink.lack : Ink.good;
        for (const { btnDonate } of this.items) FilterUtils.gray(btnDonate, isFinish);
    }
}
