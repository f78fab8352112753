/*
 * Draws the maze with its 96 cells, the player's figure, the title and the steps held and needed.
 * Taps go out as panel events; the panel then sets the destination here and asks for a redraw.
 * initilize binds the cells to the elements of a layer, while refresh only redraws from the model
 * and the destination. As refresh also places the figure, it must not run during a walk.
 */
import { Container } from "pixi.js";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { COLUMNS, cellMiddle, ROWS } from "./board";
import { DxcEnterItem } from "./DxcEnterItem";
import { MazeText } from "./MazeText";

/**
 * Steps in columns and rows to the left, right, upper and lower neighbour; diagonal cells do not
 * count as beside.
 */
const SIDES = [
    [-1, 0],
    [1, 0],
    [0, -1],
    [0, 1],
];

export class DxcEnterUI extends LayoutEUI {
    declare readonly groupMain: Box;
    declare readonly groupPlayer: Box;
    declare readonly groupBtm: Box;
    declare readonly txtTitle: Label;
    declare readonly txtLeft: Label;
    declare readonly txtNeed: Label;
    declare readonly btnMove: Button;
    declare readonly btnAdd: Button;
    declare readonly btnClose: Image;
    /** The destination. */
    curItem: DxcEnterItem | null = null;
    readonly figure = new MovieClip();
    private readonly vo = FubenProxy.instance.getVO(Dungeon.DXC);
    private readonly items: DxcEnterItem[];

    constructor() {
        super("DXC_ENTER_UI", true);
        const ground = new Container();
        const figures = new Container();
        // The figures come second and so lie above all cells; a tall one is not cut off by the
        // ground of the row above.
        this.groupMain.addChild(ground, figures);
        const choose = (item: DxcEnterItem): void => EventManager.dispatchPanelEvent(this, "selectItem", item);
        // Made in the order of their index, row after row, on which getItem relies.
        this.items = Array.from({ length: COLUMNS * ROWS }, (_, i) => new DxcEnterItem(i, ground, figures, choose));
        // Keeps the player's figure from catching taps meant for the cell under it.
        this.groupPlayer.eventMode = "none";
        this.groupPlayer.addChild(this.figure);
        this.initDisplayTouch([this.btnMove, this.btnAdd, this.btnClose]);
    }

    initilize(): void {
        this.curItem = null;
        this.changePlayer("stand");
        const { isOpen } = this.vo.curInfo;
        // A closed layer leaves only the title, and the return below skips the cells, whose old
        // data stays as it was. The hidden bottom group also tells the panel not to refresh.
        for (const group of [this.groupMain, this.groupPlayer, this.groupBtm]) group.visible = isOpen;
        if (!isOpen) {
            this.txtTitle.text = Lang.load(MazeText.FLOOR_CLOSED);
            return;
        }
        for (const item of this.items) item.initData(this.vo.getElement(item.index));
        this.refresh();
        this.resetAroundLight();
    }

    refresh(): void {
        const { vo, curItem } = this;
        const held = vo.curNum.v;
        this.txtTitle.textFlow = Lang.load(MazeText.FLOOR, Ink.accent, vo.curInfo.id, `${vo.percent}%`);
        for (const item of this.items) item.refresh();
        this.figure.position.copyFrom(cellMiddle(vo.curCol, vo.curRow));
        this.txtLeft.text = Lang.load(MazeText.STEPS_LEFT, null, held);
        this.txtLeft.textColor = held <= 0 ? Ink.lack : Ink.plain;
        const need = curItem ? vo.countNeed(curItem.col, curItem.row) : 0;
        this.txtNeed.text = curItem ? Lang.load(MazeText.STEPS_NEEDED, null, need) : "---";
        // With 3 steps held and 5 needed the number takes the colour for a lack; with exactly 5
        // held it is good. Without a destination the dashes are in the accent colour.
        this.txtNeed.textColor = !curItem ? Ink.accent : held >= need ? Ink.good : Ink.lack;
        // Depends on the destination alone. Too few steps do not gray the button; the panel
        // reports them when it is pressed.
        FilterUtils.gray(this.btnMove, !curItem);
    }

    /** The player has arrived. */
    clearTarget(): void {
        if (this.curItem) this.curItem.isChoose = false;
        // Cleared before the refresh, which would otherwise still show the steps to the cell just
        // reached.
        this.curItem = null;
        this.refresh();
        this.resetAroundLight();
    }

    changePlayer(clip: "stand" | "move"): void {
        this.figure.clip = AssetDict.getFac("SEQ_PLAYER_ANIMATE")?.clip(clip) ?? null;
        this.figure.play();
    }

    /** The neighbouring cells of the destination. */
    get around(): DxcEnterItem[] {
        const { curItem } = this;
        if (!curItem) return [];
        // Places off the board come back as null and are dropped, so there are two to four
        // neighbours. The corner at column 0, row 0 has those with index 1 and 16.
        return SIDES.map(([x, y]) => this.getItem(curItem.col + x, curItem.row + y)).filter(item => item !== null);
    }

    setAroundLight(): void {
        // The neighbours of the previous destination would otherwise stay lit.
        this.resetAroundLight();
        for (const item of this.around) item.setLightVisible(true);
    }

    resetAroundLight(): void {
        for (const item of this.items) item.setLightVisible(false);
    }

    getItem(col: number, row: number): DxcEnterItem | null {
        // The column needs its own check: column 16 in row 0 would give index 16, which is the
        // first cell of row 1.
        return col >= 0 && col < COLUMNS && row >= 0 && row < ROWS ? this.items[row * COLUMNS + col] : null;
    }
}
