/*
 * Gives shared access to the music handler, the audio handler and the pool of GameSound objects.
 */
import { single } from "../../engine/single";
import { SinglePool } from "../clip/SinglePool";
import { AudioHandler } from "./AudioHandler";
import { GameSound } from "./GameSound";
import { MusicHandler } from "./MusicHandler";

/**
 * Fixes the constructor argument, so that single() can be given a class alone.
 */
class SoundPool extends SinglePool<GameSound> {
    constructor() {
        super(GameSound);
    }
}

/** One track of music and the effects over it. */
export class SoundManager {
    static get music(): MusicHandler {
        return single(MusicHandler);
    }

    static get audio(): AudioHandler {
        return single(AudioHandler);
    }

    static get pool(): SinglePool<GameSound> {
        return single(SoundPool);
    }
}
