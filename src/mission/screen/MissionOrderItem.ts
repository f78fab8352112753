/*
 * Blocks and grays a button while a timer runs. The timer has no drive of its own here: the owner
 * has to call update regularly, which advances it and refreshes the digits. When the time is over,
 * onTimeout frees the button again.
 */
import type { Container } from "pixi.js";
import { FixTimer } from "../../core/timer/FixTimer";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Digits } from "../../engine/Digits";

/** A button with a cooldown, whose remaining seconds it shows. */
export class MissionOrderItem {
    private readonly timer = new FixTimer();

    constructor(
        private readonly button: Container,
        private readonly text: Digits,
        private readonly seconds: number,
    ) {
        text.visible = false;
    }

    startCD(): void {
        this.setResting(true);
        this.timer.start(this.seconds, this.onTimeout, this);
    }

    update(): void {
        this.timer.update();
        this.text.visible = this.isCD;
        // Rounding up shows 15 for 14.2 seconds left, and no 0 while time remains.
        if (this.isCD) this.text.text = String(Math.ceil(this.timer.leftTime));
    }

    onTimeout(): void {
        this.setResting(false);
    }

    get isCD(): boolean {
        return this.timer.running;
    }

    private setResting(on: boolean): void {
        // With "none" the button gets no taps at all, so grayed also means locked.
        this.button.eventMode = on ? "none" : "static";
        FilterUtils.gray(this.button, on);
    }

    destroy(): void {
        this.timer.destroy();
    }
}
