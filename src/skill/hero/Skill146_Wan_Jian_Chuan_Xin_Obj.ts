import { ConstRole } from "../../battle/ConstRole";
import { Buff } from "../../config/ids/Buff";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { BuffData } from "../buff/BuffData";
import { Skill_Run_Obj } from "../Skill_Run_Obj";
import { Wan_Jian_Chuan_Xin_Obj } from "./parts/Wan_Jian_Chuan_Xin_Obj";

/** Five volleys of arrows fly across the field. */
export class Skill146_Wan_Jian_Chuan_Xin_Obj extends Skill_Run_Obj {
    readonly buffData = new BuffData(Buff.STUNNED, 1, [ConstRole.RIGOR_STUN]);

    protected override overCreate(): void {
        this.setHit("SEQ_HIT_SWORD", "HIT_SWORD");
        this.shareHurt(1 / 5);
        this.give(this.soldiers, new BuffData(Buff.MAGIC_DEFENCE, this.getParam(2), [this.getParam(1)]));
        this.keep(new GapTimer()).startNow(0.4, 2, this.shoot, null, this);
    }

    private shoot(): void {
        const { _center, facing, rect } = this;
        const [start, end] = facing > 0 ? [rect.left, rect.right] : [rect.right, rect.left];
        const volley = this.keep(new Wan_Jian_Chuan_Xin_Obj(this));
        volley.show(this.clip(), start, _center.y, this.layer.front, facing);
        volley.setPos(end, _center.y, 10);
        SoundManager.audio.play("SKILL_ARROW", 0);
    }
}
