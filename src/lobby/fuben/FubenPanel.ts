import { Dungeon } from "../../config/ids/Dungeon";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { WindowSet } from "../../home/WindowSet";
import type { FubenVO } from "../../model/fuben/FubenVO";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import type { FubenItem } from "./FubenItem";
import { FubenUI } from "./FubenUI";

/** The windows of the dungeons that have one of their own. */
const WINDOWS: Record<number, string | undefined> = {
    [Dungeon.DJT]: "DjtEnterPanel",
    [Dungeon.SZQR]: "SzqrEnterPanel",
    [Dungeon.YHTX]: "YhtxGamePanel",
    [Dungeon.FJZ]: "FjzEnterPanel",
    [Dungeon.DXC]: "DxcEnterPanel",
    [Dungeon.SLD]: "SldEnterPanel",
    [Dungeon.SLYJ]: "SlyjEnterPanel",
    [Dungeon.JXT]: "JxtEnterPanel",
    [Dungeon.BLC]: "BlcEnterPanel",
    [Dungeon.CLSL]: "ClslEnterPanel",
};
/** What is fought behind a window, where that does not depend on the level that the player chooses there. */
const BATTLES: Record<number, Location | undefined> = {
    [Dungeon.DJT]: Location.DJT,
    [Dungeon.YHTX]: Location.YHTX,
    [Dungeon.DXC]: Location.DXC,
    [Dungeon.SLD]: Location.SLD,
    [Dungeon.SLYJ]: Location.SLYJ,
    [Dungeon.JXT]: Location.JXT,
    [Dungeon.JBC]: Location.JBC,
    [Dungeon.BLC]: Location.BLC,
    [Dungeon.LFZD]: Location.LFZD,
};
/** The voyage and the maze fill the stage: clouds hide the change. */
const BEHIND_CLOUDS: readonly number[] = [Dungeon.YHTX, Dungeon.DXC];

/** The hub of the dungeons: it opens each one's window. */
export class FubenPanel extends ScenePanel<FubenUI> {
    protected override readonly view = FubenUI;
    private readonly _windows = new WindowSet();

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        this.animate(true);
        this.listen(EventName.REFRESH_FUBEN, this.refreshFuben);
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    refreshFuben(): void {
        this._ui.refreshItem();
    }

    override onPanel({ nameType, data }: PanelEvent<FubenUI, unknown>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnRank") void this._windows.open("RankFubenPanel");
        else if (nameType === "selectItem") this.selectItem(data as FubenItem);
    }

    selectItem({ vo }: FubenItem): void {
        if (!UnlockProxy.instance.isOpen(vo.baseInfo.openID, true)) return;
        const battle = BATTLES[vo.baseInfo.id];
        if (battle) SceneManager.instance.prepareBattle(battle);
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
        const window = await this._windows.get(WINDOWS[dungeon.baseInfo.id]!);
        if (window) await SceneManager.instance.createEffect(window.show, window);
    }

    override destroy(): void {
        super.destroy();
        this._windows.destroy();
    }
}
