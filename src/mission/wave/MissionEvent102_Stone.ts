/*
 * Carries one stone along a curve from a fixed start to a point chosen at construction, then deals
 * its damage there. The constructor works out the whole flight, and each update moves the stone
 * one step along it. Landing sets `kill` for the code that steps the stone.
 */
import type { PointData } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { GameCore } from "../../core/GameCore";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";

const START = { x: 1854, y: 188 };
/** Nearer targets are hit at once. */
const NEAR = 50;
const SIZE = 200;
/** Damage to each unit hit, as a share of its health. */
const DAMAGE = 0.25;

/** A stone thrown from behind the gate in a high arc. */
export class MissionEvent102_Stone extends MovieClipSeq {
    kill = false;
    private readonly target: PointData;
    private readonly control: PointData;
    /**
     * Share of the flight done, from 0 at the start to 1 at the target.
     */
    private way = 0;
    private readonly step: number;

    constructor() {
        super();
        this.setSquences(AssetDict.getAni("SEQ_THROW_STONE"));
        const target = aim();
        this.target = target;
        const dx = target.x - START.x;
        const dy = target.y - START.y;
        // Flat throws get extra height: with dx = -1000 and dy = 200, 200 is under 500, so the
        // control point lies 500 above the higher end, at y = 188 - 500 = -312. Steep throws add
        // nothing.
        const high = Math.abs(dy) < Math.abs(dx) / 2 ? Math.abs(dx) / 2 : 0;
        this.control = { x: START.x + dx / 2, y: Math.min(START.y, target.y) - high };
        const distance = Math.hypot(dx, dy);
        // The speed counts over the straight distance: at 900 units, speed 300 and 60 frames a
        // second the step is 1/180, a flight of about 180 updates.
        this.step = MathUtils.randomIntWithMax(250, 350) / distance / GameCore.FPS;
        this.position.copyFrom(START);
        if (distance <= NEAR) this.land();
    }

    override update(): void {
        super.update();
        const { way, target, control } = this;
        const rest = 1 - way;
        const x = rest * rest * START.x + 2 * way * rest * control.x + way * way * target.x;
        const y = rest * rest * START.y + 2 * way * rest * control.y + way * way * target.y;
        // Must come before the position is set, as the heading runs from the old point to the new
        // one.
        this.rotation = Math.atan2(y - this.y, x - this.x);
        this.position.set(x, y);
        this.way += this.step;
        if (this.way >= 1) this.land();
    }

    private land(): void {
        const { x, y } = this.target;
        this.kill = true;
        // The blast stays at the point chosen at the throw, so a unit that has since walked out of
        // range is spared.
        for (const role of TargetUtils.ellipseCamp(ConstRole.CAMP_FRIEND, this.target, SIZE)) role.setDirectHurt(DAMAGE * role.vo.maxHP.v);
        EffectManager.addMovieClip("SEQ_THROW_STONE_BOOM", x, y, BattleManager.instance.layer.obj);
        ShakeEffect.create(true);
        SoundManager.audio.play("SKILL_BOOM0");
    }
}

/** The target: a unit of ours in half of the cases, else a random point. */
function aim(): PointData {
    const ours = CampManager.instance.getList(ConstRole.CAMP_FRIEND).filter(role => !role.isDead);
    if (ours.length && MathUtils.checkOdds(50)) {
        const { x, y } = ArrayUtils.randomOne(ours);
        return { x, y };
    }
    const { rect } = BattleManager.instance;
    return { x: MathUtils.randRectX(rect), y: MathUtils.randRectY(rect) };
}
