import { Mixer } from "./Mixer";
import { Missing, persist } from "./persist";
import { Resources } from "./Resources";
import { Sound } from "./Sound";
import { single } from "./single";

/** Number of tries for music that does not exist, as a new server may still be making it. */
const PATIENCE = 12;

/** Loads sounds; without audio they are silent. */
export class Sounds {
    static load(url: string): Promise<Sound> {
        return shared(url, () => (/BGM[^/]*$/.test(url) ? loadTrack(url) : loadEffect(url)));
    }

    static unlock(): void {
        single(Mixer).wake();
    }

    static pause(): void {
        const mixer = single(Mixer);
        mixer.paused = true;
        void mixer.context?.suspend();
    }

    static resume(): void {
        const mixer = single(Mixer);
        mixer.paused = false;
        mixer.wake();
    }
}

async function loadTrack(url: string): Promise<Sound> {
    if (single(Mixer).silent) return new Sound(null, 60);
    let tries = PATIENCE;
    const music = persist(
        () => Resources.download(url).catch(error => Promise.reject(new Error(error.message))),
        () => tries-- > 0,
    );
    const [file, [seconds, key]] = await Promise.all([music, factsOf<[number, number]>(url, "loops")]);
    if (!file) throw new Missing(url);
    return new Sound(file, seconds, 0, key);
}

async function loadEffect(url: string): Promise<Sound> {
    if (single(Mixer).silent) return new Sound(null);
    const [file, take] = await Promise.all([Resources.download(url), factsOf<number>(url, "takes")]);
    return new Sound(file, 0, take);
}

/** Metadata of a sound file, from a list in the same folder. */
async function factsOf<T>(url: string, list: string): Promise<T> {
    const [, folder, name] = /^(.*\/)?([^/]*)\.\w+$/.exec(url)!;
    const address = `${folder}${list}.json`;
    const facts = await shared(address, async () => JSON.parse(await (await Resources.download(address)).text()));
    return facts[name];
}

/** Loads each URL only once. */
function shared<T>(url: string, load: () => Promise<T>): Promise<T> {
    const { files } = single(Mixer);
    let file = files.get(url) as Promise<T> | undefined;
    if (!file) {
        file = load();
        files.set(url, file);
        file.catch(() => files.delete(url));
    }
    return file;
}
