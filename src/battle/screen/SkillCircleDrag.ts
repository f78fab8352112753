import type { PointData } from "pixi.js";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { MathUtils } from "../../core/utils/MathUtils";
import { ASkillDrag } from "../../skill/ASkillDrag";
import { BattleManager } from "../BattleManager";
import { ScrollManager } from "../manager/ScrollManager";
import { SkillAreaSprite } from "./SkillAreaSprite";

/** Width of the area's texture. */
const DRAWN = 300;
/** The field scrolls when the finger is this near to an edge, as a share of the stage's width; at most this many pixels a frame. */
const EDGE = 0.1;
const FASTEST = 15;
/** Opacity while the finger is where the skill cannot be released. */
const FAINT = 0.4;

/** Aims a skill at an area. */
export class SkillCircleDrag extends ASkillDrag implements IRender {
    private readonly sprite = new SkillAreaSprite();

    constructor(callback: (x: number, y: number) => void, owner: unknown) {
        super(callback, owner);
        this.sprite.visible = false;
        GameCore.render.add(this, false);
    }

    protected override initTip({ x, y }: PointData): void {
        const size = this._skill!.baseInfo.range / DRAWN;
        const { sprite } = this;
        if (!sprite.parent) Layers.topLayer.addChild(sprite);
        sprite.scale.set(size, size / 2);
        sprite.position.set(x, y);
        sprite.visible = true;
    }

    protected override onMove(x: number, y: number): void {
        this.sprite.position.set(x, y);
    }

    /** Units walk and the field scrolls under a resting finger, so the units in the area are found anew every frame. */
    update(): void {
        const { sprite } = this;
        if (!sprite.visible) return;
        sprite.update();
        const { layer, rect } = BattleManager.instance;
        // Aiming starts on the skill buttons, some of them near the edge: no scrolling there.
        if (ScrollManager.instance.isOpen && sprite.y <= rect.bottom) this.scroll(sprite.x / Layers.sw);
        layer.obj.toLocal(sprite.position, Layers.topLayer, this._center);
        sprite.alpha = rect.contains(this._center.x, this._center.y) ? 1 : FAINT;
        if (this._skill?.baseInfo.units) this.updateSelect();
    }

    private scroll(at: number): void {
        const camera = ScrollManager.instance;
        if (at <= EDGE) camera.position += FASTEST * (1 - at / EDGE);
        else if (at >= 1 - EDGE) camera.position -= FASTEST * (1 - (1 - at) / EDGE);
    }

    protected override updateSelect(): void {
        this.select(this.isAimed);
    }

    private readonly isAimed = (place: PointData): boolean => MathUtils.inEllipse(place, this._center, this._skill!.baseInfo.range);

    protected override setTipHide(): void {
        super.setTipHide();
        this.sprite.visible = false;
    }

    override destroy(): void {
        super.destroy();
        GameCore.render.remove(this);
        this.sprite.destroy();
    }
}
