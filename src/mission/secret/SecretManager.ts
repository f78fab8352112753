/*
 * Sets out tappable stars for the secrets that belong to the current scene, and steps them and
 * their handler on each render update. A session starts with initilize and ends with clean; in
 * between, layout may be called repeatedly, as it removes the old stars before placing new ones. A
 * tap passes from the star through execute, which first has the needed assets checked, to the
 * handler.
 */
import { ConstData } from "../../core/ConstData";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { stepAll } from "../../core/stepAll";
import { once, single } from "../../engine/single";
import { AreaProxy } from "../../model/campaign/AreaProxy";
import { SecretProxy } from "../../model/campaign/SecretProxy";
import type { SecretVO } from "../../model/campaign/SecretVO";
import { SecretHandler } from "./SecretHandler";
import { SecretItem } from "./SecretItem";

/** Places the secret stars of the current scene. */
export class SecretManager implements IRender {
    static get instance(): SecretManager {
        return single(SecretManager);
    }

    private _list: SecretItem[] = [];
    private _handler: SecretHandler | null = null;

    constructor() {
        once(SecretManager, "instance!");
    }

    /** `place`: false for the world map, which calls `layout` for each area. */
    initilize(place = true): void {
        // A repeated start retires the old handler together with its open box.
        this._handler?.destroy();
        this._handler = new SecretHandler();
        if (place) this.layout();
        GameCore.render.add(this, true);
    }

    layout(): void {
        this.cleanList();
        for (const secret of SecretProxy.instance.list) if (isHere(secret)) this.place(secret);
    }

    private place(secret: SecretVO): void {
        const { baseInfo } = secret;
        const container = baseInfo.getContainer(Layers.getUI);
        // A secret whose container isn't there gets no star until the next layout.
        if (!container) return;
        const star = new SecretItem(secret);
        if (baseInfo.needScale) Layers.stand(star, baseInfo.posx, baseInfo.posy);
        else star.position.set(baseInfo.posx, baseInfo.posy);
        // The listener needs no removal here, since the star drops its listeners when destroyed.
        star.on("pointerdown", () => this.execute(star));
        container.addChild(star);
        this._list.push(star);
    }

    execute(star: SecretItem): void {
        if (star.kill || star.data.isComplete) return;
        // The handler is read when the callback runs, not at the tap. If clean has come in
        // between, the tap is dropped.
        AssetDict.checkGroup(ConstData.SECRET, () => this._handler?.execute(star));
    }

    update(): void {
        this._handler?.update();
        stepAll(this._list);
    }

    /**
     * Dropping the list alone wouldn't do: destroy also ends each star's timer and listeners.
     */
    cleanList(): void {
        for (const star of this._list) star.destroy();
        this._list = [];
    }

    clean(): void {
        // The handler doubles as the sign of a running session, which makes a second clean
        // harmless.
        if (!this._handler) return;
        GameCore.render.remove(this);
        this._handler.destroy();
        this._handler = null;
        this.cleanList();
    }
}

/**
 * A secret counts when it is open, not complete and set in this scene. On the world map its
 * sceneArg must also be the id of the current area; in other scenes sceneArg plays no part.
 */
function isHere({ baseInfo, isOpen, isComplete }: SecretVO): boolean {
    if (!isOpen || isComplete || baseInfo.sceneID !== SceneManager.curID) return false;
    return baseInfo.sceneID !== SceneID.WORLD || baseInfo.sceneArg === AreaProxy.instance.curWorld.baseInfo.id;
}
