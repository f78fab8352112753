import { Time } from "../engine/Time";
import { GameCore } from "./GameCore";
import type { IRender } from "./IRender";

/** Steps everything that moves, once a frame. */
export class FrameRender {
    readonly loop_list: IRender[] = [];
    readonly pause_list: IRender[] = [];
    private last = Time.now();

    update(): void {
        const now = Time.now();
        const delta = 0.001 * (now - this.last);
        // the difference is negative when the device's clock is set back
        GameCore.DELTA = delta >= 0.03 || delta < 0 ? 0.017 : delta;
        this.last = now;
        step(this.loop_list);
        if (!this.pause) step(this.pause_list);
    }

    get pause(): boolean {
        return GameCore.instance.pause_inside;
    }

    add(object: IRender, always: boolean): void {
        const list = always ? this.loop_list : this.pause_list;
        if (object && !list.includes(object)) list.push(object);
    }

    remove(object: IRender): void {
        for (const list of [this.pause_list, this.loop_list]) {
            const index = list.indexOf(object);
            if (index >= 0) list.splice(index, 1);
        }
    }
}

/** The list may change during the loop; the object after a removed one is skipped until the next frame. */
function step(list: IRender[]): void {
    for (let i = 0; i < list.length; i++) list[i].update();
}
