/*
 * Plays the current track on a GameSound borrowed from the shared pool. A track that ends is
 * started again from 0. stop() leaves curSound in place, so that resume() knows the name and the
 * second to go on from.
 */
import { Above } from "../Above";
import type { GameSound } from "./GameSound";
import { SoundConfig } from "./SoundConfig";
import { SoundManager } from "./SoundManager";

/** Plays one track at a time, over and over. */
export class MusicHandler {
    curSound: GameSound | null = null;
    /** Where a stopped track goes on, in seconds. */
    private position = 0;

    play(name: string, position = 0): void {
        if (!name || Above.volMusic() <= 10 || this.curSound?.info.name === name) return;
        this.remove(false);
        const sound = SoundManager.pool.pop();
        sound.info = SoundConfig.instance.getInfo(name);
        sound.onComplete = this.onComplete;
        this.curSound = sound;
        sound.play(position);
    }

    stop(): void {
        if (!this.curSound) return;
        // Read before clean(), which drops the channel; without one the position reads 0.
        this.position = this.curSound.position;
        this.curSound.clean();
    }

    resume(): void {
        if (!this.curSound) return;
        const { name } = this.curSound.info;
        // Clears curSound, as play() returns early for the name already current.
        this.remove(false);
        this.play(name, this.position);
    }

    remove(reset = true): void {
        if (reset) this.position = 0;
        const sound = this.curSound;
        if (!sound) return;
        this.curSound = null;
        // Otherwise stop() would call onComplete, which starts the sound again on its way to the
        // pool.
        sound.onComplete = null;
        sound.stop();
        SoundManager.pool.push(sound);
    }

    private readonly onComplete = (sound: GameSound): void => {
        this.position = 0;
        sound.play();
    };
}
