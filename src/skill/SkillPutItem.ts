import { type FederatedPointerEvent, Point, type PointData } from "pixi.js";
import { SkillPutManager } from "../battle/manager/SkillPutManager";
import { SkillRange, SkillRelease } from "../config/hero/SkillRange";
import { Layers } from "../core/Layers";
import { LayoutEUI } from "../core/panel/LayoutEUI";
import { SoundManager } from "../core/sound/SoundManager";
import { FixTimer } from "../core/timer/FixTimer";
import { Ease } from "../engine/Ease";
import type { Image } from "../engine/Image";
import { Ink } from "../engine/inks";
import { setTouch, TREMBLE } from "../engine/Touch";
import { Tween } from "../engine/Tween";
import { EffectManager } from "../ui/effects/EffectManager";
import { TipID } from "../ui/tips/TipID";
import { TipManager } from "../ui/tips/TipManager";
import type { ASkill } from "./ASkill";
import { SkillText } from "./SkillText";

/** Pixels that a finger may move while the tooltip is shown. */
const WANDER = 2 * TREMBLE;
const PRESSED = 0.93;

/** A button of the battle screen that releases a skill: by a tap, or by dragging out of it to aim. */
export abstract class SkillPutItem extends LayoutEUI {
    /** Icon for skills that are aimed. */
    declare readonly imgDrag: Image;
    protected _skill: ASkill | null = null;
    private readonly holdTimer = new FixTimer();
    private readonly pressed = new Point();
    /** This touch shows the tooltip, and releases the skill only if it continues as a drag. */
    private show_tip = false;

    initSkill(skill: ASkill): void {
        this.stopTouch();
        this._skill = skill;
        this.imgDrag.visible = skill.baseInfo.rangeType === SkillRange.AIMED;
        setTouch(this, "self");
        this.on("pointerdown", this.onBegin, this);
        this.on("pointerup", this.onEnd, this);
        this.on("pointerupoutside", this.onOutside, this);
    }

    protected stopTouch(): void {
        this.removeTip();
        setTouch(this, "none");
        this.off("pointerdown", this.onBegin, this);
        this.off("pointerup", this.onEnd, this);
        this.off("pointerupoutside", this.onOutside, this);
        this.off("globalpointermove", this.onMove, this);
    }

    update(): void {
        this.holdTimer.update();
        this.overUpdate();
    }

    protected overUpdate(): void {}

    private onBegin(event: FederatedPointerEvent): void {
        this.show_tip = false;
        this.scale.set(PRESSED);
        SoundManager.audio.play("AUDIO_CLICK");
        this.pressed.copyFrom(event.global);
        this.holdTimer.start(0.3, this.showTip, this);
        if (this.imgDrag.visible) this.on("globalpointermove", this.onMove, this);
    }

    private onMove({ global }: FederatedPointerEvent): void {
        if (Math.hypot(global.x - this.pressed.x, global.y - this.pressed.y) < (this.show_tip ? WANDER : TREMBLE)) return;
        this.removeTip();
        if (this._skill?.baseInfo.release !== SkillRelease.TAP) this.execute();
    }

    private onEnd(): void {
        this.removeTip();
        if (this.show_tip || !this._skill) return;
        if (this._skill.baseInfo.release === SkillRelease.TAP || this._skill.isUsedUp) this.execute();
        else this.showDrag(this._skill);
    }

    /** Explains how to release the skill when the player drags one that is released by a tap. */
    private onOutside(): void {
        this.removeTip();
        if (!this.show_tip && this._skill?.baseInfo.release === SkillRelease.TAP) EffectManager.addPopLang(SkillText.TAP_ONLY);
    }

    /** Explains that this skill has to be dragged. */
    private showDrag(skill: ASkill): void {
        Tween.removeTweens(this.imgDrag);
        Tween.get(this.imgDrag).to({ scale: 1.7 }, 120, Ease.quadOut).to({ scale: 1 }, 220);
        if (this.imgDrag.visible && !skill.isCooldown && !skill.isLackMana) EffectManager.addPopLang(SkillText.DRAG_ONLY);
    }

    private removeTip(): void {
        this.scale.set(1);
        this.off("globalpointermove", this.onMove, this);
        this.holdTimer.stop();
        if (this.show_tip) TipManager.instance.clean();
    }

    private showTip(): void {
        this.show_tip = true;
        TipManager.instance.show(TipID.STR, { str: this.tip, pos: this.onStage(0) });
    }

    protected execute(): void {
        this.holdTimer.stop();
        this.confirmExe();
    }

    protected confirmExe(): void {
        if (this._skill) SkillPutManager.instance.start(this.globalP, this._skill);
    }

    /** Its centre in stage coordinates. */
    get globalP(): PointData {
        return this.onStage(this.height / 2);
    }

    /** Stage position of the point in the middle, `y` pixels below its upper edge. */
    private onStage(y: number): PointData {
        return Layers.topLayer.toLocal({ x: this.width / 2, y }, this);
    }

    protected get tip(): string {
        const { baseInfo, level } = this._skill!;
        return `${baseInfo.name}\n${baseInfo.replaceDes(level, Ink.good)}`;
    }

    get isActive(): boolean {
        return this._skill !== null && !this._skill.kill;
    }

    override destroy(): void {
        super.destroy();
        this.stopTouch();
        this._skill = null;
    }
}
