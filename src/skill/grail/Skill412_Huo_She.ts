/*
 * Each successful roll builds a one-health unit for the caster's camp, sets it down near the
 * caster and hands it to the camp manager. Its attack is fixed from the caster's current attack at
 * that moment. It then gets its stance and its time limit, and the effect and sound follow at its
 * final position.
 */
import { Role222_Huo_She } from "../../battle/build/Role222_Huo_She";
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { BattleVO } from "../../battle/vo/BattleVO";
import { Role } from "../../config/ids/Role";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AGrailSkill } from "../AGrailSkill";

/** May summon a fire snake for a while. */
export class Skill412_Huo_She extends AGrailSkill {
    override execute(): void {
        if (!MathUtils.checkOdds(this.getParam(0))) return;
        this.showName();
        const { caster, layer } = this;
        const snake = new Role222_Huo_She(caster.camp, this.newVO());
        const { randomDir, randomIntWithMax } = MathUtils;
        // The two helpers are called detached from MathUtils, so they must not rely on "this". The
        // minimum of 50 on both axes keeps the snake off the caster's own spot.
        snake.setLocation(caster.x + randomDir() * randomIntWithMax(50, 200), caster.y + randomDir() * randomIntWithMax(50, 150));
        CampManager.instance.add(snake);
        snake.changeStatus(ConstRole.AI_STAND);
        snake.setKillTime(this.getParam(2));
        EffectManager.addMovieClip("SEQ_CAME_UP", snake.x, snake.centerY, layer.front);
        SoundManager.audio.play("SKILL_BING_FU");
    }

    private newVO(): BattleVO {
        const vo = new BattleVO(Role.FIRE_SNAKE);
        vo.setHP(1);
        // Rounded up: with a parameter of 30 and a current attack of 105, 31.5 becomes 32.
        vo.baseATK.setv(Math.ceil((this.getParam(1) * this.caster.vo.curATK.v) / 100));
        vo.updateAll();
        return vo;
    }
}
