import { WorldStarItem } from "../../mission/world/WorldStarItem";
import { AreaRealmProxy } from "../../model/realm/AreaRealmProxy";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";

/** A box that the stars of a realm open. */
export class RealmStarItem extends WorldStarItem {
    protected override get area(): AreaRealmVO {
        return AreaRealmProxy.instance.curWorld;
    }
}
