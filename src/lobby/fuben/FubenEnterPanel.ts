/*
 * Keeps the dungeon and the battle it was opened for and acts on the two buttons. Callers come in
 * through `initilize`, which stores both before it shows the window. The enter button hands
 * `checkEntry` a callback that creates the battle.
 */
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { checkEntry } from "./checkEntry";
import { FubenEnterUI } from "./FubenEnterUI";

/** The way into a dungeon where there is nothing to choose; its battle is paid for when it is won. */
export class FubenEnterPanel extends TweenPanel<FubenEnterUI> {
    protected override readonly view = FubenEnterUI;
    protected override readonly daily = true;
    private _vo!: FubenNumVO;
    private battle!: Location;

    initilize(dungeon: FubenNumVO, battle: Location): void {
        // Both fields are set before `show()`, because `show()` passes `_vo` on to the UI.
        this._vo = dungeon;
        this.battle = battle;
        this.show();
    }

    override show(): void {
        super.show();
        this._ui.initilize(this._vo);
    }

    override onPanel({ nameType }: PanelEvent<FubenEnterUI>): void {
        // The battle is created inside the callback, so a tap alone starts nothing until
        // `checkEntry` calls it.
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") checkEntry(this._vo, () => void SceneManager.instance.createBattle(this.battle, null));
    }
}
