import type { AreaRealmInforVO } from "../../config/campaign/AreaRealmInforVO";
import { once, single } from "../../engine/single";
import { StarAreaList } from "../campaign/StarAreaList";
import type { Holder } from "../Holder";
import { AreaRealmVO } from "./AreaRealmVO";
import { RealmProxy } from "./RealmProxy";

/** How far the lord has come in each area of the realms. */
export class AreaRealmProxy extends StarAreaList<AreaRealmVO> implements Holder {
    static get instance(): AreaRealmProxy {
        return single(AreaRealmProxy);
    }

    constructor() {
        super();
        once(AreaRealmProxy, "instance!");
    }

    set configs(rows: AreaRealmInforVO[]) {
        this.list = rows.map(row => new AreaRealmVO(row));
    }

    /** Selects the area of the next battle; unchanged when all are won. */
    handleEnter(): void {
        const { next } = RealmProxy.instance;
        this.curWorld = (next && this.getVO(next.baseInfo.areaID)) ?? this.curWorld ?? this.list[this.list.length - 1];
    }
}
