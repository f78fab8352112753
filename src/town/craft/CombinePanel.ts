import { DailyGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { GoodProxy } from "../../model/good/GoodProxy";
import { NeedUtils } from "../../model/good/NeedUtils";
import { DailyProxy } from "../../model/task/DailyProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { NpcFuncPanel } from "../street/NpcFuncPanel";
import { TownText } from "../TownText";
import { CombineUI } from "./CombineUI";

const ALL = 99999;

/** The craftsman's service: makes goods of others. */
export class CombinePanel extends BasePanel<CombineUI> {
    protected override readonly view = CombineUI;

    constructor() {
        super(false);
    }

    protected override place(): void {
        this.add(this._ui, NpcFuncPanel.UI.groupFunc);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType }: PanelEvent<CombineUI>): void {
        if (nameType === "btnOne") this.craft(1);
        else if (nameType === "btnFive") this.craft(5);
        else if (nameType === "btnAll") PromptFrame.instance.create(Lang.load(TownText.ASK_MAKE_ALL), () => this.craft(ALL), this);
    }

    /** Makes the given number, or as many as the materials allow. */
    private craft(limit: number): void {
        const { info } = this._ui;
        if (!info || NeedUtils.isLack(info.needList)) return;
        const { instance: bag } = GoodProxy;
        const count = Math.min(limit, ...info.needList.map(need => Math.floor(bag.getNum(need.id) / need.amount)));
        for (const need of info.needList) bag.useItem(need.id, count * need.amount, false);
        bag.addItem(info.id, count, true);
        DailyProxy.instance.addProcss(DailyGoal.CRAFT);
        this._ui.refresh();
        EffectManager.addRewardText(info.id, count);
    }
}
