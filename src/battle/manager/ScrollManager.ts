import { type PointData, Rectangle } from "pixi.js";
import { Unit } from "../../config/ids/Role";
import { DragCompt } from "../../core/comp/DragCompt";
import { Layers } from "../../core/Layers";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { Ease } from "../../engine/Ease";
import { Stage } from "../../engine/Stage";
import { single } from "../../engine/single";
import { Tween } from "../../engine/Tween";
import { BattleManager } from "../BattleManager";
import { ConstRole } from "../ConstRole";
import { AwayMark } from "../screen/AwayMark";
import { CampManager } from "./CampManager";

/** The share of the distance to its target that the camera covers in a frame. */
const GLIDE = 0.02;

/** The battle's camera. */
export class ScrollManager {
    static get instance(): ScrollManager {
        return single(ScrollManager);
    }

    /** The running battle's field is wider than the stage. */
    isOpen = false;
    drag: DragCompt | null = null;
    private mark: AwayMark | null = null;
    /** The range of the field's scroll position. */
    private readonly area = new Rectangle();
    /** The width of the field itself. */
    private width = 0;
    private target: PointData | null = null;

    /** `size`: how many pixels wider than the stage the field is. */
    initilize(size: number): void {
        const { layer } = BattleManager.instance;
        Object.assign(this.area, { x: -size, width: size });
        this.width = size + Layers.sw;
        this.isOpen = true;
        Stage.on("resize", this.resized, this);
        this.drag = new DragCompt(layer.obj, layer, this.area);
        this.drag.open_lock_posy = true;
        this.drag.open_off = false;
        this.drag.addMoveFunc(this.takeOver, this);
        this.mark = Layers.frameLayer.addChild(new AwayMark(hero => this.lead(hero)));
    }

    /** On a wider stage the field can move less. */
    private resized(): void {
        const size = this.width - Layers.sw;
        Object.assign(this.area, { x: -size, width: size });
        this.clamp();
    }

    /** The player drags: the camera stops following. */
    private takeOver(): void {
        Tween.removeTweens(this);
        this.target = null;
        this.clamp();
    }

    private clamp(): void {
        this.position = BattleManager.instance.layer.obj.x;
    }

    get position(): number {
        return BattleManager.instance.layer.obj.x;
    }
    set position(x: number) {
        BattleManager.instance.layer.setPos(Math.min(Math.max(x, this.area.x), 0));
    }

    update(): void {
        if (this.target) this.position += GLIDE * (Layers.hw - this.target.x - this.position);
        this.mark?.update(this.drag?.enabled ? this.position : null);
    }

    /** Scrolls to the place once, without following. */
    private lead({ x }: PointData): void {
        Tween.removeTweens(this);
        Tween.get<ScrollManager>(this).to({ position: Layers.hw - x }, 600, Ease.quadInOut);
    }

    /** Keeps somebody in sight until the player drags the field. */
    follow(target: PointData): void {
        this.target = target;
    }

    setTarget(target: PointData | null): void {
        this.target = target;
        if (target) this.stop();
    }

    /** Shows the middle of the field, or one of the heroes. */
    handleWin(toCentre: boolean): void {
        if (!this.drag) return;
        const { rect } = BattleManager.instance;
        if (toCentre) {
            this.setTarget({ x: rect.x + rect.width / 2, y: rect.y });
            return;
        }
        const heroes = CampManager.instance.getList(ConstRole.CAMP_FRIEND).filter(role => role.vo.unitType === Unit.HERO);
        this.setTarget(heroes.length ? ArrayUtils.randomOne(heroes) : null);
    }

    /** Disables dragging and ends a scroll tween. */
    stop(): void {
        Tween.removeTweens(this);
        this.drag?.setEnabled(false);
        this.mark?.update(null);
    }

    clean(): void {
        this.stop();
        this.isOpen = false;
        Stage.off("resize", this.resized, this);
        this.drag?.destroy();
        this.mark?.removeFromParent();
        this.drag = this.mark = null;
        this.target = null;
    }
}
