import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { SLD_FubenVO } from "../../model/fuben/SLD_FubenVO";
import { useEntry } from "../../model/fuben/useEntry";
import { HonorProxy } from "../../model/task/HonorProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AEnterPanel } from "./AEnterPanel";
import { checkEntry } from "./checkEntry";
import { enterBattle } from "./enterBattle";
import { SldEnterUI } from "./SldEnterUI";
import { SldSweepPanel } from "./SldSweepPanel";

const BATTLE = 104;
/** Counts entries and sweeps alike. */
const HONOR = 309;

/** The way to the holy island, by battle or by sweep. */
export class SldEnterPanel extends AEnterPanel<SldEnterUI> {
    protected readonly view = SldEnterUI;
    private _sweep: SldSweepPanel | null = null;

    private get vo(): SLD_FubenVO {
        return FubenProxy.instance.getVO(6);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") checkEntry(this.vo, () => this.enter());
        else if (nameType === "btnSD") this.handleSweep();
    }

    private enter(): void {
        void enterBattle(BATTLE, null, () => {
            useEntry(this.vo);
            HonorProxy.instance.addProcess(HONOR);
        });
    }

    private handleSweep(): void {
        if (this.vo.leftEnterNum <= 0) EffectManager.addPopLang(137);
        else if (!this.vo.canSD) EffectManager.addPopText(Lang.load(814, "ffff00", this.vo.baseInfo.getArg(4)));
        else {
            this._sweep ??= new SldSweepPanel(this.vo, HONOR, () => this._ui.refresh());
            this._sweep.show();
        }
    }

    override destroy(): void {
        super.destroy();
        this._sweep?.destroy();
    }
}
