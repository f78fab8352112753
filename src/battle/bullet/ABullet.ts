/*
 * Carries the common part of a shot from launch to reuse. A subclass moves the clip in update and
 * calls handleComplete on arrival, which deals the damage and sets kill; BulletManager then calls
 * recyle and keeps the object for another launch. Between initilize and the hit the creator has to
 * fill hurtData, since recyle has reset it.
 */
import { Point } from "pixi.js";
import type { BulletInforVO } from "../../config/hero/BulletInforVO";
import { Harm } from "../../config/ids/Harm";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import type { ClipData } from "../../engine/ClipData";
import type { ClipFactory } from "../../engine/ClipFactory";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BattleManager } from "../BattleManager";
import { ConstRole } from "../ConstRole";
import type { BaseRole } from "../role/BaseRole";
import { TargetUtils } from "../target/TargetUtils";
import { HurtData } from "../vo/HurtData";

/** A shot on its way, used again after it has hit. */
export abstract class ABullet {
    /** To be removed and put back into its pool. */
    kill = false;
    /** The creator fills it after each launch. */
    readonly hurtData = new HurtData(null, true);
    target: BaseRole | null = null;
    baseInfo!: BulletInforVO;
    protected readonly clip = new MovieClipSeq();
    /** Where it will land. */
    protected readonly targetP = new Point();
    /**
     * Noted at launch, so a splash knows whom to strike without asking the target again.
     */
    private targetCamp = 0;
    private factory: ClipFactory | null = null;
    private readonly struck: BaseRole[] = [];

    constructor() {
        // Done once per object: the clip stays on the layer while the bullet waits in its pool,
        // merely hidden.
        BattleManager.instance.layer.front.addChild(this.clip);
    }

    initilize(info: BulletInforVO, target: BaseRole, x: number, y: number): void {
        this.target = target;
        this.targetCamp = target.camp;
        // The lookup is skipped when the same row flies again, and repeated if the last one found
        // nothing.
        if (info !== this.baseInfo || !this.factory) this.factory = AssetDict.getBulletFac(info.id);
        this.baseInfo = info;
        this.clip.position.set(x, y);
        this.clip.visible = true;
        // A copy of the coordinates, so the landing point doesn't follow the target unless
        // followBody is called.
        this.targetP.copyFrom(target.location);
        // A single hit hands its clip to the one struck; a splash shows one clip at the landing
        // point instead, in countHurt.
        if (info.aoe <= 0) this.hurtData.hitSkin = this.skin_hit;
    }

    update(): void {
        this.clip.update();
    }

    /** A splash reaches all who stand near, a shot only its target. */
    countHurt(): void {
        const { hurtData, target, targetP } = this;
        const { aoe, aoeSound } = this.baseInfo;
        if (aoe > 0) {
            // The circle lies around the landing point, not the target: with an aoe of 60, a
            // target that has walked 100 away from it is not in the circle.
            for (const role of TargetUtils.circleCamp(this.targetCamp, targetP, aoe, this.struck)) role.setHurt(hurtData);
            // Emptied so that a bullet waiting in its pool holds on to no units.
            this.struck.length = 0;
            const hit = this.skin_hit;
            if (hit) EffectManager.addMovieClip(hit, targetP.x, targetP.y, BattleManager.instance.layer.front);
            SoundManager.audio.play(aoeSound);
        } else if (target && !target.isDead) target.setHurt(hurtData);
        // The owner's skills for this moment run even if the target died before the shot arrived
        // and nobody was hurt.
        hurtData.owner?.execute(ConstRole.DURING_ATK_LATER, hurtData);
    }

    handleComplete(): void {
        this.countHurt();
        this.setKill();
    }

    setKill(): void {
        this.kill = true;
    }

    /**
     * Undoes what a creator or a flight may have changed, or the next shot would inherit a
     * critical hit, another harm type or a turned clip. baseInfo and the factory stay, which lets
     * initilize skip the lookup.
     */
    recyle(): void {
        const { clip, hurtData } = this;
        this.kill = false;
        hurtData.recyle();
        hurtData.type.setv(Harm.PHYSICAL);
        hurtData.isCrit = false;
        clip.visible = false;
        clip.position.set(-999, -999);
        clip.rotation = 0;
        clip.scale.x = 1;
        this.target = null;
    }

    destroy(): void {
        this.recyle();
        this.clip.destroy();
    }

    get skin_hit(): ClipData | null {
        return this.factory?.clip("hit") ?? null;
    }
    get skin_fly(): ClipData | null {
        return this.factory?.clip("fly") ?? null;
    }

    /** Keeps aiming at the middle of the target as long as it lives. */
    protected followBody(): void {
        // Once the target is dead, the point stays where it was last seen, so the shot still has
        // somewhere to land.
        if (this.target && !this.target.isDead) this.targetP.set(this.target.x, this.target.centerY);
    }
}
