import { Layers } from "../core/Layers";
import { later } from "../engine/Tween";
import { NativeMsgManager } from "./NativeMsgManager";

/** Input comes back after so long, should the shell never answer. */
const PATIENCE = 60_000;

/** Sends the native shell a message and waits for its answer. */
export const ask = (type: string, data: string): Promise<string> =>
    new Promise(done => {
        NativeMsgManager.addCallback(type, done);
        NativeMsgManager.sendNative(type, data);
    });

/** For messages that the shell answers with screens of its own, which lie over the game meanwhile. */
export async function askLocked(type: string, data: string): Promise<string> {
    const question = {};
    Layers.setLock(true, question);
    const limit = later(PATIENCE, () => Layers.setLock(false, question));
    const answer = await ask(type, data);
    limit.stop();
    Layers.setLock(false, question);
    return answer;
}
