/*
 * Aims a skill at a horizontal strip that follows the finger up and down. `initTip` sizes and
 * shows the strip, `onMove` centres it on the finger, and `isAimed` picks the units whose height
 * on the field falls within it. The height of the strip thus serves both as picture and as
 * measure.
 */
import type { PointData } from "pixi.js";
import { Layers } from "../../core/Layers";
import { Image } from "../../engine/Image";
import { ASkillDrag } from "../../skill/ASkillDrag";
import { BattleManager } from "../BattleManager";

/**
 * Caps the strip and with it the reach of `isAimed`: a range of 200 still gives 150, that is 75 to
 * either side of the centre.
 */
const HIGHEST = 150;

/** Aims a skill at a lane as long as the field. */
export class SkillRectDrag extends ASkillDrag {
    private readonly strip = new Image("IMG_BATTLE_SKILL_RECT_png");

    constructor(callback: (x: number, y: number) => void, owner: unknown) {
        super(callback, owner);
        this.strip.eventMode = "none";
        this.strip.visible = false;
    }

    protected override initTip({ y }: PointData): void {
        const { strip } = this;
        if (!strip.parent) Layers.topLayer.addChild(strip);
        strip.width = Layers.sw;
        strip.height = Math.min(HIGHEST, this._skill!.baseInfo.range);
        strip.visible = true;
        // Comes after the height is set, since `onMove` takes half of it to centre the strip.
        this.onMove(0, y);
    }

    protected override onMove(_x: number, y: number): void {
        this.strip.y = y - this.strip.height / 2;
    }

    protected override updateSelect(): void {
        this.select(this.isAimed);
    }

    private readonly isAimed = ({ y }: PointData): boolean => Math.abs(y - this._center.y) <= this.strip.height / 2;

    /** The lane reaches from one end of the field to the other, wherever along it the finger lifts. */
    protected override isOnField({ y }: PointData): boolean {
        // The top edge belongs to the field, the bottom edge does not.
        const { top, bottom } = BattleManager.instance.rect;
        return y >= top && y < bottom;
    }

    protected override confirmUp({ x, y }: PointData): void {
        // `isOnField` lets any x pass, so x is corrected here before the skill is released.
        super.confirmUp({ x: BattleManager.instance.keepRectX(x), y });
    }

    protected override setTipHide(): void {
        super.setTipHide();
        this.strip.visible = false;
    }

    override destroy(): void {
        super.destroy();
        // The strip hangs in the top layer and not under this object, so it has to be taken out
        // there.
        this.strip.removeFromParent();
    }
}
