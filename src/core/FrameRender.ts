import { Time } from "../engine/Time";
import { GameCore } from "./GameCore";
import type { IRender } from "./IRender";

/** Steps everything that moves, once a frame. */
export class FrameRender {
    readonly loop_list: IRender[] = [];
    readonly pause_list: IRender[] = [];
    pause = false;
    private last = Time.now();

    update(): void {
        const now = Time.now();
        const delta = 0.001 * (now - this.last);
        // a clock may also be set back
        GameCore.DELTA = delta >= 0.03 || delta < 0 ? 0.017 : delta;
        this.last = now;
        step(this.loop_list);
        if (!this.pause) step(this.pause_list);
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

/** Objects come and go during the walk; one that moves up into the place of a removed one waits for the next frame. */
function step(list: IRender[]): void {
    for (let i = 0; i < list.length; i++) list[i].update();
}
