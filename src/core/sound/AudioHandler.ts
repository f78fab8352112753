import { Above } from "../Above";
import { GameCore } from "../GameCore";
import { ArrayUtils } from "../utils/ArrayUtils";
import type { GameSound } from "./GameSound";
import { SoundConfig } from "./SoundConfig";
import { SoundLoader } from "./SoundLoader";
import { SoundManager } from "./SoundManager";

/** The sounds of buttons, a few kilobytes each. */
const TOUCHES = "CLICK CLICK_DIALOG CONFIRM CANCEL CLOSE OPEN TAB SWITCH ADD ERROR ROTATE PAPER DIALOG".split(" ");

/** Plays the short effects, a few copies of each at a time. */
export class AudioHandler {
    private readonly list: GameSound[] = [];

    /** A limit of 0 allows any number of copies. */
    play(name: string, limit = 3): void {
        if (!name || GameCore.instance.pause_back || Above.volAudio() <= 10) return;
        if (limit > 0 && this.checkNum(name) >= limit) return;
        const sound = SoundManager.pool.pop();
        sound.info = SoundConfig.instance.getInfo(name);
        sound.onComplete = this.onComplete;
        this.list.push(sound);
        sound.play();
    }

    /** Preloads the sounds of buttons, so that the first tap is not silent. */
    fetchTouches(): void {
        for (const name of TOUCHES) void new SoundLoader(SoundConfig.instance.getInfo(`AUDIO_${name}`)).load();
    }

    checkNum(name: string): number {
        let count = 0;
        for (const sound of this.list) if (sound.info.name === name) count++;
        return count;
    }

    stopAll(): void {
        for (const sound of this.list) {
            sound.onComplete = null;
            sound.stop();
        }
        this.list.length = 0;
    }

    private readonly onComplete = (sound: GameSound): void => {
        ArrayUtils.remove(sound, this.list);
        sound.onComplete = null;
        SoundManager.pool.push(sound);
    };
}
