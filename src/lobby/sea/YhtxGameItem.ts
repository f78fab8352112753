/*
 * Draws one cell of a square sea grid and shows what lies on it. Its place is fixed at
 * construction from the index, while refresh() asks the VO again for that index and rebuilds icon
 * and tip from the answer.
 */
import { Rectangle } from "pixi.js";
import { BaseSprite } from "../../core/panel/BaseSprite";
import { MathUtils } from "../../core/utils/MathUtils";
import type { MovieClip } from "../../engine/MovieClip";
import type { YHTX_FubenVO } from "../../model/fuben/YHTX_FubenVO";
import type { YhtxEventData } from "../../model/fuben/YhtxEventData";
import { StringTip } from "../../ui/tips/StringTip";
import { SIZE, seaClip } from "./seaClip";

/** A cell of the sea, with what waits there. */
export class YhtxGameItem extends BaseSprite {
    readonly tx: number;
    readonly ty: number;
    data: YhtxEventData | null = null;
    private readonly tip = new StringTip(this);
    private icon: MovieClip | null = null;

    constructor(
        readonly index: number,
        private readonly vo: YHTX_FubenVO,
    ) {
        super();
        // Cells count row by row: with SIZE 7, index 16 gives tx 2 and ty 2, so the item sits at
        // 276, 193. The hit area reaches half a step to each side of that point, so neighbouring
        // cells touch without overlapping.
        this.tx = index % SIZE;
        this.ty = Math.floor(index / SIZE);
        this.position.set(72 + 102 * this.tx, 57 + 68 * this.ty);
        this.interactiveChildren = false;
        this.hitArea = new Rectangle(-51, -34, 102, 68);
        this.addChild(seaClip("tile"));
        // above the fingertip; beside it in the upper row, which has no room above
        this.tip.offset.set(this.ty > 0 ? 0 : this.tx < SIZE / 2 ? 220 : -220, -50);
    }

    refresh(): void {
        // The old icon goes first, since refresh() runs repeatedly and icons would otherwise pile
        // up; an empty cell ends up with neither icon nor data.
        this.icon?.removeFromParent();
        this.icon = null;
        this.data = this.vo.getData(this.index);
        this.tip.setData(this.data && this.vo.getLandTip(this.data.type));
        if (!this.data) return;
        this.icon = this.addChild(seaClip(`icon${this.data.type}`));
        // A random start frame keeps cells with the same icon from moving in step.
        this.icon.showFrame(MathUtils.randomIntWithMax(1, this.icon.totalFrames));
    }
}
