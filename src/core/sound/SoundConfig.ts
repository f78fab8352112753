/*
 * Hands out one shared SoundInfo per name, so a file loaded once serves later requests and
 * GameSound can compare infos by identity.
 */
import { once, single } from "../../engine/single";
import { SoundInfo } from "./SoundInfo";

/** A record of every sound requested so far. */
export class SoundConfig {
    static get instance(): SoundConfig {
        return single(SoundConfig);
    }

    private readonly infos = new Map<string, SoundInfo>();

    constructor() {
        once(SoundConfig, "instance only");
    }

    getInfo(name: string): SoundInfo {
        let info = this.infos.get(name);
        if (!info) {
            info = new SoundInfo(name);
            this.infos.set(name, info);
        }
        return info;
    }
}
