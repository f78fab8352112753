import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { SLYJ_FubenVO } from "../../model/fuben/SLYJ_FubenVO";
import { useEntry } from "../../model/fuben/useEntry";
import { HonorProxy } from "../../model/task/HonorProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AEnterPanel } from "./AEnterPanel";
import { checkEntry } from "./checkEntry";
import { enterBattle } from "./enterBattle";
import { SlyjEnterUI } from "./SlyjEnterUI";
import { SlyjSweepPanel } from "./SlyjSweepPanel";

const BATTLE = 105;
/** Counts entries and sweeps alike. */
const HONOR = 310;

/** The ruins of the four beasts: choose one of them and his floor. */
export class SlyjEnterPanel extends AEnterPanel<SlyjEnterUI> {
    protected readonly view = SlyjEnterUI;
    private _sweep: SlyjSweepPanel | null = null;

    private get vo(): SLYJ_FubenVO {
        return FubenProxy.instance.getVO(7);
    }

    override onPanel({ nameType }: PanelEvent): void {
        const floor = this._ui.curInfo;
        if (nameType === "btnClose") this.close();
        else if (!floor) return;
        else if (nameType === "btnEnter") checkEntry(this.vo, () => this.enter(floor));
        else if (nameType === "btnSD") this.handleSweep(floor);
    }

    private enter(floor: SlyjInforVO): void {
        void enterBattle(BATTLE, floor, () => {
            useEntry(this.vo);
            HonorProxy.instance.addProcess(HONOR);
        });
    }

    private handleSweep(floor: SlyjInforVO): void {
        if (this.vo.leftEnterNum <= 0) EffectManager.addPopLang(137);
        else if (!floor.canSD) EffectManager.addPopText(Lang.load(814, "ffff00", floor.needBR));
        else {
            this._sweep ??= new SlyjSweepPanel(this.vo, HONOR, () => this._ui.refresh());
            this._sweep.initilize(floor);
        }
    }

    override destroy(): void {
        super.destroy();
        this._sweep?.destroy();
    }
}
