/*
 * Turns the strike upright, towards smaller y: y 400 and a range of 150 cover 250 to 400.
 */
import { type PointData, Rectangle } from "pixi.js";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Skill602_Heng_Ji_Left } from "./Skill602_Heng_Ji_Left";

export class Skill604_Zong_Ji_Up extends Skill602_Heng_Ji_Left {
    /**
     * The upright strikes look for a different slowing skill than the sideways ones.
     */
    protected override readonly coldID = 609;

    protected override newArea({ x, y }: PointData, range: number, reach: number): Rectangle {
        return new Rectangle(x - reach, y - range, 2 * reach, range);
    }

    protected override showStrike({ x, y }: BaseRole): void {
        this.play("col", x, y, 1, -1);
    }
}
