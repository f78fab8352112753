/*
 * Puts both teams on the field at once, the player's on the left and the rival's on the right,
 * each hero at a random point of its side's rectangle. Heroes fight with a health factor of 1 and
 * automatic skills.
 */
import { Rectangle } from "pixi.js";
import { ConstRole } from "../../battle/ConstRole";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { createFighter } from "./createFighter";
import type { ISoloHandler } from "./ISoloHandler";

/** All heroes of both sides fight at the same time. */
export class BattleSolo_Five_Handler implements ISoloHandler {
    readonly seconds = 45;

    start(own: readonly HeroGameVO[], rivals: readonly HeroGameVO[]): void {
        this.place(ConstRole.CAMP_FRIEND, own, new Rectangle(0, 244, 200, 220));
        // Only the left edge stretches with the screen: at a scaleX of 1.25 the rectangle covers x
        // 950 to 1150.
        this.place(ConstRole.CAMP_ENEMY, rivals, new Rectangle(760 * Layers.scaleX, 244, 200, 220));
    }

    private place(camp: number, heroes: readonly HeroGameVO[], area: Rectangle): void {
        for (const hero of heroes)
            createFighter(camp, hero, MathUtils.randRectX(area), MathUtils.randRectY(area), 1).skill.setAuto(SkillManaType.SHARE);
    }

    destroy(): void {}
}
