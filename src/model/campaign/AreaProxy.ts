import type { AreaInforVO } from "../../config/campaign/AreaInforVO";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { AreaVO } from "./AreaVO";
import { MissionProxy } from "./MissionProxy";
import { StarAreaList } from "./StarAreaList";

/** How far the lord has come in each area of the campaign. */
export class AreaProxy extends StarAreaList<AreaVO> implements Holder {
    static get instance(): AreaProxy {
        return single(AreaProxy);
    }

    constructor() {
        super();
        once(AreaProxy, "instance!");
    }

    set configs(rows: AreaInforVO[]) {
        this.list = rows.map(row => new AreaVO(row));
    }

    handleEnter(): void {
        this.curWorld = this.getBattleArea();
    }

    /** The area of the next mission; the last one when all are won. */
    getBattleArea(): AreaVO {
        const { next } = MissionProxy.instance;
        return (next && this.getVO(next.baseInfo.areaID)) ?? this.list[this.list.length - 1];
    }

    get curAllStarNum(): number {
        return MissionProxy.instance.list.reduce((sum, mission) => sum + mission.starNum.v, 0);
    }
}
