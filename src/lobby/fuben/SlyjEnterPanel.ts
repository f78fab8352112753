/*
 * Starts a battle or a sweep for the floor selected in the UI. Both ways use the dungeon's shared
 * tries, but the floor decides what is fought and whether it may be swept. The battle goes through
 * `checkEntry` to `enterBattle`; the sweep goes to a panel that is created once and given the
 * floor at each opening.
 */
import { CommonText } from "../../config/CommonText";
import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { HonorGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { SLYJ_FubenVO } from "../../model/fuben/SLYJ_FubenVO";
import { useEntry } from "../../model/fuben/useEntry";
import { EffectManager } from "../../ui/effects/EffectManager";
import { checkEntry } from "./checkEntry";
import { FubenText } from "./FubenText";
import { SlyjEnterUI } from "./SlyjEnterUI";
import { SlyjSweepPanel } from "./SlyjSweepPanel";

/** The ruins of the four beasts: choose one of them and his floor. */
export class SlyjEnterPanel extends WindowPanel<SlyjEnterUI> {
    protected override readonly view = SlyjEnterUI;
    protected override readonly daily = true;
    private _sweep: SlyjSweepPanel | null = null;

    private get vo(): SLYJ_FubenVO {
        return FubenProxy.instance.getVO(Dungeon.SLYJ);
    }

    override onPanel({ nameType }: PanelEvent<SlyjEnterUI>): void {
        // Read once per tap, so the check and the later callback work with the same floor.
        const floor = this._ui.curInfo;
        // Closing is tested before the floor, so the window can be closed even when no floor is
        // set.
        if (nameType === "btnClose") this.close();
        else if (!floor) return;
        else if (nameType === "btnEnter") checkEntry(this.vo, () => this.enter(floor));
        else if (nameType === "btnSD") this.handleSweep(floor);
    }

    private enter(floor: SlyjInforVO): void {
        // The floor travels as the battle's data, and `useEntry` waits until `enterBattle` calls
        // it.
        void SceneManager.instance.enterBattle(Location.SLYJ, floor, () => useEntry(this.vo, HonorGoal.SLYJ));
    }

    private handleSweep(floor: SlyjInforVO): void {
        if (this.vo.leftEnterNum <= 0) EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
        else if (!floor.canSD) EffectManager.addPopText(Lang.load(FubenText.SWEEP_POWER, Ink.accent, floor.needBR));
        else {
            // The constructor gets no floor, because the same panel serves whichever floor is
            // selected later.
            this._sweep ??= new SlyjSweepPanel(this.vo, HonorGoal.SLYJ, () => this._ui.refresh());
            this._sweep.initilize(floor);
        }
    }

    override destroy(): void {
        super.destroy();
        // Nothing to destroy if no sweep was opened.
        this._sweep?.destroy();
    }
}
