/*
 * Adds the tower to an area of the campaign and supplies the two lookups, other areas and own
 * missions, from which the base class works out stars, completion and unlocking.
 */
import type { AreaInforVO } from "../../config/campaign/AreaInforVO";
import { snum } from "../../core/snum";
import { AreaProxy } from "./AreaProxy";
import { MissionProxy } from "./MissionProxy";
import type { MissionVO } from "./MissionVO";
import { StarAreaVO } from "./StarAreaVO";

/** The lord's success in an area of the campaign. */
export class AreaVO extends StarAreaVO<AreaInforVO> {
    /** 1 once the area's tower has fallen. */
    readonly statusTower = new snum();

    /**
     * The tower comes after the boxes because saved flags are matched by position.
     */
    override get cells(): readonly snum[] {
        return [...this.boxes, this.statusTower];
    }

    get isTowerFinish(): boolean {
        return this.statusTower.v >= 1;
    }

    protected override getOther(id: number): AreaVO | null {
        return AreaProxy.instance.getVO(id);
    }

    protected override get stages(): readonly MissionVO[] {
        return MissionProxy.instance.collectList(this.baseInfo.id);
    }
}
