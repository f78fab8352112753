/*
 * Carries out the platform calls by messages to the native shell. Logins and `startCert` wait for
 * an answer through `askLocked` and storage reads through `ask`, while saving, removing,
 * vibrating, navigating and quitting send their message and return at once. Payments go to
 * `ChoosePayFrame` instead, which passes them to the proxy of the chosen method.
 */
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { ConstData } from "../core/ConstData";
import { Notice } from "../model/notify";
import { StoreProxy } from "../net/store/StoreProxy";
import { ask, askLocked } from "./askShell";
import { BasePlatform, type LoginAnswer, type PayCallback, parsed } from "./BasePlatform";
import { ChoosePayFrame } from "./ChoosePayFrame";
import { NativeMsgManager } from "./NativeMsgManager";

/** The native app, whose shell handles logins, payments and storage. */
export class NativePlatform extends BasePlatform {
    /** Loads one key at a time, as the shell's replies do not name the key. */
    private loading: Promise<unknown> = Promise.resolve();

    override async login(kind: string): Promise<LoginAnswer | null> {
        // An empty or unparsable answer becomes null, the value that the base class gives for a
        // host without a login.
        return parsed<LoginAnswer>(await askLocked(NativeMsgManager.LOGIN, kind));
    }

    override submitLogin(_isNew = true): void {
        const { account, serverid } = StoreProxy.instance.cache;
        NativeMsgManager.sendNative(NativeMsgManager.ENTER, JSON.stringify({ uid: account?.uid, sid: serverid }));
    }

    override quit(): void {
        NativeMsgManager.sendNative(NativeMsgManager.QUIT);
    }

    override loginout(): void {
        // Clears the account and returns to the home channel before the shell is told.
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

    override async loadLocal<T = string>(key: string, json = true): Promise<T | null> {
        // Callbacks are registered by message name alone, so a second question would replace the
        // callback of the first. If `a` and `b` are loaded together, `b` is asked only once the
        // answer for `a` is there.
        const answer = this.loading.then(() => ask(NativeMsgManager.LOCAL_LOAD, key));
        // Must be set before the `await`, so that a call made meanwhile queues behind this one.
        this.loading = answer;
        const text = await answer;
        return json ? parsed<T>(text) : (text as T);
    }

    override async startCert(data: string): Promise<0 | 1> {
        const { code, msg } = JSON.parse(await askLocked(NativeMsgManager.START_CERT, data));
        // The code may come as 0 or "0"; with a nonzero one the player reads the shell's message
        // and the result is 1.
        if (Number(code) === 0) return 0;
        Notice.confirm(msg);
        return 1;
    }

    override shake(on: boolean): void {
        NativeMsgManager.sendNative(NativeMsgManager.VIBRATOR, on ? "1" : "0");
    }

    override navigate(address: string): void {
        // Resolves a relative address against `ConstData.site`; an absolute one keeps its own
        // host.
        NativeMsgManager.sendNative(NativeMsgManager.NAVIGATE, new URL(address, ConstData.site).href);
    }
}
