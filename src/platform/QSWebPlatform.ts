/*
 * Connects the game to the SDK object found on the web page: start-up, login, logout, payments and
 * reports about the player's role. The SDK works with callbacks, which setup and login wrap in
 * promises, while payments are passed on to a proxy that calls back into the same SDK object. A
 * successful login is kept in a field for as long as the page lives.
 */
import type { IndentInforVO } from "../config/pay/IndentInforVO";
import { LordProxy } from "../model/lord/LordProxy";
import { VipProxy } from "../model/pay/VipProxy";
import { UnionProxy } from "../model/union/UnionProxy";
import { StoreProxy } from "../net/store/StoreProxy";
import { BasePlatform, type LoginAnswer, type PayCallback } from "./BasePlatform";
import { QSWebPayProxy } from "./QSWebPayProxy";

/** The SDK object of a web channel's page. */
export interface QuickSDK {
    readonly productCode: string;
    init(productCode: string, productKey: string, flag: boolean, done: () => void): void;
    login(done: (answer: { status: boolean; message?: string; data: LoginAnswer }) => void): void;
    logout(done: () => void): void;
    pay(order: string, done: (answer: unknown) => void): void;
    uploadGameRoleInfo(role: string, done: (answer: unknown) => void): void;
}

/** A web page with the channel's SDK. */
export class QSWebPlatform extends BasePlatform {
    loginData: LoginAnswer | null = null;
    channel_uid: string | undefined;
    channel_username: string | undefined;

    /** The SDK object, which the page creates before the game is loaded. */
    get sdk(): QuickSDK {
        // Looked up at each access instead of being stored, so the page or a simulation only has
        // to provide the object before its first use.
        return (globalThis as unknown as { QuickSDK: QuickSDK }).QuickSDK;
    }

    override setup(): Promise<void> {
        const { VITE_SDK_PRODUCT_CODE = "", VITE_SDK_PRODUCT_KEY = "" } = import.meta.env;
        // Resolves when the SDK calls back. There is no time limit, so start-up waits as long as
        // the SDK does.
        return new Promise(done => this.sdk.init(VITE_SDK_PRODUCT_CODE, VITE_SDK_PRODUCT_KEY, true, done));
    }

    override login(_kind: string): Promise<LoginAnswer | null> {
        return new Promise(done => {
            if (this.loginData) done(this.loginData);
            this.sdk.login(({ status, message, data }) => {
                // A failed or cancelled login gives null instead of a rejected promise, so callers
                // test the result. The message "cancel" counts as a refusal even when the status
                // is true, and the stored login data stays as it was.
                if (!status || message === "cancel") return done(null);
                this.loginData = data;
                done(data);
            });
        });
    }

    override loginout(): void {
        // Reloading waits for the SDK to finish logging out. It also discards all state in memory,
        // including the stored login data.
        this.sdk.logout(() => location.reload());
    }

    override pay(product: IndentInforVO, callback: PayCallback, owner: unknown = null): void {
        QSWebPayProxy.instance.handlePay(product, callback, owner);
    }

    override submitLogin(_isNew = true): void {
        const { cache, store } = StoreProxy.instance;
        // Used both as the guild's ID and to build its label: ID 7 is reported with the name
        // "No.7".
        const guild = UnionProxy.instance.curID;
        const role = {
            isCreateRole: false,
            roleCreateTime: store.createTime,
            uid: this.channel_uid,
            username: this.channel_username,
            serverId: cache.serverid,
            serverName: cache.serverInfo?.name,
            userRoleName: store.nickname,
            userRoleId: cache.account?.uid,
            userRoleBalance: store.curPay.v,
            vipLevel: VipProxy.instance.level.v,
            userRoleLevel: LordProxy.instance.vo.level.v,
            partyId: guild,
            partyName: `No.${guild}`,
            gameRoleGender: "",
            gameRolePower: 0,
            partyRoleId: 0,
            partyRoleName: "",
            professionId: "",
            profession: "",
            friendlist: "",
        };
        // Sent as JSON text; the SDK's answer is dropped, so the caller learns nothing about the
        // outcome.
        this.sdk.uploadGameRoleInfo(JSON.stringify(role), () => {});
    }
}
