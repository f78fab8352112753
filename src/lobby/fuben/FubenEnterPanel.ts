import { Dungeon } from "../../config/ids/Dungeon";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { checkEntry } from "./checkEntry";
import { FubenEnterUI } from "./FubenEnterUI";

/** The battles of the dungeons that need no more than this window; they are paid for when they are won. */
const LOCATIONS: Record<number, Location | undefined> = { [Dungeon.JBC]: Location.JBC, [Dungeon.LFZD]: Location.LFZD };

/** The way into a dungeon where there is nothing to choose. */
export class FubenEnterPanel extends TweenPanel<FubenEnterUI> {
    protected override readonly view = FubenEnterUI;
    private _vo!: FubenNumVO;

    initilize(dungeon: FubenNumVO): void {
        this._vo = dungeon;
        this.show();
        this._ui.initilize(dungeon);
    }

    override onPanel({ nameType }: PanelEvent<FubenEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") checkEntry(this._vo, () => this.confirmEnter());
    }

    confirmEnter(): void {
        const location = LOCATIONS[this._vo.baseInfo.id];
        if (location) void SceneManager.instance.createBattle(location, null);
    }
}
