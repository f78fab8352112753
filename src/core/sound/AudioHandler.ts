import { Above } from "../Above";
import { GameCore } from "../GameCore";
import { ArrayUtils } from "../utils/ArrayUtils";
import type { GameSound } from "./GameSound";
import { SoundConfig } from "./SoundConfig";
import { SoundManager } from "./SoundManager";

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
