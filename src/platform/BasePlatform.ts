import { Lang } from "../config/Lang";
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { Notice } from "../model/notify";
import type { OrderRecord } from "../net/api/goods";
import { ask } from "../net/ask";
import { Check_Sensitive_Req } from "../net/req/account/Check_Sensitive_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChannelProxy } from "./ChannelProxy";
import { PlatformText } from "./PlatformText";

/** The reply of a host to a login. */
export interface LoginAnswer {
    /** 1 and above: refused. */
    code: number | string;
    /** The credential, or why it was refused. */
    msg: string;
    result?: { token: string; uid: string };
}

/** Interface to the host of the game; this base class is the plain web page. */
export class BasePlatform {
    skinTitle = "TITLE_UI";

    setup(): Promise<void> | void {}

    /** Null when the host has no login. */
    async login(_kind: string): Promise<LoginAnswer | null> {
        return null;
    }

    submitLogin(_isNew = true): void {}

    quit(): void {}

    loginout(): void {
        StoreProxy.instance.cache.account = null;
        ChannelProxy.instance.goHome();
    }

    /** Shows a message, as the plain web page has no payments. */
    pay(_product: IndentInforVO, _callback: PayCallback, _owner: unknown = null): void {
        Notice.popText(Lang.load(PlatformText.PAY_CLOSED));
    }

    /** Type 1 for names, 2 for chat. False when the server refuses the text, and the player has read why. */
    async checkSensitive(type: number, text: string): Promise<boolean> {
        return (await ask(new Check_Sensitive_Req(), type, text)) !== null;
    }

    saveLocal(key: string, text: string): void {
        withStorage(storage => storage.setItem(ownKey(key), text));
    }

    removeLocal(key: string): void {
        withStorage(storage => storage.removeItem(ownKey(key)));
    }

    async loadLocal<T = string>(key: string, json = true): Promise<T | null> {
        withStorage(storage => adopt(storage, key));
        const text = withStorage(storage => storage.getItem(ownKey(key))) ?? null;
        return json ? parsed<T>(text) : (text as T | null);
    }

    /** Resolves to 0 if the player may continue. */
    async startCert(_data: string): Promise<0 | 1> {
        return 0;
    }

    shake(_on: boolean): void {}

    navigate(address: string): void {
        window.open(address, "_blank");
    }
}

/** Contains the page's path, as games below several paths of a host share its storage. */
const ownKey = (key: string): string => (typeof location === "undefined" ? key : key + new URL(".", location.href).pathname);

/** Earlier versions stored without the path: the first game that is opened takes that over. */
function adopt(storage: Storage, key: string): void {
    const [own, old] = [ownKey(key), storage.getItem(key)];
    if (own === key || old === null) return;
    if (storage.getItem(own) === null) storage.setItem(own, old);
    storage.removeItem(key);
}

export type PayCallback = ((order: OrderRecord) => void) | null;

/** Parses stored JSON; null for invalid text. */
export function parsed<T>(text: string | null): T | null {
    if (!text) return null;
    try {
        return JSON.parse(text) as T;
    } catch (error) {
        console.warn(error);
        return null;
    }
}

/** Ignores errors, as browsers may block local storage. */
function withStorage<T>(use: (storage: Storage) => T): T | undefined {
    try {
        return use(localStorage);
    } catch (error) {
        console.warn(error);
        return undefined;
    }
}
