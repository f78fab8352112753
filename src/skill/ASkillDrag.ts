import { type FederatedPointerEvent, Point, type PointData } from "pixi.js";
import { BattleManager } from "../battle/BattleManager";
import { ConstRole } from "../battle/ConstRole";
import { SkillUtils } from "../battle/factory/SkillUtils";
import { CampManager } from "../battle/manager/CampManager";
import type { BaseRole } from "../battle/role/BaseRole";
import { Layers } from "../core/Layers";
import { ADrag } from "./ADrag";
import type { ASkill } from "./ASkill";

/** Aims a skill by dragging, and highlights the units it would affect. */
export abstract class ASkillDrag extends ADrag {
    protected _skill: ASkill | null = null;
    /** Where it is aimed, on the battlefield. */
    protected readonly _center = new Point();
    /** The camp whose units are highlighted: enemies for skills with damage, else friends. */
    protected _areaCamp = 0;
    private readonly marked = new Set<BaseRole>();

    constructor(
        private readonly callback: (x: number, y: number) => void,
        private readonly caller: unknown,
    ) {
        super();
    }

    start(point: PointData, skill: ASkill): void {
        this._skill = skill;
        this._areaCamp = skill.hurtData ? ConstRole.CAMP_ENEMY : ConstRole.CAMP_FRIEND;
        this.initTip(point);
        this.startDrag(point);
    }

    /** Shows the aiming area, at first over the button. */
    protected abstract initTip(point: PointData): void;

    protected override confirmUp({ x, y }: PointData): void {
        this.setTipHide();
        this.callback.call(this.caller, x, y);
    }

    protected override handleMove(event: FederatedPointerEvent): void {
        super.handleMove(event);
        BattleManager.instance.layer.obj.toLocal(event.global, undefined, this._center);
        if (this._skill?.baseInfo.units) this.updateSelect();
        const { x, y } = Layers.stage.toLocal(event.global, undefined, this._point);
        this.onMove(x, y);
    }

    /** Called with the finger's stage position. */
    protected abstract onMove(x: number, y: number): void;

    protected abstract updateSelect(): void;

    /** Highlights the units in the aimed area that the skill can affect. */
    protected select(isAimed: (place: PointData) => boolean): void {
        for (const unit of CampManager.instance.getList(this._areaCamp)) {
            if (!unit.searchable || !SkillUtils.isRightUnit(unit, this._skill!)) continue;
            const aimed = isAimed(unit.location);
            if (aimed === this.marked.has(unit)) continue;
            unit.view.selectTip.visible = aimed;
            if (aimed) this.marked.add(unit);
            else this.marked.delete(unit);
        }
    }

    protected setTipHide(): void {
        for (const unit of this.marked) unit.view.selectTip.visible = false;
        this.marked.clear();
    }

    override stop(): void {
        super.stop();
        this.setTipHide();
    }

    override destroy(): void {
        super.destroy();
        this._skill = null;
    }
}
