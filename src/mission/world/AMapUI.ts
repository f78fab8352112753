/*
 * Draws an area as a background with battle markers, roads between them and a bar of star boxes.
 * `initilize` stores the area and rebuilds everything from it; the markers are created anew each
 * time, while the boxes are made once and moved. Taps leave as panel events, so the view decides
 * nothing itself. Building the markers also writes the danger flag into the stages, where other
 * code can read it.
 */
import { Graphics } from "pixi.js";
import { EventManager } from "../../core/EventManager";
import { Layers } from "../../core/Layers";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { StarAreaVO } from "../../model/campaign/StarAreaVO";
import type { ATownItem } from "./ATownItem";
import { bend } from "./bend";
import type { WorldStarItem } from "./WorldStarItem";

/**
 * Left end and width of the star bar, in the coordinates of the boxes.
 */
const BAR = { x: 48, w: 416 };
const BOXES = 3;

/** The map of an area: its battles, the ways between them, and the boxes that their stars open. */
export abstract class AMapUI<Area extends StarAreaVO, Town extends ATownItem> extends LayoutEUI {
    declare readonly imgBG: Image;
    declare readonly groupTown: Box;
    declare readonly groupStar: Box;
    declare readonly txtName: Label;
    declare readonly txtStar: Label;
    declare readonly imgDotPack: Image;
    declare readonly imgDotDepot: Image;
    declare readonly btnClose: Image;
    declare readonly btnCamp: Image;
    declare readonly btnDepot: Image;
    declare readonly btnPack: Image;
    declare readonly btnPet: Image;
    declare readonly btnWorld: Image;

    areaVO!: Area;
    townList: Town[] = [];
    private readonly _lines = new Graphics();
    protected readonly _boxes: readonly WorldStarItem[];

    constructor(skin: string, box: new (index: number) => WorldStarItem) {
        super(skin, true);
        // Added before the markers, which are therefore drawn on top of the roads.
        this.groupTown.addChild(this._lines);
        this._boxes = Array.from({ length: BOXES }, (_, index) => {
            const item = this.groupStar.addChild(new box(index));
            item.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectBox", index));
            return item;
        });
    }

    /** The fill of the star bar. */
    protected abstract get bar(): Image;
    /** The battles of the area. */
    protected abstract get stages(): readonly Town["vo"][];
    abstract groundOf(area: number): string;
    protected abstract newTown(stage: Town["vo"]): Town;

    initilize(area: Area): void {
        this.areaVO = area;
        this.txtName.text = area.baseInfo.name;
        this.imgBG.source = this.groundOf(area.baseInfo.id);
        this.showTown();
        this.showBoxes();
    }

    protected showBoxes(): void {
        const { areaVO } = this;
        // Once the last box is claimed, the whole bar disappears and the rest of the work is
        // skipped.
        this.groupStar.visible = !areaVO.isAllBoxGet;
        if (!this.groupStar.visible) return;
        const { curStarNum, maxStarNum, baseInfo } = areaVO;
        this.txtStar.text = `${curStarNum}/${maxStarNum}`;
        this.bar.scale.x = curStarNum / maxStarNum;
        this._boxes.forEach((box, index) => {
            // Each box stands where the bar's fill will reach it: a need of 12 out of 36 stars
            // gives 48 + 416 * 12 / 36, about 187.
            box.x = BAR.x + (BAR.w * baseInfo.getNeed(index)) / maxStarNum;
        });
        this.refreshBox();
    }

    /** Refreshes the boxes after one was claimed. */
    refreshBox(): void {
        for (const box of this._boxes) box.refresh();
    }

    showTown(): void {
        this.destroyItem();
        const { stages } = this;
        // Judged over all the stages at once, because the danger of one depends on the others that
        // are open.
        const dangers = this.checkDanger(stages);
        // Stages that are not yet next in line get no marker at all.
        for (const stage of stages) if (stage.isNextOpen) this.addTown(stage, dangers?.includes(stage) ?? false);
        this.handleDraw();
    }

    private addTown(stage: Town["vo"], danger: boolean): void {
        const town = this.newTown(stage);
        const [x, y] = stage.baseInfo.posArr;
        Layers.stand(town, x, y);
        town.initData(stage);
        // Sets the flag on the stage as well as the mark on the map, and clears both when the
        // danger is over.
        town.imgDanger.visible = stage.isDanger = danger;
        town.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectTown", stage));
        this.groupTown.addChild(town);
        this.townList.push(town);
    }

    /** Open battles that are marked as dangerous, as an earlier one is not won yet; null when there are none. */
    checkDanger(stages: readonly Town["vo"][]): Town["vo"][] | null {
        // `filter` returns a new array, so sorting it leaves the order of the stages alone. The
        // lowest id counts as the battle to win first.
        const [first, ...others] = stages
            .filter(stage => stage.isOpen && !stage.isComplete)
            .sort((one, other) => one.baseInfo.id - other.baseInfo.id);
        // A single other battle at most two ids ahead is tolerated: 4 and 6 give null, 4 and 7
        // mark 7. With 4, 5 and 6 open, both 5 and 6 are marked. With nothing open, `others` is
        // empty and `first` is not read.
        const near = others.length === 1 && others[0].baseInfo.id - first.baseInfo.id <= 2;
        return !others.length || near ? null : others;
    }

    /** Darkens the roads to battles that are not won yet. Each leads from the battle before, whatever else opens it. */
    handleDraw(): void {
        this._lines.clear();
        for (const { vo } of this.townList) {
            const from = this.getTownItem(vo.baseInfo.id - 1);
            // There is no start for a road if the battle with the id before has no marker, as with
            // the first of an area.
            if (vo.isComplete || !from) continue;
            const [start, end] = [from.vo.baseInfo.posArr, vo.baseInfo.posArr];
            this._lines.moveTo(start[0], start[1]).quadraticCurveTo(...bend(start, end), end[0], end[1]);
        }
        // One stroke for the collected path, so crossing roads do not darken each other twice.
        this._lines.stroke({ width: 8, color: 0, alpha: 0.3, cap: "round" });
        // like the ground, on which the roads are painted
        this._lines.scale.x = Layers.scaleX;
    }

    protected override resized(): void {
        super.resized();
        // Field values are set after the base constructor returns, so `townList` would be
        // undefined if `resized` were called from there.
        if (this.townList?.length) this.handleDraw();
    }

    getTownItem(id: number): Town | null {
        return this.townList.find(town => town.vo.baseInfo.id === id) ?? null;
    }

    destroyItem(): void {
        // Runs before each rebuild too, or old markers would stay on the map beside the new ones.
        for (const town of this.townList) town.destroy();
        this.townList = [];
    }

    override destroy(): void {
        this.destroyItem();
        for (const box of this._boxes) box.destroy();
        super.destroy();
    }
}
