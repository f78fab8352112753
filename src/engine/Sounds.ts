import { Mixer } from "./Mixer";
import { Sound } from "./Sound";
import { single } from "./single";

/** Loads sounds; silent where there is nothing to hear them with. */
export class Sounds {
    static async load(url: string): Promise<Sound> {
        const { context, loops } = single(Mixer);
        const [, folder, name] = /^(.*\/)?([^/]*)\.\w+$/.exec(url) ?? [];
        const music = name?.includes("BGM");
        if (!context) return new Sound(null, music ? 60 : 0);
        if (music && !loops.has(folder))
            loops.set(
                folder,
                fetch(`${folder}loops.json`).then(reply => (reply.ok ? reply.json() : {})),
            );
        const reply = await fetch(url);
        if (!reply.ok) throw new Error(`${url}: ${reply.status}`);
        const sound = new Sound(await reply.arrayBuffer(), music ? ((await loops.get(folder))?.[name] ?? 0) : 0);
        await sound.decode(context);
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
