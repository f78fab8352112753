/*
 * Draws one cell of the maze and reports taps on it. Ground and frame lie on the board, the
 * animated figure on a separate layer. initData binds the cell to an element and builds its
 * figure; refresh then only brings tip and animation in line with the element's present state, so
 * it can follow any change. A tap is passed on if the cell is empty or finished, and otherwise
 * answered with a message.
 */
import type { Container } from "pixi.js";
import { AssetDict } from "../../core/load/AssetDict";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { Image } from "../../engine/Image";
import { MovieClip } from "../../engine/MovieClip";
import type { DxcElementVO } from "../../model/fuben/DxcElementVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { StringTip } from "../../ui/tips/StringTip";
import { CELL, COLUMNS, cellMiddle } from "./board";
import { MazeText } from "./MazeText";

const GLOW = 0xffffff;

/** A cell of the maze: empty, or with an enemy or a treasure, which must be done before anybody can stand there. */
export class DxcEnterItem {
    readonly col: number;
    readonly row: number;
    data: DxcElementVO | null = null;
    private readonly ground = new Image("DXC_ELEMENT_BG_png");
    private readonly frame = new Image("DXC_ELEMENT_SELECT_BG_png");
    private readonly tip = new StringTip(this.ground);
    private clip: MovieClip | null = null;

    /** Figures stand on a layer of their own, as they are taller than their cells. */
    constructor(
        readonly index: number,
        board: Container,
        private readonly figures: Container,
        onTap: (item: DxcEnterItem) => void,
    ) {
        // The index counts along the rows: with 16 columns, index 35 is column 3 in row 2, drawn
        // at 180, 120.
        this.col = index % COLUMNS;
        this.row = Math.floor(index / COLUMNS);
        for (const picture of [this.ground, this.frame]) picture.position.set(CELL * this.col, CELL * this.row);
        // Lets taps through to the ground below, which is the one that listens.
        this.frame.eventMode = "none";
        this.isChoose = false;
        this.ground.on("pointertap", () => {
            if (!this.data || this.data.isFinish) onTap(this);
            else EffectManager.addPopLang(MazeText.CHOOSE_CELL, null);
        });
        board.addChild(this.ground, this.frame);
    }

    /**
     * Also serves to reuse the cell for another layer: the old figure is taken off first, and null
     * leaves the cell empty.
     */
    initData(element: DxcElementVO | null): void {
        this.data = element;
        this.isChoose = false;
        this.ground.alpha = element ? 0.5 : 1;
        this.clip?.removeFromParent();
        this.clip = null;
        if (element) {
            this.clip = new MovieClip();
            this.clip.position.copyFrom(cellMiddle(this.col, this.row));
            this.clip.eventMode = "none";
            this.figures.addChild(this.clip);
        }
        this.refresh();
    }

    refresh(): void {
        const { data, clip } = this;
        this.tip.setData(data && !data.isFinish ? data.tipStr : null);
        if (!data || !clip) return;
        const { atlas, clip: name } = data.movieclipdata;
        const wanted = AssetDict.getFac(atlas)?.clip(name) ?? null;
        // An animation that is already right runs on. The view refreshes all cells at each new
        // destination, and without this test the figures would be set and played anew every time.
        if (wanted === clip.clip) return;
        clip.clip = wanted;
        clip.play();
    }

    setLightVisible(on: boolean): void {
        // A clip exists only while initData has set an element, so data cannot be null here. An
        // empty cell has nothing to light, and a finished one loses its glow.
        if (this.clip) this.clip.filters = on && !this.data!.isFinish ? [FilterUtils.newGlowFilter(GLOW)] : [];
    }

    get isChoose(): boolean {
        return this.frame.visible;
    }
    set isChoose(chosen: boolean) {
        this.frame.visible = chosen;
    }
}
