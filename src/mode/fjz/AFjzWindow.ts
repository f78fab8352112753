/*
 * Covers the battle with a window: show hides the battle layer and pauses the game, and close
 * makes the layer visible again. A subclass that overrides either must call super.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A window over the ambush, which is paused and hidden meanwhile. */
export abstract class AFjzWindow<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
    constructor() {
        super(true, 1, "UI_SCREEN_BG5_jpg");
    }

    override show(): void {
        super.show();
        BattleManager.instance.layer.visible = false;
        this.pauseGame();
    }

    override close(): void {
        super.close();
        BattleManager.instance.layer.visible = true;
    }
}
