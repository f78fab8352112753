/*
 * Keeps a clip near its owner and switches it between standing and attacking. The owner's
 * ATTACKING event starts the attack, the clip's mark deals the hit, and its end brings back the
 * stand. Time running out or the owner's death sets kill and hides the view, but the listeners
 * stay until destroy. After construction, initilize must supply the clips and start the timer
 * before the first update.
 */
import { ConstRole } from "../../../battle/ConstRole";
import type { BaseRole } from "../../../battle/role/BaseRole";
import { RoleEvent } from "../../../battle/role/RoleEvent";
import type { HurtData } from "../../../battle/vo/HurtData";
import type { MovieClipSeq } from "../../../core/clip/MovieClipSeq";
import { AssetDict } from "../../../core/load/AssetDict";
import { FixTimer } from "../../../core/timer/FixTimer";
import type { ClipData } from "../../../engine/ClipData";
import { EffectManager } from "../../../ui/effects/EffectManager";
import { unseen } from "../../Skill_Seq_Obj";

type GhostStatus = typeof ConstRole.AI_STAND | typeof ConstRole.AI_ATTACK;

/** A ghost that follows the hero and attacks when he does. */
export class You_Hun_Obj {
    kill = false;
    readonly view = EffectManager.pool.pop<MovieClipSeq>("MovieClipSeq");
    private readonly timer = new FixTimer();
    private readonly clips = AssetDict.getFac("SKILL157");
    private status: GhostStatus = ConstRole.AI_STAND;
    private stand: ClipData | null = null;
    private attack: ClipData | null = null;

    constructor(
        private readonly owner: BaseRole,
        private readonly hit: HurtData,
    ) {
        this.view.position.copyFrom(owner.location);
        owner.layer.obj.addChild(this.view);
        this.view.on("mark", this.strike, this);
        this.view.on("complete", this.handleComplete, this);
        owner.on(RoleEvent.ATTACKING, this.follow, this);
        owner.on(RoleEvent.DEAD, this.setKill, this);
    }

    initilize(stand: ClipData | null, attack: ClipData | null, seconds: number): void {
        this.stand = stand;
        this.attack = attack;
        // Comes after the two clips are stored, because changeStatus reads them.
        this.changeStatus(ConstRole.AI_STAND);
        this.timer.start(seconds, this.setKill, this);
    }

    changeStatus(status: GhostStatus): void {
        this.status = status;
        // If the attack clip is missing, an unseen sequence takes its place with the same mark at
        // frame 10, so that the hit is still dealt.
        if (status === ConstRole.AI_ATTACK) this.view.setSquences(this.attack ?? unseen([10]), false, [10]);
        else this.view.setSquences(this.stand);
    }

    update(): void {
        const { owner, view } = this;
        this.timer.update();
        view.update();
        // Covers 5 percent of the remaining way in each update, towards a point two owner widths
        // behind him. With the owner at 500, width 40 and scale 1 that point is 420, so a ghost at
        // 400 moves to 401. A negative scale puts the point on his other side.
        view.x += 0.05 * (owner.x - 2 * owner.width * owner.view.scale - view.x);
        view.y += 0.05 * (owner.y - view.y);
        view.scale.x = owner.view.scale;
    }

    private follow(): void {
        // A new attack of the owner does not restart a clip already under way, which would put off
        // its mark.
        if (this.status !== ConstRole.AI_ATTACK) this.changeStatus(ConstRole.AI_ATTACK);
    }

    private strike(): void {
        const { curTarget, layer } = this.owner;
        // The target is read at the mark, not at the start of the attack, so the ghost strikes
        // whomever the owner fights by then.
        if (!curTarget || curTarget.isDeadKill) return;
        curTarget.setHurt(this.hit);
        EffectManager.addMovieClip(this.clips?.clip("hit") ?? null, curTarget.x, curTarget.y + 1, layer.obj);
    }

    private handleComplete(): void {
        if (this.status === ConstRole.AI_ATTACK) this.changeStatus(ConstRole.AI_STAND);
    }

    setKill(): void {
        // Both the timer and the owner's death lead here; the check keeps the smoke to one puff.
        if (this.kill) return;
        this.kill = true;
        const { owner, view } = this;
        view.visible = false;
        EffectManager.addMovieClip("SEQ_SMOKE", view.x, view.y - view.height / 2, owner.layer.front);
    }

    destroy(): void {
        // The view goes back to a shared pool, so the listeners must come off first.
        this.view.off("mark", this.strike, this);
        this.view.off("complete", this.handleComplete, this);
        this.owner.off(RoleEvent.ATTACKING, this.follow, this);
        this.owner.off(RoleEvent.DEAD, this.setKill, this);
        this.view.recyle();
        this.timer.destroy();
        // The ghost cleans the hit it was given, so no other object should still need it after
        // this.
        this.hit.clean();
    }
}
