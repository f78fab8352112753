import type { Good } from "../config/ids/Good";
import type { Location } from "../core/scene/Location";
import type { SceneID } from "../core/scene/SceneID";
import type { Ink } from "../engine/inks";
import type { RewardVO } from "./good/RewardVO";

interface Notices {
    /** `addPopText` of EffectManager; without a sound by `null`. */
    popText(text: string, sound?: string | null): void;
    /** `addWordText` of EffectManager in the middle of the screen. */
    wordText(text: string, colour: Ink, size: number): void;
    /** `addLackText` of EffectManager: the good is short, of which so many are needed. */
    lackText(goodID: Good, needed: number): void;
    /** `create` of TopTextEffect. */
    topText(text: string, colour?: Ink, sound?: string): void;
    /** `create` of ConfirmFrame. */
    confirm(text: string, callback?: (() => void) | null, owner?: unknown, pause?: boolean, sound?: string | null): void;
    /** `create` of NewsFrame: a message that waits until nothing else is shown. */
    news(text: string, sound: string): void;
    /** `create` of ServerFrame: no other message replaces it; `leave` adds a button to cancel. */
    serverSays(text: string, callback?: (() => void) | null, leave?: (() => void) | null, pause?: boolean): void;
    /** `initilize` and `create` of ServerTipFrame: locks all touches, and says why after the delay in seconds. */
    wait(delay: number, text: string | null): void;
    /** `close` of ServerTipFrame. */
    endWait(): void;
    /** `create` of LockFrame. */
    lock(text: string): void;
    /** `dispose` of LockFrame. */
    unlock(): void;
    /** `create` of RewardGetFrame. */
    rewards(list: RewardVO[]): void;
    /** `addTip` of TroubleFrame: a line for the home scene. */
    trouble(line: string): void;
    /** `play` of the effects of SoundManager. */
    audio(name: string): void;
    /** `create` of SceneManager. */
    scene(id: SceneID, param?: unknown, save?: boolean, effect?: boolean): void;
    /** `createBattle` of SceneManager. */
    battle(location: Location, data?: unknown, save?: boolean, effect?: boolean): void;
}

const nothing = (): void => {};

/**
 * Callbacks by which the player's state shows messages, plays sounds and opens scenes. `connect` sets them (`Object.assign(Notice, …)`);
 * on the server and in benchmarks they do nothing.
 */
export const Notice: Notices = {
    popText: nothing,
    wordText: nothing,
    lackText: nothing,
    topText: nothing,
    confirm: nothing,
    news: nothing,
    serverSays: nothing,
    wait: nothing,
    endWait: nothing,
    lock: nothing,
    unlock: nothing,
    rewards: nothing,
    trouble: nothing,
    audio: nothing,
    scene: nothing,
    battle: nothing,
};
