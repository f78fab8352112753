import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import type { DuelBoxVO } from "../../model/duel/DuelBoxVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import { ADuelWindow } from "./ADuelWindow";
import { DuelBoxUI } from "./DuelBoxUI";
import type { DuelPanel } from "./DuelPanel";

/** The chests for the day's wins. */
export class DuelBoxPanel extends ADuelWindow {
    private _ui!: DuelBoxUI;

    constructor(private readonly lobby: Pick<DuelPanel, "showBox">) {
        super();
    }

    override layout(): void {
        super.layout();
        this._ui = new DuelBoxUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize();
    }

    override onPanel({ nameType, data }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnGet") this.open(data as DuelBoxVO);
    }

    private open({ hasGet, canGet, status, baseInfo }: DuelBoxVO): void {
        if (hasGet || !canGet) return;
        status.setv(1);
        RewardUtils.addMulti(baseInfo.rewardArr, true);
        this._ui.scroll.refresh();
        this.lobby.showBox();
    }
}
