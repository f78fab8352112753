import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";
import { Battle_Hell } from "./Battle_Hell";

/** The first floor: a finger shows how a hero's skill is aimed. */
export class Battle_Hell_Skill_Guide extends Battle_Hell {
    private _finger: Image | null = null;

    override confirmStart(): void {
        super.confirmStart();
        this._timer.start(1, this.startFinger, this);
    }

    /** Updates the timer a second time, so that it runs twice as fast. */
    protected override overUpdate(): void {
        super.overUpdate();
        this._timer.update();
    }

    /** Shows a hand dragging from the first hero's button into the field, until the player uses a skill. */
    startFinger(): void {
        const finger = new Image("IMG_GUIDE_HAND_png");
        finger.label = "guideHand";
        finger.eventMode = "none";
        finger.pivot.set(22, 22);
        finger.position.set(60, 80);
        this._main!.UI!.addChild(finger);
        Tween.get(finger, { loop: true }).to({ x: 60, y: 80 }, 0).to({ x: 480, y: -120 }, 3000);
        this._finger = finger;
        EventManager.addListener(EventName.RELEASE_HERO_SKILL, this.onHeroSkill, this);
    }

    onHeroSkill(): void {
        if (this._finger) this._finger.visible = false;
    }

    override destroy(): void {
        EventManager.removeListener(EventName.RELEASE_HERO_SKILL, this.onHeroSkill, this);
        if (this._finger) Tween.removeTweens(this._finger);
        this._finger = null;
        super.destroy();
    }
}
