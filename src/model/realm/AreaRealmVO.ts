/*
 * Ties the shared star area logic to the realms: other areas come from AreaRealmProxy, and the
 * stages are the realm battles that RealmProxy collects under this area's id.
 */
import type { AreaRealmInforVO } from "../../config/campaign/AreaRealmInforVO";
import { StarAreaVO } from "../campaign/StarAreaVO";
import { AreaRealmProxy } from "./AreaRealmProxy";
import { RealmProxy } from "./RealmProxy";
import type { RealmVO } from "./RealmVO";

/** The lord's success in an area of the realms. */
export class AreaRealmVO extends StarAreaVO<AreaRealmInforVO> {
    protected override getOther(id: number): AreaRealmVO | null {
        return AreaRealmProxy.instance.getVO(id);
    }

    protected override get stages(): readonly RealmVO[] {
        return RealmProxy.instance.collectList(this.baseInfo.id);
    }
}
