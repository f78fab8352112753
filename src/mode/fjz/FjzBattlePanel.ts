/*
 * Keeps the bag's count on the battle screen and opens the bag window, which is made at the first
 * tap and then reused.
 */
import { EventName } from "../../core/EventName";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { FjzBagPanel } from "./FjzBagPanel";
import { FjzBattleUI } from "./FjzBattleUI";

/** The bag's button on the battle screen, with how full it is. */
export class FjzBattlePanel extends ScenePanel<FjzBattleUI> {
    protected override readonly view = FjzBattleUI;
    private _window: FjzBagPanel | null = null;

    constructor() {
        super(false);
    }

    override show(): void {
        super.show();
        this.refreshNum();
    }

    override layout(): void {
        super.layout();
        // show sets the count once; this event keeps it current afterwards.
        this.listen(EventName.FJZ_REFRESH_BAG, this.refreshNum);
    }

    refreshNum(): void {
        this._ui.showNum();
    }

    /**
     * Needs no look at the event, as btnBox is the one display that FjzBattleUI registers for
     * touch.
     */
    override onPanel(): void {
        this._window ??= new FjzBagPanel();
        this._window.show();
    }

    override destroy(): void {
        super.destroy();
        this._window?.destroy();
    }
}
