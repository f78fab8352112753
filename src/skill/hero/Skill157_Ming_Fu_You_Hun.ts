import { HurtData } from "../../battle/vo/HurtData";
import { AssetDict } from "../../core/load/AssetDict";
import { stepAll } from "../../core/stepAll";
import { ActiveSkill } from "../ActiveSkill";
import { You_Hun_Obj } from "./parts/You_Hun_Obj";

/** Owns the ghosts that follow the hero. */
export class Skill157_Ming_Fu_You_Hun extends ActiveSkill {
    private readonly ghosts: You_Hun_Obj[] = [];

    addGhost(): void {
        const { owner } = this;
        if (!owner) return;
        const clips = AssetDict.getFac("SKILL157");
        const hit = new HurtData(owner);
        hit.hitSound = "HIT_BREAK";
        hit.value.setv(Math.ceil(owner.vo.curATK.v * this.getParam(5) * 0.01));
        const ghost = new You_Hun_Obj(owner, hit);
        ghost.initilize(clips?.clip("stand") ?? null, clips?.clip("attack") ?? null, this.getParam(4));
        this.ghosts.push(ghost);
    }

    override update(): void {
        super.update();
        stepAll(this.ghosts);
    }

    override destroy(): void {
        super.destroy();
        for (const ghost of this.ghosts) ghost.destroy();
        this.ghosts.length = 0;
    }
}
