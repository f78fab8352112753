/*
 * Opens the sheep lobby with the ranking and leads from there into the hunt. The stored region
 * decides the way: with one, the battle starts directly; without one, the region window opens
 * first and starts the battle itself after confirmation.
 */
import { Counter } from "../../config/ids/Counter";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SheepProxy } from "../../model/boss/SheepProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { SheepRegionPanel } from "./SheepRegionPanel";
import { SheepUI } from "./SheepUI";

export class SheepPanel extends ScenePanel<SheepUI> {
    protected override readonly view = SheepUI;
    protected override readonly daily = true;
    private choose: SheepRegionPanel | null = null;

    override show(): void {
        super.show();
        // A ranking that is not there yet counts as empty, and the view then shows its notice
        // instead of rows.
        this._ui.initilize(SheepProxy.instance.rankList ?? []);
        SceneManager.instance.prepareBattle(Location.SHEEP);
    }

    override onPanel({ nameType }: PanelEvent<SheepUI>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnStart") this.handleStart();
    }

    /** The player has to choose a region before the first hunt. */
    handleStart(): void {
        // Region ids count from 1 here; a value of 0 means that none has been chosen.
        if (MarkProxy.instance.getValue(Counter.SHEEP_REGION) > 0) {
            void SceneManager.instance.createBattle(Location.SHEEP, null, false);
            return;
        }
        // Created at the first need and used again after that, so repeated taps do not build
        // further windows.
        this.choose ??= new SheepRegionPanel();
        this.choose.show();
    }

    override destroy(): void {
        super.destroy();
        // Stays null if the player had a region all along, hence the optional call.
        this.choose?.destroy();
    }
}
