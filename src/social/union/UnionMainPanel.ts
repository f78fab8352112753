/*
 * Runs the guild scene and turns taps on its buildings into windows. Buttons found in the table
 * open the window named there; the others leave for the home scene, open the mall or enter the
 * Farwar. The view also listens for changes to red dots and assets, so it stays current beneath an
 * open window, for instance after a donation.
 */
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { WindowSet } from "../../home/WindowSet";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import { UnionProxy } from "../../model/union/UnionProxy";
import { UnlockManager } from "../../model/unlock/UnlockManager";
import { UnionMainUI } from "./UnionMainUI";

/** The windows of the buildings. */
const WINDOWS: Record<string, string | undefined> = {
    btnHall: "UnionHallPanel",
    btnDonate: "UnionDonatePanel",
    btnShop: "UnionShopPanel",
    btnAtt: "UnionAttPanel",
    btnTask: "UnionTaskPanel",
};

/** The guild scene with its buildings and members. */
export class UnionMainPanel extends ScenePanel<UnionMainUI> {
    protected override readonly view = UnionMainUI;
    private readonly windows = new WindowSet();

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        // The view is passed along with its method as the context in which the method runs.
        this.listen(EventName.REFRESH_RED_DOT, this._ui.refreshDot, this._ui);
        this.listen(EventName.REFRESH_ASSET, this._ui.refreshAsset, this._ui);
    }

    override show(): void {
        super.show();
        this._ui.initilize(UnionProxy.instance.own);
    }

    override onPanel({ nameType }: PanelEvent<UnionMainUI>): void {
        // Undefined for buttons missing from the table, which then fall through to the named cases
        // below.
        const window = WINDOWS[nameType];
        // Entering the hall dismisses its tip at once, without waiting for the window.
        if (nameType === "btnHall") this._ui.imgTipHall.visible = false;
        if (window) void this.windows.open(window);
        else if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnMoney") void this.windows.open("MallPanel");
        else if (nameType === "btnFarwar" && UnlockManager.isFarwarOpen(true)) void FarwarProxy.instance.enter();
    }

    override destroy(): void {
        // The windows opened from here belong to this scene and go with it.
        this.windows.destroy();
        super.destroy();
    }
}
