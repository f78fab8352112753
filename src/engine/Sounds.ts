import { Mixer } from "./Mixer";
import { Resources } from "./Resources";
import { Sound } from "./Sound";
import { single } from "./single";

/** Loads sounds; silent where there is nothing to hear them with. */
export class Sounds {
    static async load(url: string): Promise<Sound> {
        const mixer = single(Mixer);
        const [, folder, name] = /^(.*\/)?([^/]*)\.\w+$/.exec(url) ?? [];
        const music = name?.includes("BGM");
        if (mixer.silent) return new Sound(null, music ? 60 : 0);
        const [file, lengths] = await Promise.all([
            music ? fetchMusic(url) : fetchFile(url),
            lengthsOf(`${folder}${music ? "loops" : "takes"}.json`),
        ]);
        const sound = new Sound(file, music ? lengths[name] : 0, music ? 0 : lengths[name]);
        await sound.decode(mixer.context!);
        return sound;
    }

    /** Browsers stay silent until the player's first touch. */
    static unlock(): void {
        const { context, paused } = single(Mixer);
        if (context?.state === "suspended" && !paused) void context.resume();
    }

    static pause(): void {
        const mixer = single(Mixer);
        mixer.paused = true;
        void mixer.context?.suspend();
    }

    static resume(): void {
        single(Mixer).paused = false;
        Sounds.unlock();
    }
}

/** A server that has just been set up may still be making its music. */
const PATIENCE = 20;
const PAUSE = 5000;

async function fetchMusic(url: string): Promise<ArrayBuffer> {
    for (let tries = PATIENCE; ; tries--) {
        try {
            return await (await Resources.download(url)).arrayBuffer();
        } catch (error) {
            if (tries <= 1 || !String(error).endsWith("404")) throw error;
            await new Promise(resolve => setTimeout(resolve, PAUSE));
        }
    }
}

async function fetchFile(url: string): Promise<ArrayBuffer> {
    const reply = await fetch(url);
    if (!reply.ok) throw new Error(`${url}: ${reply.status}`);
    return reply.arrayBuffer();
}

function lengthsOf(url: string): Promise<Record<string, number>> {
    const { lengths } = single(Mixer);
    let list = lengths.get(url);
    if (!list) {
        list = fetch(url).then(reply => (reply.ok ? reply.json() : {}));
        lengths.set(url, list);
    }
    return list;
}
