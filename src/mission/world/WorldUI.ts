import { Graphics } from "pixi.js";
import { EventManager } from "../../core/EventManager";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { AreaVO } from "../../model/campaign/AreaVO";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import type { MissionVO } from "../../model/campaign/MissionVO";
import { UnlockProxy } from "../../model/unlock/UnlockProxy";
import { AreaTowerItem } from "./AreaTowerItem";
import type { MissionTownItem } from "./MissionTownItem";
import { MissionTownItem0 } from "./MissionTownItem0";
import { MissionTownItem1 } from "./MissionTownItem1";
import { WorldStarItem } from "./WorldStarItem";

const BAR = { x: 48, w: 416 };
const BOXES = 3;

/** The map of an area. */
export class WorldUI extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly groupTown: Box;
    declare readonly groupWorld: Box;
    declare readonly groupStar: Box;
    declare readonly txtName: Label;
    declare readonly txtStar: Label;
    declare readonly imgStar: Image;
    declare readonly imgDotPack: Image;
    declare readonly imgLockPack: Image;
    declare readonly imgLockPet: Image;
    declare readonly btnClose: Image;
    declare readonly btnCamp: Image;
    declare readonly btnDepot: Image;
    declare readonly btnPack: Image;
    declare readonly btnPet: Image;
    declare readonly btnWorld: Image;

    areaVO!: AreaVO;
    townList: MissionTownItem[] = [];
    private readonly _lines = new Graphics();
    private readonly _tower = new AreaTowerItem();
    private readonly _boxes: WorldStarItem[];

    constructor() {
        super("WORLD_UI", true);
        this.groupTown.addChild(this._lines);
        this._tower.label = "btnTower";
        this.addChild(this._tower);
        this._boxes = Array.from({ length: BOXES }, (_, index) => {
            const box = this.groupStar.addChild(new WorldStarItem(index));
            box.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectBox", index));
            return box;
        });
        this.lock(this.btnPack, this.imgLockPack, 1);
        this.lock(this.btnPet, this.imgLockPet, 31);
        const { btnClose, btnCamp, btnDepot, btnPack, btnPet, btnWorld } = this;
        this.initDisplayTouch([btnClose, btnCamp, btnDepot, btnPack, btnPet, btnWorld, this._tower]);
    }

    private lock(button: Image, lock: Image, id: number): void {
        const open = UnlockProxy.instance.isOpen(id);
        lock.visible = !open;
        FilterUtils.gray(button, !open);
    }

    initilize(area: AreaVO): void {
        this.areaVO = area;
        this.txtName.text = area.baseInfo.name;
        this.imgBG.source = `MISSION_BG${area.baseInfo.id}_jpg`;
        this.showTown();
        this.refreshBox();
    }

    refreshBox(): void {
        const { areaVO } = this;
        this.groupStar.visible = !areaVO.isAllBoxGet;
        if (!this.groupStar.visible) return;
        const { curStarNum, maxStarNum, baseInfo } = areaVO;
        this.txtStar.text = `${curStarNum}/${maxStarNum}`;
        this.imgStar.scale.x = curStarNum / maxStarNum;
        this._boxes.forEach((box, index) => {
            box.x = BAR.x + (BAR.w * baseInfo.getNeed(index)) / maxStarNum;
            box.refresh();
        });
    }

    showTown(): void {
        this.destroyItem();
        const { baseInfo, isTowerFinish, isFinish } = this.areaVO;
        const missions = MissionProxy.instance.collectList(baseInfo.id);
        const dangers = this.checkDanger(missions);
        for (const mission of missions) if (mission.isNextOpen) this.addTown(mission, dangers?.includes(mission) ?? false);
        this.handleDraw();
        this._tower.position.set(baseInfo.getTowerParam(0) * Layers.scaleX, baseInfo.getTowerParam(1));
        this._tower.visible = !isTowerFinish;
        if (isTowerFinish) return;
        this._tower.isActive = isFinish;
        this.addChild(this._tower);
    }

    private addTown(mission: MissionVO, danger: boolean): void {
        const town = mission.isLarge ? new MissionTownItem1() : new MissionTownItem0();
        const [x, y] = mission.baseInfo.posArr;
        town.position.set(x * Layers.scaleX, y);
        town.initData(mission);
        town.imgDanger.visible = mission.isDanger = danger;
        town.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectTown", mission));
        this.groupTown.addChild(town);
        this.townList.push(town);
    }

    /** Who goes far ahead while something near is still to be won; null when nobody does. */
    checkDanger(missions: readonly MissionVO[]): MissionVO[] | null {
        const [first, ...others] = missions
            .filter(mission => mission.isOpen && !mission.isComplete)
            .sort((one, other) => one.baseInfo.id - other.baseInfo.id);
        const near = others.length === 1 && others[0].baseInfo.id - first.baseInfo.id <= 2;
        return !others.length || near ? null : others;
    }

    /** The ways that are still to be opened. */
    handleDraw(): void {
        this._lines.clear();
        for (const town of this.townList) {
            const { openArr } = town.vo.baseInfo;
            if (town.vo.isComplete || openArr[0].v <= 0) continue;
            for (const { v: id } of openArr) {
                const from = this.getTownItem(id);
                if (from) this._lines.moveTo(from.x, from.y).lineTo(town.x, town.y);
            }
        }
        this._lines.stroke({ width: 8, color: 0, alpha: 0.3, cap: "round" });
    }

    getTownItem(id: number): MissionTownItem | null {
        return this.townList.find(town => town.vo.baseInfo.id === id) ?? null;
    }

    destroyItem(): void {
        for (const town of this.townList) town.destroy();
        this.townList = [];
    }

    override destroy(): void {
        this.destroyItem();
        for (const box of this._boxes) box.destroy();
        this._tower.destroy();
        super.destroy();
    }
}
