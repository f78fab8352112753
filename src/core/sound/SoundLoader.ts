/*
 * Loads one mp3 into its SoundInfo and then tells whoever asked.
 */
import { Sounds } from "../../engine/Sounds";
import type { SoundInfo } from "./SoundInfo";

/** Fetches the file of a sound; one that fails stays silent. */
export class SoundLoader {
    constructor(
        private readonly info: SoundInfo,
        private readonly loaded?: (loader: SoundLoader) => void,
    ) {}

    async load(): Promise<void> {
        const { rootUrl, name } = this.info;
        try {
            this.info.sound = await Sounds.load(`${rootUrl}${name}.mp3`);
        } catch {
            console.log(`sound load error::${rootUrl}${name}`);
            return;
        }
        // The sound is set by now; GameSound.play(), run from here, would otherwise start another
        // load.
        this.loaded?.(this);
    }
}
