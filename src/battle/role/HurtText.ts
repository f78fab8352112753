import type { Container } from "pixi.js";
import { GamePool } from "../../core/clip/GamePool";
import { PoolFactory } from "../../core/clip/PoolFactory";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Digits } from "../../engine/Digits";
import { ConstRole } from "../ConstRole";

/** A number of damage: it swells while it rises, then shrinks away. The battle's pause does not hold it. */
export class HurtText extends Digits implements IRender {
    private time = 0;
    private startY = 0;

    constructor(colour: string, outline: string) {
        super("", { size: 14, colour, outline, edge: 3, spacing: -1 }, "center");
        this.width = 100;
        this.pivot.set(50, 7);
        this.eventMode = "none";
    }

    static start(text: string, camp: number, x: number, y: number, parent: Container): void {
        GamePool.shared.pop<HurtText>(camp === ConstRole.CAMP_ENEMY ? "EnemyHurtText" : "FriendHurtText").initilize(text, x, y, parent);
    }

    /** Puts one of each into the pool, so that the digits' textures exist before the first hit. */
    static prepare(): void {
        for (const name of ["EnemyHurtText", "FriendHurtText"]) GamePool.shared.push(GamePool.shared.pop(name));
    }

    private initilize(text: string, x: number, y: number, parent: Container): void {
        this.text = text;
        this.time = 0;
        this.startY = y;
        this.position.set(x, y);
        this.scale.set(0.5);
        parent.addChild(this);
        GameCore.render.add(this, true);
    }

    update(): void {
        this.time += GameCore.DELTA;
        const rise = Math.min(1, this.time / 0.4);
        const fall = Math.min(1, Math.max(0, (this.time - 0.4) / 0.2));
        this.y = this.startY - 30 * rise - 20 * fall;
        this.scale.set(0.5 + 1.5 * rise - 1.5 * fall);
        if (fall >= 1) this.recyle();
    }

    private recyle(): void {
        GameCore.render.remove(this);
        this.removeFromParent();
        GamePool.shared.push(this);
    }
}

/** Damage to an enemy. */
class EnemyHurtText extends HurtText {
    constructor() {
        super("#ffe14a", "#7a1a08");
    }
}

/** Damage to one of ours. */
class FriendHurtText extends HurtText {
    constructor() {
        super("#ff7a5c", "#4a0f08");
    }
}

PoolFactory.register({ EnemyHurtText, FriendHurtText });
