/*
 * Shows one barrack on the field and holds the state of its hero. It decides nothing about taps
 * itself but hands them to the handler, which later calls add with the chosen hero. From then on
 * it listens for that hero's death, turns grey and announces it by an event. Empty, alive and dead
 * are all derived from _data and its status, so there is no separate flag to keep in step.
 */
import { Polygon } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroStatus } from "../../battle/role/BattleHeroStatus";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { tapOnce } from "../../engine/SecondTap";
import { Tween } from "../../engine/Tween";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import type { BarrackHandler } from "./BarrackHandler";

/** One barrack: the hero who leads it stands before it, and his soldiers come out of it. */
export class BarrackObj {
    readonly main: Image;
    /** Seconds of the soldier in training; they are kept while another barrack trains. */
    buildTime = 0;
    /**
     * Null until a hero moves in, and never cleared afterwards, not even when he dies.
     */
    private _data: BattleHeroStatus | null = null;
    private _role: BaseRole | null = null;
    private _flag: Image | null = null;

    constructor(
        readonly index: number,
        x: number,
        y: number,
        private readonly handler: BarrackHandler,
    ) {
        // The last of the five has its own picture, and with it its own pivot and outline; the
        // three must be changed together.
        const last = index === 4;
        this.main = new Image(last ? "IMG_BARRACK_BLUE_png" : "IMG_BARRACK_RED_png");
        if (last) this.main.pivot.set(60, 83);
        else this.main.pivot.set(41, 60);
        this.main.position.set(x, y);
        this.main.label = `barrack${index}`;
        // Given in the picture's own coordinates. Taps outside the outline miss, even within the
        // picture's rectangle.
        this.main.hitArea = new Polygon(last ? BLUE : RED);
        this.main.eventMode = "static";
        this.main.on("pointertap", this.onTouch, this);
        tapOnce(this.main);
        BattleManager.instance.layer.obj.addChild(this.main);
    }

    /** The hero moves in. */
    add(data: BattleHeroStatus, role: BaseRole): void {
        const { main } = this;
        this._data = data;
        this._role = role;
        // The flag's number is the id of the hero's army less 100, so id 103 shows IMG_FLAG3_png.
        this._flag = new Image(`IMG_FLAG${data.vo.armyVO.baseInfo.id - 100}_png`);
        this._flag.pivot.set(17, 55);
        this._flag.position.set(main.x + main.width / 2 + 10, main.y - 1);
        BattleManager.instance.layer.obj.addChild(this._flag);
        role.on(RoleEvent.DEAD, this.listenDead, this);
        this.bounce();
    }

    listenDead(): void {
        // The status changes before the event goes out, so listeners already see isDead as true.
        // The data and the flag exist here, because add sets both before it starts to listen.
        this._data!.status.setv(2);
        FilterUtils.gray(this._flag!, true);
        FilterUtils.gray(this.main, true);
        EventManager.dispatchEvent(EventName.BARRACK_HERO_DEAD, this);
    }

    onTouch(): void {
        this.handler.selectObj(this);
    }

    /** Short animation when somebody enters or leaves. */
    bounce(): void {
        // Without this, two bounces in quick succession would have two tweens pulling at the same
        // scale.
        Tween.removeTweens(this.main);
        this.main.scale.y = 0.9;
        Tween.get(this.main).to({ scaleY: 1 }, 250, Ease.backOut);
    }

    get isEmpty(): boolean {
        return !this._data;
    }
    /** Its hero has fallen. */
    get isDead(): boolean {
        // A status of 2 or more means dead; anything below counts as alive.
        return !!this._data && this._data.status.v >= 2;
    }
    get isAlive(): boolean {
        return !!this._data && !this.isDead;
    }
    get heroVO(): HeroGameVO | null {
        return this._data?.vo ?? null;
    }
    /**
     * Still returns the hero after his death, so check isAlive first where a living one is needed.
     */
    get role(): BaseRole | null {
        return this._role;
    }

    destroy(): void {
        // The hero may outlive the barrack, and his death must no longer reach it.
        this._role?.off(RoleEvent.DEAD, this.listenDead, this);
        Tween.removeTweens(this.main);
        this.main.removeAllListeners();
        this.main.removeFromParent();
        this._flag?.removeFromParent();
        this._role = null;
    }
}

/** Hit areas: the outlines of the tents. */
const RED = [42, 0, 84, 44, 78, 70, 6, 70, 0, 44];
const BLUE = [60, 0, 120, 58, 110, 94, 10, 94, 0, 58];
