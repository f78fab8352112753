import { ConstData } from "../../core/ConstData";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { single } from "../../engine/single";
import { LordProxy } from "../../model/lord/LordProxy";
import { Notice } from "../../model/notify";
import { UnionProxy } from "../../model/union/UnionProxy";
import { platform } from "../../platform/platform";
import type { Dropped } from "../BaseReq";
import { TimeProxy } from "../clock/TimeProxy";
import { HttpProxy } from "../HttpProxy";
import { Session } from "../Session";
import { CacheData } from "./CacheData";
import { Save_Req } from "./Save_Req";
import { StoreData } from "./StoreData";
import { sections } from "./sections";

/** Keeps the whole state of the player on the server as one document, and the session that this needs. */
export class StoreProxy {
    static get instance(): StoreProxy {
        return single(StoreProxy);
    }

    readonly cache = new CacheData();
    readonly store = new StoreData();
    private readonly saveReq = new Save_Req();
    /** Who waits for a save. */
    private waiting: ((failed: Dropped | null) => void)[] = [];

    startNew(): void {
        for (const [, holder] of sections()) holder.startNew();
        this.handleEnter();
    }

    /** The login has refused damaged documents before. */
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

    /** What holders can only settle once all are complete. */
    handleEnter(): void {
        for (const [, holder] of sections()) holder.handleEnter?.();
    }

    dailyRefresh(): void {
        for (const [, holder] of sections()) holder.dailyRefresh?.();
        EventManager.dispatchEvent(EventName.REFRESH_ASSET);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }

    /**
     * Saves what a window has just done; false when the server refused it, and the next save takes it along. In a session that is over
     * nobody goes on, so that no deed looks done.
     */
    async saveAwait(): Promise<boolean> {
        const failed = await this.save();
        return failed === "home" ? new Promise(() => {}) : !failed;
    }

    /** Sends the state as it is now, and tells why it was not saved. Any save that is accepted answers all who wait. */
    save(): Promise<Dropped | null> {
        return new Promise(done => {
            this.waiting.push(done);
            this.saveReq.initCallback(() => this.answer(null), null, this.answer.bind(this));
            this.saveReq.send();
        });
    }

    /** The device forgets who played here. */
    changeAccount(): void {
        platform.removeLocal(ConstData.KEY_LOGIN);
        this.restartGame();
    }

    /** Unsaved changes are dropped, and nobody who waits goes on. */
    restartGame(): void {
        this.waiting = [];
        HttpProxy.instance.forget();
        TimeProxy.instance.stop();
        platform.loginout();
        SaveMark.instance.willSave = false;
        Notice.scene(SceneID.TITLE);
    }

    private answer(failed: Dropped | null): void {
        for (const done of this.waiting.splice(0)) done(failed);
    }
}

Object.assign(Session, {
    token: () => StoreProxy.instance.store.token,
    stamp: stamp => {
        StoreProxy.instance.store.timestamp = stamp;
        TimeProxy.instance.saveStamp(stamp);
    },
    restart: () => StoreProxy.instance.restartGame(),
    leaveUnion: () => {
        UnionProxy.instance.initilize(0);
        LordProxy.instance.setUnion(false);
    },
} satisfies typeof Session);
