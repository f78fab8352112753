/*
 * Strikes the units of the target camp that stand in a fixed rectangle. `initilize` computes the
 * rectangle once from the owner's position, and `confirmExe` then tests units against it at each
 * strike, so it does not follow an owner who moves. Subclasses turn the strike in another
 * direction by replacing `newArea` and `showStrike`, which have to agree.
 */
import { type PointData, Rectangle } from "pixi.js";
import type { BaseRole } from "../../battle/role/BaseRole";
import { TargetUtils } from "../../battle/target/TargetUtils";
import { Buff } from "../../config/ids/Buff";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ASkill } from "../ASkill";
import { BuffData } from "../buff/BuffData";

/** Half the width of the area. */
const REACH = 20;

/** Hits all enemies in a lane that begins at the owner's start position. */
export class Skill602_Heng_Ji_Left extends ASkill {
    /** If the owner has this skill, hits also slow. */
    protected readonly coldID: number = 608;
    private area = new Rectangle();

    override initilize(level: number, camp: number, owner: BaseRole | null): void {
        super.initilize(level, camp, owner);
        this.hit.hitSkin = AssetDict.getHitSeq("SEQ_HIT_GOLD");
        this.hit.hitSound = "HIT_PUNCH";
        // Without an owner the rectangle stays empty, which does no harm because `confirmExe`
        // returns early.
        if (owner) this.area = this.newArea(owner, this.baseInfo.range, REACH);
    }

    protected newArea({ x, y }: PointData, range: number, reach: number): Rectangle {
        // The lane ends at the start position: x 300, y 200 and a range of 150 give x from 150 to
        // 300 and y from 180 to 220.
        return new Rectangle(x - range, y - reach, range, 2 * reach);
    }

    protected override confirmExe(): void {
        const { owner, hit, area } = this;
        if (!owner) return;
        hit.value.setv(owner.vo.curATK.v * this.getParam(0) * 0.01);
        // Looked up at each strike, so a slowing skill gained later counts from then on; one buff
        // object serves all units hit.
        const cold = owner.skill.isExist(this.coldID) ? new BuffData(Buff.SLOWED, 2, [20]) : null;
        for (const unit of TargetUtils.getCamp(this.targetCamp)) {
            // Units are tested by their position, not their size, and one exactly on an edge is
            // hit.
            if (unit.x < area.left || unit.x > area.right || unit.y < area.top || unit.y > area.bottom) continue;
            unit.setHurt(hit);
            if (!cold) continue;
            unit.buff.add(cold);
            EffectManager.addMovieClip("SKILL600", unit.x, unit.centerY, this.layer.front);
        }
        this.showStrike(owner);
        SoundManager.audio.play("SKILL_THROW", 1);
    }

    protected showStrike({ x, centerY }: BaseRole): void {
        // The factor -1 mirrors the clip to match the lane.
        this.play("row", x, centerY, -1);
    }

    protected play(clip: "row" | "col", x: number, y: number, factorX = 1, factorY = 1): void {
        EffectManager.addMovieClip(AssetDict.getFac("SEQ_ATTACK_JI")?.clip(clip) ?? null, x, y, this.layer.front, factorX, 1, factorY);
    }
}
