import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { later } from "../../engine/Tween";
import { RoleShowUI } from "./RoleShowUI";

/** Introduces a new enemy, and who is good against it. */
export class RoleShowPanel extends TweenPanel<RoleShowUI> {
    protected override readonly view = RoleShowUI;
    private wait: ReturnType<typeof later> | null = null;

    constructor() {
        super(true, 0.75);
        this.open_mask_touch = false;
        this.sound_show = "AUDIO_DIALOG";
    }

    /** Opens after a second, when the enemy is visible on the field. */
    initilize(role: RoleInforVO): void {
        this.wait = later(1000, () => {
            this.show();
            this._ui.initilize(role);
            this.pauseGame();
        });
    }

    override onPanel(): void {
        this.close();
    }

    override destroy(): void {
        super.destroy();
        this.wait?.stop();
    }
}
