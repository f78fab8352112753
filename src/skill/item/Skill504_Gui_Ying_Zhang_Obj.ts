/*
 * Plays a clip that releases the hands at frame 13, and stays alive until the last of them is
 * gone.
 */
import { SoundManager } from "../../core/sound/SoundManager";
import { Skill_Seq_Obj } from "../Skill_Seq_Obj";
import { Skill504_Shadow_Obj } from "./parts/Skill504_Shadow_Obj";
import { scatterRound } from "./parts/scatterRound";

/** Creates shadow hands, each of which can catch a soldier. */
export class Skill504_Gui_Ying_Zhang_Obj extends Skill_Seq_Obj {
    private out = false;

    protected override overCreate(): void {
        this.createSeq(this.clip("main"), this.layer.obj, [13]);
        SoundManager.audio.play("SKILL_BUFF");
    }

    protected override handleProcess(): void {
        SoundManager.audio.play("SKILL_FAN");
        // Counts down to 1, so 3 gives three hands, 2.5 gives two, and anything below 1 none.
        for (let left = this.getParam(0); left >= 1; left--)
            this.keep(new Skill504_Shadow_Obj(this, this._center, scatterRound(this._center, this.baseInfo.range)));
        // Until this is set, having no pieces means that the hands are still to come, not that
        // they are finished.
        this.out = true;
    }

    protected override handleComplete(): void {
        // The end of the clip only hides it, since the hands still need the skill.
        this.seq.visible = false;
    }

    override update(): void {
        super.update();
        if (this.out && !this.hasPieces) this.setKill();
    }
}
