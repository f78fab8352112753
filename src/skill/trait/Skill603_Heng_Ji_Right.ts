/*
 * Mirrors the strike to the other side: the lane begins at the start position, so x 300 and a
 * range of 150 reach to 450, and the clip plays unflipped.
 */
import { type PointData, Rectangle } from "pixi.js";
import type { BaseRole } from "../../battle/role/BaseRole";
import { Skill602_Heng_Ji_Left } from "./Skill602_Heng_Ji_Left";

export class Skill603_Heng_Ji_Right extends Skill602_Heng_Ji_Left {
    protected override newArea({ x, y }: PointData, range: number, reach: number): Rectangle {
        return new Rectangle(x, y - reach, range, 2 * reach);
    }

    protected override showStrike({ x, centerY }: BaseRole): void {
        this.play("row", x, centerY);
    }
}
