/*
 * Turns the mission table into mission objects and finds them by id, by area or by state. Loading,
 * saving and the search for the next mission come from StageList, which works on the list set
 * here.
 */
import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import { must } from "../../config/row";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { MissionVO } from "./MissionVO";
import { StageList } from "./StageList";

/** The story missions. */
export class MissionProxy extends StageList<MissionVO> implements Holder {
    static get instance(): MissionProxy {
        return single(MissionProxy);
    }

    constructor() {
        super();
        once(MissionProxy, "instance!");
    }

    set configs(rows: MissionInforVO[]) {
        // Goes through setList, since assigning the list alone would leave the lookups by id and
        // area outdated.
        this.setList(rows.map(row => new MissionVO(row)));
    }

    /** The mission that must exist. */
    row(id: number): MissionVO {
        return must(this.getVO(id), "mission", id);
    }

    /** The mission whose defeated general can still be recruited. */
    get captive(): MissionVO | null {
        // The first in table order. A mission drops out once tryCaptive sets its status to 1, or
        // once the lord has the general.
        return this.list.find(mission => mission.hasCaptive) ?? null;
    }

    getAreaID(id: number): number | null {
        return this.getVO(id)?.baseInfo.areaID ?? null;
    }
}
