import type { Sound } from "../../engine/Sound";
import { ConstData } from "../ConstData";

/** One sound of the game, and its file once that is loaded. */
export class SoundInfo {
    sound: Sound | null = null;

    constructor(readonly name: string) {}

    get isBGM(): boolean {
        return this.name.includes("BGM");
    }

    get rootUrl(): string {
        return this.isBGM ? ConstData.MUSIC_ROOT : ConstData.AUDIO_ROOT;
    }
}
