/*
 * Supplies the shared map UI with what is particular to realms: the stages of the current area,
 * the background and the kind of item for each stage.
 */
import type { Image } from "../../engine/Image";
import { AMapUI } from "../../mission/world/AMapUI";
import type { AreaRealmVO } from "../../model/realm/AreaRealmVO";
import { RealmProxy } from "../../model/realm/RealmProxy";
import type { RealmVO } from "../../model/realm/RealmVO";
import { RealmStarItem } from "./RealmStarItem";
import type { RealmTownItem } from "./RealmTownItem";
import { RealmTownItem0 } from "./RealmTownItem0";
import { RealmTownItem1 } from "./RealmTownItem1";

/** The map of a realm. */
export class RealmWorldUI extends AMapUI<AreaRealmVO, RealmTownItem> {
    declare readonly imgBar: Image;

    constructor() {
        super("REALM_WORLD_UI", RealmStarItem);
        const { btnClose, btnCamp, btnDepot, btnPack, btnPet, btnWorld } = this;
        // Touch is set up after the super constructor, when the buttons of the layout can be read.
        this.initDisplayTouch([btnClose, btnCamp, btnDepot, btnPack, btnPet, btnWorld]);
    }

    protected get bar(): Image {
        return this.imgBar;
    }

    protected get stages(): readonly RealmVO[] {
        return RealmProxy.instance.collectList(this.areaVO.baseInfo.id);
    }

    groundOf(area: number): string {
        // Area 2 gives REALM_BG2_jpg. SceneRealm builds the same name to load the picture
        // beforehand, so both must change together.
        return `REALM_BG${area}_jpg`;
    }

    protected newTown(stage: RealmVO): RealmTownItem {
        return stage.isLarge ? new RealmTownItem1() : new RealmTownItem0();
    }
}
