import type { Channel } from "../../engine/Channel";
import { Time } from "../../engine/Time";
import { Above } from "../Above";
import type { SoundInfo } from "./SoundInfo";
import { SoundLoader } from "./SoundLoader";
import { SoundManager } from "./SoundManager";

/** Milliseconds of loading after which an effect is no longer played. */
const LATE = 1000;

/** One sound while it loads and plays. */
export class GameSound {
    info!: SoundInfo;
    channel: Channel | null = null;
    /** Told when the sound has come to its end. */
    onComplete: ((sound: GameSound) => void) | null = null;
    private loader: SoundLoader | null = null;
    private askedAt = 0;

    play(position = 0): void {
        if (this.info.sound) {
            const volume = (this.info.isBGM ? Above.volMusic() : Above.volAudio()) / 100;
            this.channel = this.info.sound.play(position, volume);
            this.channel.onEnd = () => this.stop();
        } else if (!this.loader) {
            this.askedAt = Time.now();
            this.loader = new SoundLoader(this.info, loader => this.onLoaded(loader, position));
            void this.loader.load();
        }
    }

    stop(): void {
        this.clean();
        this.onComplete?.(this);
    }

    /** Seconds from the start of the track. */
    get position(): number {
        return this.channel?.position ?? 0;
    }

    clean(): void {
        this.channel?.stop();
        this.channel = this.loader = null;
    }

    private onLoaded(loader: SoundLoader, position: number): void {
        if (loader !== this.loader) return;
        this.loader = null;
        const wanted = this.info.isBGM ? SoundManager.music.curSound?.info === this.info : Time.now() - this.askedAt <= LATE;
        if (wanted) this.play(position);
        else this.stop();
    }
}
