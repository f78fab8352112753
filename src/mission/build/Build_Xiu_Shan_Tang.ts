/*
 * Each time it executes, it creates as many workers as parameter 1 says, gives them health and
 * speed, and places them near the hall.
 */
import { MissionBuild } from "../../battle/build/MissionBuild";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleVO } from "../../battle/vo/BattleVO";
import { Role } from "../../config/ids/Role";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { Role_Xiu_Shan_Gong } from "./Role_Xiu_Shan_Gong";

/** Sends workers who mend the other buildings. */
export class Build_Xiu_Shan_Tang extends MissionBuild {
    protected override executeFunc(): void {
        for (let i = 0; i < this.getParam(1); i++) {
            const vo = new BattleVO(Role.REPAIRMAN);
            // Health and speed are set before updateAll, so that it works with the final values.
            vo.setHP(this.getParam(2));
            vo.baseSPD.setv(100);
            vo.updateAll();
            const worker = new Role_Xiu_Shan_Gong(this.camp, vo, this.getParam(3));
            // The worker appears on either side: direction -1 and a draw of 40 put him 40 to the
            // left.
            const x = this.x + MathUtils.randomDir() * MathUtils.randomIntWithMax(0, 100);
            worker.setLocation(x, this.y + MathUtils.randomIntWithMax(5, 10));
            // Standing is the status in which he looks for a building to mend.
            worker.changeStatus(ConstRole.AI_STAND);
            CampManager.instance.add(worker);
            EffectManager.addMovieClip("SEQ_CAME_UP", x, worker.centerY, this.layer.front);
        }
    }
}
