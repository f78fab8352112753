/*
 * Shows a line in a bubble and, when the timer is done, sends the walker back on patrol. The timer
 * advances only through update, which WalkerObj calls only while it stands, so a talk has to go
 * together with the standing status.
 */
import { ConstRole } from "../../battle/ConstRole";
import { FixTimer } from "../../core/timer/FixTimer";
import type { HomeUI } from "../HomeUI";
import type { WalkerObj } from "./WalkerObj";
import { WalkerTalkPanel } from "./WalkerTalkPanel";

/** A walker says one line; then he walks on. */
export class TalkAction {
    private readonly timer = new FixTimer();
    private readonly panel: WalkerTalkPanel;

    constructor(
        private readonly walker: WalkerObj,
        town: HomeUI,
    ) {
        this.panel = new WalkerTalkPanel(town);
    }

    start(x: number, y: number, text: string): void {
        this.panel.initilize(x, y, text);
        this.timer.start(3, this.handleComplete, this);
    }

    update(): void {
        this.timer.update();
    }

    private handleComplete(): void {
        this.panel.close();
        // Ends the calls of update as well, since the walker moves again and heads for the same
        // path point as before.
        this.walker.changeStatus(ConstRole.AI_PATROL);
    }

    destroy(): void {
        this.timer.destroy();
        this.panel.destroy();
    }
}
