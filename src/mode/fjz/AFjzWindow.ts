import { BattleManager } from "../../battle/BattleManager";
import { GameCore } from "../../core/GameCore";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TweenPanel } from "../../core/panel/TweenPanel";

/** A window over the ambush, which rests and is hidden meanwhile. */
export abstract class AFjzWindow<View extends LayoutEUI = LayoutEUI> extends TweenPanel<View> {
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
