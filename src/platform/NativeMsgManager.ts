/** Bridge to the native shell: sends named messages; a reply calls the callback registered last under that name. */
export class NativeMsgManager {
    static readonly SETUP = "SETUP";
    static readonly LOGIN = "LOGIN";
    static readonly LOGIN_OUT = "LOGIN_OUT";
    static readonly ENTER = "ENTER";
    static readonly LOCAL_SAVE = "LOCAL_SAVE";
    static readonly LOCAL_LOAD = "LOCAL_LOAD";
    static readonly LOCAL_REMOVE = "LOCAL_REMOVE";
    static readonly NAVIGATE = "NAVIGATE";
    static readonly VIBRATOR = "VIBRATOR";
    static readonly ALIPAY = "ALIPAY";
    static readonly WXPAY = "WXPAY";
    static readonly PAY = "PAY";
    static readonly QUIT = "QUIT";
    static readonly UPDATE_CHECK = "UPDATE_CHECK";
    static readonly UPDATE_START = "UPDATE_START";
    static readonly UPDATE_PROCESS = "UPDATE_PROCESS";
    /** Spelled as the shell does. */
    static readonly UPDATE_ERROR = "UPATE_ERROR";
    static readonly START_CERT = "START_CERT";

    static sendNative(type: string, data = ""): void {
        (globalThis as unknown as { sendToNative(text: string): void }).sendToNative(JSON.stringify({ type, data }));
    }

    /** The shell replies by calling a global function with the name of the message. */
    static addCallback(type: string, callback: (answer: string) => void): void {
        Object.assign(globalThis, { [type]: callback });
    }
}
