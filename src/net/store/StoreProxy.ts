import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { single } from "../../engine/single";
import { ChatProxy } from "../../model/chat/ChatProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { Notice } from "../../model/notify";
import { UnionProxy } from "../../model/union/UnionProxy";
import { platform } from "../../platform/platform";
import type { Dropped } from "../BaseReq";
import { TimeProxy } from "../clock/TimeProxy";
import { HttpProxy } from "../HttpProxy";
import { MailProxy } from "../req/mail/MailProxy";
import { Session } from "../Session";
import { CacheData } from "./CacheData";
import { learn } from "./learn";
import { Save_Req } from "./Save_Req";
import { StoreData } from "./StoreData";
import { sections } from "./sections";

/** Saves and loads the player's whole state as one document, and manages the session. */
export class StoreProxy {
    static get instance(): StoreProxy {
        return single(StoreProxy);
    }

    readonly cache = new CacheData();
    readonly store = new StoreData();
    private readonly saveReq = new Save_Req();
    /** Callbacks of everyone waiting for a save. */
    private waiting: ((failed: Dropped | null) => void)[] = [];

    startNew(): void {
        for (const [, holder] of sections()) holder.startNew();
        this.handleEnter();
    }

    /** `Store_Login_Req` has already rejected damaged documents. */
    set loadData(text: string) {
        const document = JSON.parse(text);
        for (const [name, holder] of sections()) holder.loadData = document[name];
        this.handleEnter();
    }

    get saveData(): string {
        const document: Record<string, unknown> = { uid: this.cache.account?.uid };
        for (const [name, holder] of sections()) document[name] = holder.saveData;
        return JSON.stringify(document);
    }

    /** Runs the hooks that need the data of all holders. */
    handleEnter(): void {
        for (const [, holder] of sections()) holder.handleEnter?.();
    }

    dailyRefresh(): void {
        for (const [, holder] of sections()) holder.dailyRefresh?.();
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    /**
     * Saves a change; false when that failed, then the next save includes it. Never resolves once the session is over, so that no
     * window shows an unsaved change as done.
     */
    async saveAwait(): Promise<boolean> {
        const failed = await this.save();
        return failed === "home" ? new Promise(() => {}) : !failed;
    }

    /** Sends the current state; resolves to null, or to why it was not saved. One reply resolves all waiting calls. */
    save(): Promise<Dropped | null> {
        return new Promise(done => {
            this.waiting.push(done);
            this.saveReq.initCallback(() => this.answer(null), null, this.answer.bind(this));
            this.saveReq.send();
        });
    }

    /** The server has ended the session: stops everything that could no longer be saved, and leads to the title. */
    endSession(message: string): void {
        HttpProxy.instance.forget();
        TimeProxy.instance.stop();
        ChatProxy.instance.clean();
        Notice.serverSays(message, () => this.restartGame(), null, true);
    }

    /** Logs out and removes the stored login. */
    changeAccount(): void {
        platform.removeLocal(ConstData.KEY_LOGIN);
        this.restartGame();
    }

    /** Returns to the title, or staff to their own login. Unsaved changes are dropped, and pending `save` calls never resolve. */
    restartGame(): void {
        this.waiting = [];
        HttpProxy.instance.forget();
        TimeProxy.instance.stop();
        platform.loginout();
        SaveMark.instance.willSave = false;
        this.store.token = "";
        Notice.scene(SaveMark.instance.curID === SceneID.GM ? SceneID.GM : SceneID.TITLE);
    }

    private answer(failed: Dropped | null): void {
        for (const done of this.waiting.splice(0)) done(failed);
    }
}

Object.assign(Session, {
    token: () => StoreProxy.instance.store.token,
    stamp: stamp => {
        StoreProxy.instance.store.timestamp = stamp;
        TimeProxy.instance.checkOffline();
    },
    known: () => {
        const { curID, data } = UnionProxy.instance;
        return { mail: MailProxy.instance.latest, union: curID, rank: data?.myData?.level ?? 0 };
    },
    learn,
    end: message => StoreProxy.instance.endSession(message),
    leaveUnion: () => {
        UnionProxy.instance.initilize(0);
        LordProxy.instance.setUnion(false);
    },
} satisfies typeof Session);
