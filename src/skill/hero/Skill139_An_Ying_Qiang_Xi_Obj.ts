/*
 * Sends a leading shadow to a point near the caster, and its arrival calls attack, which sends one
 * further shadow at each target from there. The targets are therefore those in the area at that
 * moment, not at the cast. confirmHurt then rolls for the disarming of each unit hurt.
 */
import type { BaseRole } from "../../battle/role/BaseRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { BuffData } from "../buff/BuffData";
import { Skill_Move_Seq } from "../Skill_Move_Seq";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { An_Ying_Qiang_Xi_Obj } from "./parts/An_Ying_Qiang_Xi_Obj";

/** Shadows attack every enemy in the area, and may disarm them for a while. */
export class Skill139_An_Ying_Qiang_Xi_Obj extends Skill_Run_Obj {
    private readonly leader = new Skill_Move_Seq();
    private buffData!: BuffData;

    protected override overCreate(): void {
        const { caster, layer, leader } = this;
        const { centerY, view, width, x } = caster;
        this.setHit("SEQ_HIT_SWORD", "HIT_SWORD");
        this.buffData = new BuffData(Buff.DISARMED, this.getParam(2));
        this.keep(leader).show(this.clip("fly"), x - view.scale * width, centerY, layer.front);
        leader.setFunc(this.attack, this);
        // The point lies behind and above the caster: at x = 500 it is 400 with scale 1 and 600
        // with scale -1.
        leader.setPos(x - 100 * view.scale, centerY - 100, 5);
        SoundManager.audio.play("SKILL_CALL");
    }

    private attack(): void {
        const { x, y } = this.leader.view;
        // With nobody in the area the loop sends no shadow and plays no sound.
        for (const target of this.collectTargets()) {
            const shadow = this.keep(new An_Ying_Qiang_Xi_Obj(this));
            shadow.show(this.clip("fly"), x, y, this.layer.front);
            shadow.setTarget(target, 10);
            SoundManager.audio.play("SKILL_RUSH_WIND");
        }
    }

    override confirmHurt(target: BaseRole): void {
        super.confirmHurt(target);
        if (MathUtils.checkOdds(this.getParam(1))) target.buff.add(this.buffData);
    }
}
