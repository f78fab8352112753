/*
 * Plays the locks in order: a tap stops the current one, and a hit starts the next. The round ends
 * with a single onResult event, true after the last hit or false at the first miss. The current
 * lock is the shared state: taps act on it and the panel steps it.
 */
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { SecretBoxItem } from "./SecretBoxItem";

/** How fast each lock's pointer may run, in pixels a frame, and how wide its gap may be. */
const LOCKS = [
    { slowest: 2, widest: 150 },
    { slowest: 4, widest: 100 },
    { slowest: 6, widest: 50 },
];
const NARROWEST = 30;

/** Three locks, to be stopped one after the other. */
export class SecretBoxUI extends LayoutEUI {
    curItem: SecretBoxItem | null = null;
    /**
     * Built right after super returns, so the view can already take children. The rows sit at y =
     * 219, 266 and 313.
     */
    private readonly _list = LOCKS.map((_, index) => {
        const item = new SecretBoxItem();
        item.position.set(314, 219 + 47 * index);
        this.addChild(item);
        return item;
    });

    constructor() {
        super("SECRET_BOX_UI");
        this.eventMode = "static";
        this.on("pointertap", this.handleNext, this);
    }

    initilize(): void {
        LOCKS.forEach(({ slowest, widest }, index) => {
            // The third lock gets a speed between 6 and 8 and a gap between 30 and 50.
            this._list[index].initilize(MathUtils.randomNum(slowest, slowest + 2), MathUtils.randomIntWithMax(NARROWEST, widest));
        });
        this.startLock();
    }

    startLock(): void {
        this.curItem = this._list[0];
        this.curItem.setStatus(1);
    }

    handleNext(): void {
        const item = this.curItem;
        if (!item) return;
        item.setStatus(2);
        // Cleared before the outcome is handled, so further taps can't send a second result.
        this.curItem = null;
        const next = this._list[this._list.indexOf(item) + 1];
        // After the last lock there is no next one, so a hit there goes to the else branch and
        // reports true.
        if (item.isPosition && next) {
            this.curItem = next;
            next.setStatus(1);
            SoundManager.audio.play("AUDIO_CONFIRM");
        } else EventManager.dispatchPanelEvent(this, "onResult", item.isPosition);
    }
}
