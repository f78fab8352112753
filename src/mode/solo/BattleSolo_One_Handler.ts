/*
 * Lines both teams up in waiting places and lets one hero of each side fight at a time. Placing
 * makes a hero idle and inactive and files it in its side's checker. The checkers start only when
 * both sides stand, and then activate the first pair.
 */
import { ConstRole } from "../../battle/ConstRole";
import { SkillManaType } from "../../battle/role/SkillManaType";
import { Layers } from "../../core/Layers";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { createFighter } from "./createFighter";
import type { ISoloHandler } from "./ISoloHandler";
import { Solo_Role_Checker } from "./Solo_Role_Checker";

/** Where the heroes wait, the first nearest to the middle. */
const PLACES = [
    [309, 241, 174, 106, 39],
    [629, 696, 764, 831, 899],
] as const;
const Y = 330;
const HEALTH = 0.5;

/** One against one; whoever falls is followed by the next. */
export class BattleSolo_One_Handler implements ISoloHandler {
    readonly seconds = 60;
    private readonly checkers = [new Solo_Role_Checker(), new Solo_Role_Checker()] as const;

    start(own: readonly HeroGameVO[], rivals: readonly HeroGameVO[]): void {
        this.place(ConstRole.CAMP_FRIEND, own, 1);
        this.place(ConstRole.CAMP_ENEMY, rivals, Layers.scaleX);
        for (const checker of this.checkers) checker.start();
    }

    private place(camp: number, heroes: readonly HeroGameVO[], stretch: number): void {
        for (const [i, hero] of heroes.entries()) {
            // The camp number is the index into PLACES and the checkers, so it must be 0 or 1; a
            // sixth hero would get NaN as x. With a stretch of 1.25 the first rival stands at
            // 786.25.
            const role = createFighter(camp, hero, PLACES[camp][i] * stretch, Y, HEALTH);
            role.changeStatus(ConstRole.AI_IDLE);
            role.skill.setAuto(SkillManaType.SELF);
            role.bool.isActive = false;
            this.checkers[camp].list.push(role);
        }
    }

    destroy(): void {
        for (const checker of this.checkers) checker.destroy();
    }
}
