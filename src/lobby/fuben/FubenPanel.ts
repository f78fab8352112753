/*
 * Decides what happens when an island is tapped. The UI reports the tap as "selectItem";
 * `selectItem` checks the unlock, starts the preload and opens the window, directly or behind the
 * clouds. The table `ISLANDS` holds the differences between dungeons, so the methods need no case
 * for a single one. `showModule` is also the way in for the scene after a battle, and then skips
 * the unlock check and the preload.
 */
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

interface Island {
    /** The dungeon's own window; without one `FubenEnterPanel` opens. */
    window?: string;
    /** The battle to preload, unless it depends on the level chosen in the window. */
    battle?: Location;
    /** The window fills the stage and opens behind the cloud transition. */
    clouds?: boolean;
}

/**
 * `Record<Dungeon, Island>` makes the compiler ask for an entry for each dungeon. An entry without
 * `window` needs a `battle`, since `showModule` hands it to `FubenEnterPanel`; an entry with
 * `clouds` needs a `window`, since `showBehindClouds` relies on it.
 */
const ISLANDS: Record<Dungeon, Island> = {
    [Dungeon.DJT]: { window: "DjtEnterPanel", battle: Location.DJT },
    [Dungeon.SZQR]: { window: "SzqrEnterPanel" },
    [Dungeon.YHTX]: { window: "YhtxGamePanel", battle: Location.YHTX, clouds: true },
    [Dungeon.FJZ]: { window: "FjzEnterPanel" },
    [Dungeon.DXC]: { window: "DxcEnterPanel", battle: Location.DXC, clouds: true },
    [Dungeon.SLD]: { window: "SldEnterPanel", battle: Location.SLD },
    [Dungeon.SLYJ]: { window: "SlyjEnterPanel", battle: Location.SLYJ },
    [Dungeon.JXT]: { window: "JxtEnterPanel", battle: Location.JXT },
    [Dungeon.JBC]: { battle: Location.JBC },
    [Dungeon.BLC]: { window: "BlcEnterPanel", battle: Location.BLC },
    [Dungeon.LFZD]: { battle: Location.LFZD },
    [Dungeon.CLSL]: { window: "ClslEnterPanel" },
};
/**
 * The cast is unchecked: an id outside the table would give undefined, and the callers that
 * destructure the result would throw.
 */
const islandOf = ({ baseInfo }: FubenVO): Island => ISLANDS[baseInfo.id as Dungeon];

/** The hub of the dungeons: it opens each one's window. */
export class FubenPanel extends ScenePanel<FubenUI> {
    protected override readonly view = FubenUI;
    private readonly _windows = new WindowSet();

    constructor() {
        super(false);
    }

    override layout(): void {
        super.layout();
        this.animate("always");
        for (const change of [EventName.REFRESH_FUBEN, EventName.NEW_DAY]) this.listen(change, this.refreshFuben);
    }

    update(): void {
        if (this.isOpen) this._ui.update();
    }

    refreshFuben(): void {
        this._ui.refreshItem();
    }

    override onPanel({ nameType, data }: PanelEvent<FubenUI, FubenItem>): void {
        if (nameType === "btnClose") void SceneManager.instance.create(SceneID.HOME);
        else if (nameType === "btnRank") void this._windows.open("RankFubenPanel");
        else if (nameType === "selectItem") this.selectItem(data);
    }

    selectItem({ vo }: FubenItem): void {
        // A locked dungeon stops here, before its battle is preloaded.
        if (!UnlockProxy.instance.isOpen(vo.baseInfo.openID, true)) return;
        const { battle, clouds } = islandOf(vo);
        // Started before the window opens, so that loading can go on while the player is still
        // reading it.
        if (battle) SceneManager.instance.prepareBattle(battle);
        if (clouds) void this.showBehindClouds(vo);
        else void this.showModule(vo, false);
    }

    /** With `scroll` the map moves to the dungeon first. */
    async showModule(dungeon: FubenVO, scroll: boolean): Promise<void> {
        if (scroll) this._ui.scrollToItem(dungeon);
        // `clouds` is not looked at here, so a dungeon reopened after a battle appears without the
        // transition.
        const { window, battle } = islandOf(dungeon);
        if (window) await this._windows.open(window);
        else await this._windows.open("FubenEnterPanel", [dungeon, battle]);
    }

    private async showBehindClouds(dungeon: FubenVO): Promise<void> {
        // The window is fetched before the transition starts. The `!` holds because `selectItem`
        // comes here for entries with `clouds`, and both of those name a window.
        const window = await this._windows.get(islandOf(dungeon).window!);
        // `show` is passed unbound, with the window beside it as the object to call it on.
        if (window) await SceneManager.instance.createEffect(window.show, window);
    }

    override destroy(): void {
        super.destroy();
        this._windows.destroy();
    }
}
