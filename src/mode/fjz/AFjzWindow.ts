import { BattleManager } from "../../battle/BattleManager";
import { GameCore } from "../../core/GameCore";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A window over the ambush, which rests and is hidden meanwhile. */
export abstract class AFjzWindow extends TweenPanel {
    constructor() {
        super(true, 1, "UI_SCREEN_BG5_jpg");
    }

    override show(): void {
        super.show();
        BattleManager.instance.layer.visible = false;
        GameCore.instance.pauseInside();
    }

    override close(): void {
        super.close();
        BattleManager.instance.layer.visible = true;
        GameCore.instance.resumeInside();
    }
}
