import { Layers } from "../core/Layers";
import { later } from "../engine/Tween";
import { NativeMsgManager } from "./NativeMsgManager";

/** Milliseconds after which the touch lock ends if the shell never replies. */
const TIMEOUT = 60_000;

/** Sends the native shell a message and waits for its answer. */
export const ask = (type: string, data: string): Promise<string> =>
    new Promise(done => {
        NativeMsgManager.addCallback(type, done);
        NativeMsgManager.sendNative(type, data);
    });

/** The same with touches locked, for messages that open a screen of the shell. */
export async function askLocked(type: string, data: string): Promise<string> {
    const question = {};
    Layers.setLock(true, question);
    const limit = later(TIMEOUT, () => Layers.setLock(false, question));
    const answer = await ask(type, data);
    limit.stop();
    Layers.setLock(false, question);
    return answer;
}
