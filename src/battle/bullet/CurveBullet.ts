import { Point } from "pixi.js";
import type { BulletInforVO } from "../../config/hero/BulletInforVO";
import { GameCore } from "../../core/GameCore";
import type { BaseRole } from "../role/BaseRole";
import { ABullet } from "./ABullet";

/** Nearer targets are hit at once. */
const SHORTEST = 50;
/** The sum of the steps may miss 1 by a rounding error. */
const LANDED = 1 - 1e-9;

/** Flies in an arc; a splash lands where its target stood. */
export class CurveBullet extends ABullet {
    private readonly start = new Point();
    private readonly control = new Point();
    /** The covered share of the path, from 0 to 1, and what each frame adds. */
    private progress = 0;
    private step = 0;

    override initilize(info: BulletInforVO, target: BaseRole, x: number, y: number): void {
        super.initilize(info, target, x, y);
        const { start, control, targetP } = this;
        start.set(x, y);
        this.clip.setSquences(this.skin_fly);
        const distance = Math.hypot(targetP.x - x, targetP.y - y);
        this.progress = 0;
        this.step = distance > SHORTEST ? info.speed / (distance * GameCore.FPS) : 0;
        if (!this.step) return;
        const width = Math.abs(targetP.x - x);
        const level = Math.abs(targetP.y - y) < width / 2;
        control.set((x + targetP.x) / 2, Math.min(y, targetP.y) - (level ? width / 2 : 0));
        this.fly();
    }

    override update(): void {
        super.update();
        if (this.step) this.fly();
        if (!this.step || this.progress >= LANDED) this.handleComplete();
    }

    private fly(): void {
        const { start, control, targetP, clip } = this;
        if (this.baseInfo.aoe <= 0 && this.target && !this.target.isDead) {
            this.followBody();
            control.x = (start.x + targetP.x) / 2;
        }
        const t = Math.min(1, this.progress);
        const x = bend(t, start.x, control.x, targetP.x);
        const y = bend(t, start.y, control.y, targetP.y);
        clip.rotation = Math.atan2(y - clip.y, x - clip.x);
        clip.position.set(x, y);
        this.progress += this.step;
    }
}

const bend = (t: number, from: number, over: number, to: number): number => (1 - t) ** 2 * from + 2 * t * (1 - t) * over + t * t * to;
