/*
 * Checks each frame where the first friendly hero is on the screen and shows a swiping hand once
 * he is past the right edge while enemies are left. Dragging the field ends the hint; otherwise
 * the camera starts to move after a delay, until the hero's x is down to Layers.hw. It registers
 * itself for updates when constructed and takes itself out when done.
 */
import { ConstRole } from "../../battle/ConstRole";
import { CampManager } from "../../battle/manager/CampManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { Lang } from "../../config/Lang";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { FixTimer } from "../../core/timer/FixTimer";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";
import { PopText } from "../../ui/effects/PopText";
import { MissionText } from "../MissionText";

/** Pixels of dragging after which the hint is no longer needed. */
const DRAGGED = 120;
/** Seconds until the camera scrolls by itself. */
const SCROLL_DELAY = 6;
const SPEED = 420;
const SWIPE = { from: 620, to: 300, y: 270, ms: 1400 };

/** When the fight leaves the screen, an animated hand shows how to drag the field; after a while the camera scrolls by itself. */
export class FieldHint implements IRender {
    private readonly tip = new PopText();
    private readonly hand = new Image("IMG_GUIDE_HAND_png");
    private readonly delay = new FixTimer();
    private goes = false;

    constructor() {
        Layers.stand(this.tip, 490, 50);
        this.tip.scale.set(0.8);
        this.hand.pivot.set(22, 22);
        this.hand.eventMode = "none";
        GameCore.render.add(this, false);
    }

    update(): void {
        const camera = ScrollManager.instance;
        const [hero] = CampManager.instance.friendHero;
        // With the camera at -100, a hero at 1500 is at 1400 on the screen. Without a hero x is 0,
        // which never shows the hint and ends a running scroll.
        const x = hero ? hero.x + camera.position : 0;
        if (this.goes) {
            camera.position -= SPEED * GameCore.DELTA;
            if (x <= Layers.hw) this.destroy();
        } else if (camera.position < -DRAGGED) this.destroy();
        else if (this.tip.parent) this.delay.update();
        else if (x > Layers.sw && CampManager.instance.getList(ConstRole.CAMP_ENEMY).length) this.show();
    }

    private show(): void {
        const { tip, hand } = this;
        tip.text = Lang.load(MissionText.GUIDE_DRAG);
        Layers.popLayer.addChild(tip, hand);
        hand.position.set(SWIPE.from, SWIPE.y);
        // The last step takes no time: the hand jumps back to 620 and swipes left again.
        Tween.get(hand, { loop: true }).to({ x: SWIPE.to }, SWIPE.ms, Ease.quadInOut).wait(300).to({ x: SWIPE.from }, 0);
        this.delay.start(SCROLL_DELAY, () => {
            this.goes = true;
        });
    }

    destroy(): void {
        // The hint ends by itself and its owner may destroy it later, so a second call must do
        // nothing.
        if (this.tip.destroyed) return;
        GameCore.render.remove(this);
        Tween.removeTweens(this.hand);
        this.hand.removeFromParent();
        this.tip.destroy();
    }
}
