import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { CloudEffect } from "../../core/scene/CloudEffect";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { WindowSet } from "../../home/WindowSet";
import type { FubenVO } from "../../model/fuben/FubenVO";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { FubenItem } from "./FubenItem";
import { FubenUI } from "./FubenUI";

/** The windows of the dungeons that have one of their own. */
const WINDOWS: Record<number, string | undefined> = {
    1: "DjtEnterPanel",
    2: "SzqrEnterPanel",
    3: "YhtxGamePanel",
    4: "FjzEnterPanel",
    5: "DxcEnterPanel",
    6: "SldEnterPanel",
    7: "SlyjEnterPanel",
    8: "JxtEnterPanel",
    10: "BlcEnterPanel",
    12: "ClslEnterPanel",
};
/** The voyage and the maze fill the stage: clouds hide the change. */
const BEHIND_CLOUDS = [3, 5];

/** The hub of the dungeons: it opens each one's window. */
export class FubenPanel extends BasePanel {
    private _ui!: FubenUI;
    private readonly _windows = new WindowSet();

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        this._ui = new FubenUI();
        this.add(this._ui, Layers.frameLayer);
        this.animate(true);
        this.listen(EventName.REFRESH_FUBEN, this.refreshFuben);
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    refreshFuben(): void {
        this._ui.refreshItem();
    }

    override onPanel({ nameType, data }: PanelEvent<unknown>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnRank") void this._windows.open("RankFubenPanel");
        else if (nameType === "selectItem") this.selectItem(data as FubenItem);
    }

    selectItem({ vo }: FubenItem): void {
        if (!UnlockProxy.instance.isOpen(vo.baseInfo.openID, true)) return;
        if (BEHIND_CLOUDS.includes(vo.baseInfo.id)) void this.showBehindClouds(vo);
        else void this.showModule(vo, false);
    }

    /** With `scroll` the map moves to the dungeon first. */
    async showModule(dungeon: FubenVO, scroll: boolean): Promise<void> {
        if (scroll) this._ui.scrollToItem(dungeon);
        const name = WINDOWS[dungeon.baseInfo.id];
        if (name) await this._windows.open(name);
        else await this._windows.open("FubenEnterPanel", [dungeon]);
    }

    private async showBehindClouds(dungeon: FubenVO): Promise<void> {
        const { instance: scenes } = SceneManager;
        scenes.tranEffect ??= new CloudEffect();
        await scenes.tranEffect.show();
        scenes.tranEffect.remove();
        await this.showModule(dungeon, false);
    }

    override destroy(): void {
        super.destroy();
        this._windows.destroy();
    }
}
