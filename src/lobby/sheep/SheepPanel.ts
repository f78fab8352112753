import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SheepProxy } from "../../model/boss/SheepProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { SheepRegionPanel } from "./SheepRegionPanel";
import { SheepUI } from "./SheepUI";

const HUNT = 201;
const REGION = 34;

export class SheepPanel extends BasePanel {
    private _ui!: SheepUI;
    private choose: SheepRegionPanel | null = null;

    override layout(): void {
        super.layout();
        this._ui = new SheepUI();
        this.add(this._ui, Layers.frameLayer);
    }

    override show(): void {
        super.show();
        this._ui.initilize(SheepProxy.instance.rankList ?? []);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnStart") this.handleStart();
    }

    /** Nobody hunts without a region to hunt for. */
    handleStart(): void {
        if (MarkProxy.instance.getValue(REGION) > 0) {
            void SceneManager.instance.createBattle(HUNT, null, false);
            return;
        }
        this.choose ??= new SheepRegionPanel();
        this.choose.show();
    }

    override destroy(): void {
        super.destroy();
        this.choose?.destroy();
    }
}
