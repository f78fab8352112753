/*
 * Points the upright strike towards larger y, so y 400 and a range of 150 cover 400 to 550; the
 * slowing skill is inherited.
 */
import { type PointData, Rectangle } from "pixi.js";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Skill604_Zong_Ji_Up } from "./Skill604_Zong_Ji_Up";

export class Skill605_Zong_Ji_Down extends Skill604_Zong_Ji_Up {
    protected override newArea({ x, y }: PointData, range: number, reach: number): Rectangle {
        return new Rectangle(x - reach, y, 2 * reach, range);
    }

    protected override showStrike({ x, y }: BaseRole): void {
        this.play("col", x, y);
    }
}
