import { type Container, Point, type Rectangle } from "pixi.js";
import { BattleManager } from "../battle/BattleManager";
import { ConstRole } from "../battle/ConstRole";
import type { BaseRole } from "../battle/role/BaseRole";
import { TargetUtils } from "../battle/target/TargetUtils";
import type { SkillInforVO } from "../config/hero/SkillInforVO";
import { SkillRange } from "../config/hero/SkillRange";
import { Unit } from "../config/ids/Role";
import type { BattleLayer } from "../core/BattleLayer";
import type { MovieClipSeq } from "../core/clip/MovieClipSeq";
import { AssetDict } from "../core/load/AssetDict";
import type { ClipData } from "../engine/ClipData";
import { EffectManager } from "../ui/effects/EffectManager";
import type { ASkill } from "./ASkill";
import type { BuffData } from "./buff/BuffData";

/** A timer, clip or projectile that belongs to an effect. */
interface Piece {
    readonly kill?: boolean;
    readonly running?: boolean;
    update(): void;
    destroy(): void;
    recyle?(): void;
}

/** The effect of a released skill on the field; it runs until it sets `kill`. */
export class ASkillObj {
    camp = 0;
    kill = false;
    skill!: ASkill;
    /** The unit that released it; null for battle items and the lord's talents. */
    owner: BaseRole | null = null;
    protected readonly _center = new Point();
    private readonly pieces: Piece[] = [];

    initilize(camp: number, skill: ASkill): void {
        this.camp = camp;
        this.skill = skill;
        this.owner = skill.owner;
    }

    start(x: number, y: number): void {
        this._center.set(x, y);
        if (this.owner) this.initCenter(this.owner);
        this.overCreate();
    }

    /** The centre of skills that are not aimed: the owner or his target, one pixel lower so that the effect is drawn in front. */
    protected initCenter(owner: BaseRole): void {
        const { rangeType } = this.baseInfo;
        if (rangeType === SkillRange.AIMED || rangeType === SkillRange.ALL) return;
        const { x, y } = rangeType === SkillRange.AROUND_OWNER ? owner : (owner.curTarget ?? owner);
        this._center.set(x, y + 1);
    }

    protected overCreate(): void {}

    /** Updates its pieces and removes those that have ended. */
    update(): void {
        const { pieces } = this;
        for (let i = 0; i < pieces.length; i++) {
            const piece = pieces[i];
            piece.update();
            if (piece.kill || piece.running === false) letGo(pieces.splice(i--, 1)[0]);
        }
    }

    /** Adds a piece, which is updated and destroyed with this effect. */
    protected keep<T extends Piece>(piece: T): T {
        this.pieces.push(piece);
        return piece;
    }

    protected get hasPieces(): boolean {
        return this.pieces.length > 0;
    }

    getParam(index: number): number {
        return this.skill.getParam(index);
    }

    /** `owner` for skills that always have one. */
    get caster(): BaseRole {
        if (!this.owner) throw new Error(`skill ${this.baseInfo.id}: nobody released it`);
        return this.owner;
    }

    get targetCamp(): number {
        return this.skill.targetCamp;
    }
    get baseInfo(): SkillInforVO {
        return this.skill.baseInfo;
    }
    get layer(): BattleLayer {
        return BattleManager.instance.layer;
    }
    get rect(): Rectangle {
        return BattleManager.instance.rect;
    }
    /** Forward for its camp: 1 to the right, -1 to the left. */
    get facing(): 1 | -1 {
        return this.camp === ConstRole.CAMP_FRIEND ? 1 : -1;
    }

    /** A clip of the skill's own atlas; without a name its first. */
    clip(name?: string): ClipData | null {
        return AssetDict.getFac(`SKILL${this.baseInfo.id}`)?.clip(name) ?? null;
    }

    /** Adds a looping clip; call `recyle` to remove it. */
    protected addSeq(clip: ClipData | null, x: number, y: number, parent: Container, direction = 1, scale = 1): MovieClipSeq {
        const seq = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
        seq.setSquences(clip);
        seq.position.set(x, y);
        seq.scale.set(direction * scale, scale);
        parent.addChild(seq);
        return seq;
    }

    /** The living heroes of a camp, all or those of one main attribute. */
    protected heroes(camp: number, mainAtt: number | null = null): BaseRole[] {
        const heroes = TargetUtils.getType(camp, Unit.HERO);
        return mainAtt === null ? heroes : heroes.filter(hero => hero.vo.mainAtt === mainAtt);
    }

    /** The living soldiers of its own camp. */
    protected get soldiers(): BaseRole[] {
        return TargetUtils.getType(this.camp, Unit.SOLDIER);
    }

    protected give(units: readonly BaseRole[], buff: BuffData): void {
        for (const unit of units) unit.buff.add(buff);
    }

    setKill(): void {
        this.kill = true;
    }

    destroy(): void {
        for (const piece of this.pieces) letGo(piece);
        this.pieces.length = 0;
    }
}

function letGo(piece: Piece): void {
    if (piece.recyle) piece.recyle();
    else piece.destroy();
}
