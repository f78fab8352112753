/*
 * Offers two ways to use an entry: a battle, or a sweep that settles entries at once. The battle
 * passes through `checkEntry` and then `enterBattle`, with `useEntry` as a callback. The sweep is
 * checked here and then left to `SldSweepPanel`, which calls back to refresh this window when it
 * is done.
 */
import { CommonText } from "../../config/CommonText";
import { Dungeon } from "../../config/ids/Dungeon";
import { HonorGoal } from "../../config/ids/Progress";
import { Lang } from "../../config/Lang";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { Ink } from "../../engine/inks";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import type { SLD_FubenVO } from "../../model/fuben/SLD_FubenVO";
import { useEntry } from "../../model/fuben/useEntry";
import { EffectManager } from "../../ui/effects/EffectManager";
import { checkEntry } from "./checkEntry";
import { FubenText } from "./FubenText";
import { SldEnterUI } from "./SldEnterUI";
import { SldSweepPanel } from "./SldSweepPanel";

/** The way to the holy island, by battle or by sweep. */
export class SldEnterPanel extends WindowPanel<SldEnterUI> {
    protected override readonly view = SldEnterUI;
    protected override readonly daily = true;
    /**
     * Null until the first sweep that is allowed; after that the same panel is shown again.
     */
    private _sweep: SldSweepPanel | null = null;

    private get vo(): SLD_FubenVO {
        return FubenProxy.instance.getVO(Dungeon.SLD);
    }

    override onPanel({ nameType }: PanelEvent<SldEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") checkEntry(this.vo, () => this.enter());
        else if (nameType === "btnSD") this.handleSweep();
    }

    private enter(): void {
        // Passing `useEntry` as a callback leaves the moment of using the entry to `enterBattle`.
        void SceneManager.instance.enterBattle(Location.SLD, null, () => useEntry(this.vo, HonorGoal.SLD));
    }

    private handleSweep(): void {
        // Tries are tested first, so a player with none left reads that message even if `canSD` is
        // false too. The second message names `needBR`, the value he has to reach.
        if (this.vo.leftEnterNum <= 0) EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
        else if (!this.vo.canSD) EffectManager.addPopText(Lang.load(FubenText.SWEEP_POWER, Ink.accent, this.vo.needBR));
        else {
            // The callback looks up `_ui` when it runs, not when the panel is built.
            this._sweep ??= new SldSweepPanel(this.vo, HonorGoal.SLD, () => this._ui.refresh());
            this._sweep.show();
        }
    }

    override destroy(): void {
        super.destroy();
        // The sweep panel is owned here and goes with this one; it may not have been created.
        this._sweep?.destroy();
    }
}
