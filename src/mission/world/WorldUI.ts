/*
 * Fills in what the shared map class leaves open for an area of missions: the star bar, the list
 * of missions, the ground and the kind of town for each mission. It adds one tower, which is
 * created with the map, placed anew by each `showTown` and destroyed with the map. The overrides
 * of `refreshBox` and `showTown` let the base method work first and then adjust the result from
 * `areaVO`.
 */
import { Feature } from "../../config/ids/Feature";
import { Layers } from "../../core/Layers";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { showLock } from "../../ui/showLock";
import { AMapUI } from "./AMapUI";
import { AreaTowerItem } from "./AreaTowerItem";
import type { MissionTownItem } from "./MissionTownItem";
import { MissionTownItem0 } from "./MissionTownItem0";
import { MissionTownItem1 } from "./MissionTownItem1";
import { WorldStarItem } from "./WorldStarItem";

/** The map of an area of the land, with its signal tower. */
export class WorldUI extends AMapUI<AreaVO, MissionTownItem> {
    declare readonly groupWorld: Box;
    declare readonly imgStar: Image;
    declare readonly imgLockPack: Image;
    declare readonly imgLockPet: Image;

    private readonly _tower = new AreaTowerItem();

    constructor() {
        super("WORLD_UI", WorldStarItem);
        this._tower.label = "btnTower";
        this.addChild(this._tower);
        showLock(this.btnPack, this.imgLockPack, Feature.BATTLE_PACK);
        showLock(this.btnPet, this.imgLockPet, Feature.PETS);
        const { btnClose, btnCamp, btnDepot, btnPack, btnPet, btnWorld } = this;
        this.initDisplayTouch([btnClose, btnCamp, btnDepot, btnPack, btnPet, btnWorld, this._tower]);
    }

    protected get bar(): Image {
        return this.imgStar;
    }

    protected get stages(): readonly MissionVO[] {
        return MissionProxy.instance.collectList(this.areaVO.baseInfo.id);
    }

    groundOf(area: number): string {
        // Area 3 gives `MISSION_BG3_jpg`.
        return `MISSION_BG${area}_jpg`;
    }

    protected newTown(mission: MissionVO): MissionTownItem {
        return mission.isLarge ? new MissionTownItem1() : new MissionTownItem0();
    }

    /** Hides the star bar once all boxes are claimed. */
    override refreshBox(): void {
        super.refreshBox();
        this.groupStar.visible = !this.areaVO.isAllBoxGet;
    }

    override showTown(): void {
        super.showTown();
        const { baseInfo, isTowerFinish, isFinish } = this.areaVO;
        Layers.stand(this._tower, ...baseInfo.towerPos);
        this._tower.visible = !isTowerFinish;
        // A finished tower is only hidden, so that a later call can show it again for an area
        // whose tower is still open.
        if (isTowerFinish) return;
        this._tower.isActive = isFinish;
        // Adding a child again moves it to the end of the list, so the tower is drawn above the
        // towns.
        this.addChild(this._tower);
    }

    override destroy(): void {
        this._tower.destroy();
        super.destroy();
    }
}
