/*
 * Waits for CREATE_BOSS, slides a health bar in from above and keeps it in step with that boss
 * until he dies. The boss's own events drive the bar: UPDATE_HP redraws it, while DEAD slides it
 * out, closes the panel and starts the death effects. One boss is held at a time, and his two
 * listeners come and go with the field. Apart from these events, update() compares his position
 * with the bar and fades the bar when he is behind it.
 */
import type { Container } from "pixi.js";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { BasePanel } from "../../core/panel/BasePanel";
import { Ink } from "../../engine/inks";
import { place } from "../../engine/Place";
import { type Sequence, Tween } from "../../engine/Tween";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import type { BaseRole } from "../role/BaseRole";
import { RoleEvent } from "../role/RoleEvent";
import { BattleBossUI } from "./BattleBossUI";

const SHOWN = 20;
const HIDDEN = -50;
/** Opacity while the boss stands behind it. */
const FAINT = 0.35;

/** The health of the battle's boss. */
export class BattleBossPanel extends BasePanel<BattleBossUI> implements IRender {
    protected override readonly view = BattleBossUI;
    private boss: BaseRole | null = null;

    constructor() {
        super(false);
        EventManager.addListener(EventName.CREATE_BOSS, this.onBoss, this);
    }

    initilize(boss: BaseRole): void {
        this.show();
        // Also stops the slide-out for a boss who died just before, whose final call would close
        // the panel over the new one.
        Tween.removeTweens(this._ui);
        // Has to be checked before removeRole() clears the field: with a boss already held the bar
        // goes straight to 20, otherwise it starts at -50 and slides down.
        if (this.boss) this._ui.y = SHOWN;
        else {
            this._ui.y = HIDDEN;
            this.moveTo(SHOWN);
        }
        this.removeRole();
        this.boss = boss;
        boss.on(RoleEvent.UPDATE_HP, this.listenHP, this);
        boss.on(RoleEvent.DEAD, this.listenDead, this);
        this._ui.initilize(boss.vo.baseInfo);
        // Comes after the view's initilize(), which sets the bars to full; a wounded boss would
        // otherwise look unhurt until his next UPDATE_HP.
        this.listenHP();
    }

    private onBoss({ data }: GameEvent<BaseRole>): void {
        this.initilize(data);
    }

    protected override place(): void {
        this.add(this._ui, Layers.frameLayer, 0, HIDDEN, false);
    }

    override layout(): void {
        super.layout();
        place(this._ui, { centerX: 0 });
        this.animate("unpaused");
    }

    /** A boss who was pushed to the upper edge shows through. */
    update(): void {
        if (!this.boss || !this.isOpen) return;
        const { main, width, height } = this.boss.view;
        const head = this._ui.toLocal({ x: 0, y: -height }, main);
        // Half the boss's width may stick out on either side: with a boss 100 wide and a bar 400
        // wide, x between -50 and 450 counts as covered.
        const isCovered = head.y < this._ui.height && head.x > -width / 2 && head.x < this._ui.width + width / 2;
        this._ui.alpha = isCovered ? FAINT : 1;
    }

    private listenHP(): void {
        this._ui.changeHP(this.boss!.vo.hpPer);
    }

    private listenDead(): void {
        Tween.removeTweens(this._ui);
        this.moveTo(HIDDEN).call(() => this.close());
        ShakeEffect.create(false, 10, 1, 6);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_BOSS_DEAD");
        EffectManager.addPopImage("IMG_WORD_PO_png", Layers.hw, 0.8 * Layers.hh, Layers.popLayer, 500);
    }

    private moveTo(y: number): Sequence<Container> {
        return Tween.get(this._ui).to({ y }, 300);
    }

    private removeRole(): void {
        this.boss?.off(RoleEvent.UPDATE_HP, this.listenHP, this);
        this.boss?.off(RoleEvent.DEAD, this.listenDead, this);
        this.boss = null;
    }

    override destroy(): void {
        this.removeRole();
        EventManager.removeListener(EventName.CREATE_BOSS, this.onBoss, this);
        super.destroy();
    }
}
