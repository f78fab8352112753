import { Lang } from "../config/Lang";
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { Notice } from "../model/notify";
import type { OrderRecord } from "../net/api/goods";
import { Check_Sensitive_Req } from "../net/req/account/Check_Sensitive_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { PlatformText } from "./PlatformText";

/** What a host answers when it has logged somebody in. */
export interface LoginAnswer {
    /** 1 and above: refused. */
    code: number | string;
    /** The credential, or why it was refused. */
    msg: string;
    result?: { token: string; uid: string };
}

/** The host as the game sees it; by itself the plain web page. */
export class BasePlatform {
    skinTitle = "TITLE_UI";
    private req_sensitive: Check_Sensitive_Req | null = null;

    setup(): Promise<void> | void {}

    /** Null: nobody was logged in. */
    async login(_kind: string): Promise<LoginAnswer | null> {
        return null;
    }

    submitLogin(_isNew = true): void {}

    quit(): void {}

    loginout(): void {
        StoreProxy.instance.cache.account = null;
    }

    /** The plain web page sells nothing, and says so. */
    pay(_product: IndentInforVO, _callback: PayCallback, _owner: unknown = null): void {
        Notice.popText(Lang.load(PlatformText.PAY_CLOSED));
    }

    /** Type 1 for names, 2 for chat. A text that the server refuses ends here: the player has read why and tries another. */
    checkSensitive(type: number, text: string): Promise<unknown> {
        this.req_sensitive ??= new Check_Sensitive_Req();
        const request = this.req_sensitive;
        return new Promise(done => {
            request.initCallback(done);
            request.send(type, text);
        });
    }

    saveLocal(key: string, text: string): void {
        withStorage(storage => storage.setItem(key, text));
    }

    removeLocal(key: string): void {
        withStorage(storage => storage.removeItem(key));
    }

    async loadLocal<T = string>(key: string, json = true): Promise<T | null> {
        const text = withStorage(storage => storage.getItem(key)) ?? null;
        return json ? parsed<T>(text) : (text as T | null);
    }

    /** 0: the player may go on. */
    async startCert(_data: string): Promise<0 | 1> {
        return 0;
    }

    shake(_on: boolean): void {}

    navigate(address: string): void {
        window.open(address, "_blank");
    }
}

export type PayCallback = ((order: OrderRecord) => void) | null;

/** What is stored may be older than the game, or broken; then it counts as missing. */
export function parsed<T>(text: string | null): T | null {
    if (!text) return null;
    try {
        return JSON.parse(text) as T;
    } catch (error) {
        console.warn(error);
        return null;
    }
}

/** Browsers may forbid storage; the game then forgets, but runs. */
function withStorage<T>(use: (storage: Storage) => T): T | undefined {
    try {
        return use(localStorage);
    } catch (error) {
        console.warn(error);
        return undefined;
    }
}
