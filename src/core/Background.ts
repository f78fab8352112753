import { single } from "../engine/single";
import { Above } from "./Above";
import { GameCore } from "./GameCore";
import { SoundManager } from "./sound/SoundManager";
import { FixTimer } from "./timer/FixTimer";

/** Reacts when the native app goes to the background, where no frames run, and when it comes back. */
export class Background {
    static get instance(): Background {
        return single(Background);
    }

    private readonly resumeTimer = new FixTimer(2);

    addListener(): void {
        document.addEventListener("visibilitychange", () => (document.hidden ? this.leave() : this.back()));
    }

    leave(): void {
        GameCore.instance.pause_back = true;
        SoundManager.audio.stopAll();
        SoundManager.music.stop();
    }

    back(): void {
        GameCore.instance.pause_back = false;
        this.resumeTimer.start(1, () => SoundManager.music.resume());
        Above.askServerTime();
    }
}
