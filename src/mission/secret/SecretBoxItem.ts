/*
 * Draws one lock, moves its arrow and judges where the arrow stands. The caller prepares it with
 * initilize, sets status 1, calls update for every step and sets status 2 to get the verdict
 * shown. Status doesn't halt the arrow: it rests because update is no longer called.
 */
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Image } from "../../engine/Image";

const EDGE = 25;
const TURN = 300;

/** A lock with a moving pointer, which must be stopped over the gap. */
export class SecretBoxItem extends LayoutEUI {
    declare readonly imgRed: Image;
    declare readonly imgBar: Image;
    declare readonly imgArrow: Image;
    declare readonly imgLock: Image;

    private _speed = 0;
    private _direction = 1;

    constructor() {
        super("SECRET_BOX_ITEM");
    }

    /** Draws a new gap of that width. */
    initilize(speed: number, width: number): void {
        this._speed = speed;
        this._direction = 1;
        this.imgBar.width = width;
        // Leaves at least 25 free at both ends. Were the red bar 300 wide and the gap 100, x would
        // lie between 25 and 175.
        this.imgBar.x = MathUtils.randomIntWithMax(EDGE, this.imgRed.width - width - EDGE);
        this.imgArrow.x = 0;
        this.imgBar.visible = true;
        this.imgRed.source = "BATTLE_BAR_RED_png";
        this.imgLock.source = "IMG_ICON_LOCK_png";
        this.setStatus(0);
    }

    /** 0 waits, 1 runs, 2 was stopped. */
    setStatus(status: number): void {
        this.imgArrow.visible = status > 0;
        // A miss ends here, so the arrow stays visible where it stopped.
        if (status < 2 || !this.isPosition) return;
        this.imgArrow.visible = this.imgBar.visible = false;
        this.imgRed.source = "BATTLE_BAR_GREEN_png";
        this.imgLock.source = "IMG_ICON_UNLOCK_png";
    }

    update(): void {
        const { x } = this.imgArrow;
        // The turn comes one step after the limit is reached: at speed 7 the arrow goes 294, 301,
        // 294.
        if (this._direction > 0 ? x >= TURN : x <= 0) this._direction = -this._direction;
        this.imgArrow.x = x + this._direction * this._speed;
    }

    get isPosition(): boolean {
        const { x } = this.imgArrow;
        return x >= this.imgBar.x && x <= this.imgBar.x + this.imgBar.width;
    }
}
