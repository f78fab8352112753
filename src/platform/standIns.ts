/*
 * Simulates the native shell and a channel's SDK in the browser by placing their objects on the
 * global scope. A message to the shell is looked up in a table of replies, and the result goes
 * back to the global function named after the message. Both simulations log in with the same guest
 * name, which local storage keeps between sessions.
 */
import { ConstData } from "../core/ConstData";
import { Random } from "../engine/Random";
import { NativeMsgManager } from "./NativeMsgManager";
import type { QuickSDK } from "./QSWebPlatform";

/** Replies of the simulated native shell by message; others are ignored. */
const SHELL: Record<string, (data: string) => unknown> = {
    [NativeMsgManager.SETUP]: () => ({ channel: ConstData.WEB_CHANNEL }),
    // The three calls give the same name, because the first one stores it.
    [NativeMsgManager.LOGIN]: () => ({ code: 0, msg: visitor(), result: { token: visitor(), uid: visitor() } }),
    // The block returns nothing, so no reply is sent for a save.
    [NativeMsgManager.LOCAL_SAVE]: data => {
        const { key, value } = JSON.parse(data);
        localStorage.setItem(key, value);
    },
    // A missing key must become text here: null would pass the check for undefined and reach the
    // game as the word "null".
    [NativeMsgManager.LOCAL_LOAD]: key => localStorage.getItem(key) ?? "",
    [NativeMsgManager.LOCAL_REMOVE]: key => localStorage.removeItem(key),
    // The operator void drops the window that open returns, which would otherwise be taken for a
    // reply.
    [NativeMsgManager.NAVIGATE]: address => void window.open(address, "_blank"),
    [NativeMsgManager.VIBRATOR]: on => void (on === "1" && navigator.vibrate?.(40)),
    [NativeMsgManager.ALIPAY]: order => ({ status: 9000, result: order }),
    [NativeMsgManager.WXPAY]: () => "",
    // Echoes the order's own ID with code 0, the form that the payment code of channel 200 reads
    // as success.
    [NativeMsgManager.PAY]: order => ({ code: 0, msg: JSON.parse(order).orderId }),
    [NativeMsgManager.QUIT]: () => location.reload(),
    [NativeMsgManager.UPDATE_CHECK]: () => "0",
    [NativeMsgManager.START_CERT]: () => ({ code: 0, msg: "" }),
};

/** Simulates the native shell for development builds in a browser. */
export function openShell(): void {
    Object.assign(globalThis, {
        sendToNative: (text: string) => {
            const { type, data } = JSON.parse(text) as { type: string; data: string };
            const answer = SHELL[type]?.(data);
            if (answer === undefined) return;
            // Text is sent as it is, since stringifying it would add quotes; objects become JSON.
            const said = typeof answer === "string" ? answer : JSON.stringify(answer);
            // Replies after the current call has ended, so the sender never gets its answer while
            // still sending. The receiving function is looked up only then.
            setTimeout(() => (Reflect.get(globalThis, type) as (answer: string) => void)(said));
        },
    });
}

/** Simulates the SDK of a web channel for development builds; all payments succeed. */
export function openSdk(): void {
    const sdk: QuickSDK = {
        productCode: "development",
        init: (_code, _key, _flag, done) => done(),
        login: done => done({ status: true, data: { code: 0, msg: visitor() } }),
        logout: done => done(),
        pay: (_order, done) => done(null),
        uploadGameRoleInfo: (_role, done) => done(null),
    };
    Object.assign(globalThis, { QuickSDK: sdk });
}

/** A random user name, kept in local storage. */
function visitor(): string {
    // Base 36 turns a fraction such as 0.5 into "0.i"; the slice drops "0." and keeps at most
    // eight characters, here giving "guesti".
    const name = localStorage.getItem("visitor") ?? `guest${Random.next().toString(36).slice(2, 10)}`;
    localStorage.setItem("visitor", name);
    return name;
}
