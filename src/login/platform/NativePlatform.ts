/*
 * Passes what the game asks of its platform on to the native shell as typed messages. Calls that
 * need no answer go straight to `sendNative`; those that need one go through `ask`, which turns
 * the shell's callback into a promise. Login and certification use `askLocked`, which also locks
 * the layers while the shell is busy.
 */
import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import { Layers } from "../../core/Layers";
import { later } from "../../engine/Tween";
import { Notice } from "../../model/notify";
import { StoreProxy } from "../../net/store/StoreProxy";
import { BasePlatform, type LoginAnswer, type PayCallback, parsed } from "./BasePlatform";
import { NativeMsgManager } from "./NativeMsgManager";

/** Input comes back after so long, should the shell never answer. */
const PATIENCE = 60_000;

/** The native app: the shell around the page does what a page cannot. */
export class NativePlatform extends BasePlatform {
    override async login(kind: string): Promise<LoginAnswer | null> {
        return parsed<LoginAnswer>(await this.askLocked(NativeMsgManager.LOGIN, kind));
    }

    override submitLogin(_isNew = true): void {
        const { account, serverid } = StoreProxy.instance.cache;
        NativeMsgManager.sendNative(NativeMsgManager.ENTER, JSON.stringify({ uid: account?.uid, sid: serverid }));
    }

    override quit(): void {
        NativeMsgManager.sendNative(NativeMsgManager.QUIT);
    }

    override loginout(): void {
        super.loginout();
        NativeMsgManager.sendNative(NativeMsgManager.LOGIN_OUT);
    }

    override pay(product: IndentInforVO, callback: PayCallback, owner: unknown = null): void {
        ChoosePayFrame.instance.create(product, callback, owner);
    }

    override saveLocal(key: string, value: string): void {
        NativeMsgManager.sendNative(NativeMsgManager.LOCAL_SAVE, JSON.stringify({ key, value }));
    }

    override removeLocal(key: string): void {
        NativeMsgManager.sendNative(NativeMsgManager.LOCAL_REMOVE, key);
    }

    /**
     * With `json` false the text comes back as the shell sent it, so `T` should then stay a
     * string; the cast checks nothing at run time.
     */
    override async loadLocal<T = string>(key: string, json = true): Promise<T | null> {
        const text = await ask(NativeMsgManager.LOCAL_LOAD, key);
        return json ? parsed<T>(text) : (text as T);
    }

    override async startCert(data: string): Promise<0 | 1> {
        // An answer that is not JSON makes the promise reject instead of giving 0 or 1.
        const { code, msg } = JSON.parse(await this.askLocked(NativeMsgManager.START_CERT, data));
        // `Number` lets the code come as 0 or as the text "0".
        if (Number(code) === 0) return 0;
        Notice.confirm(msg);
        return 1;
    }

    override shake(on: boolean): void {
        NativeMsgManager.sendNative(NativeMsgManager.VIBRATOR, on ? "1" : "0");
    }

    override navigate(address: string): void {
        NativeMsgManager.sendNative(NativeMsgManager.NAVIGATE, address);
    }

    /** The shell's own screens lie over the game meanwhile. */
    private async askLocked(type: string, data: string): Promise<string> {
        Layers.setLock(true);
        // After 60 seconds the lock goes, but the wait does not: a late answer is still returned
        // to the caller.
        const limit = later(PATIENCE, () => Layers.setLock(false));
        const answer = await ask(type, data);
        // Without this stop, the timer of an answered question could later release a lock that
        // someone else has taken.
        limit.stop();
        Layers.setLock(false);
        return answer;
    }
}

const ask = (type: string, data: string): Promise<string> =>
    new Promise(done => {
        // The callback is registered before the message is sent, so that even an immediate answer
        // finds it.
        NativeMsgManager.addCallback(type, done);
        NativeMsgManager.sendNative(type, data);
    });
