/*
 * Shifts the units of both camps by random distances at each strike and sends a wind picture
 * across the field. It names no particles, so the base class adds none and the picture is the
 * visible sign of the wind.
 */
import { CampManager } from "../../battle/manager/CampManager";
import { ConstData } from "../../core/ConstData";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import type { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionWeather } from "./MissionWeather";

/** Wind pushes everybody about. */
export class MissionEvent202_Obj extends MissionWeather {
    protected strike(): void {
        for (const { x, y, move } of CampManager.instance.list) {
            move.setTweenX(x + MathUtils.randomDir() * MathUtils.randomNum(100, 200), 1);
            move.setTweenY(y + MathUtils.randomDir() * MathUtils.randomNum(50, 100), 1);
        }
        // A pooled image may still carry the state of its last use, so its source and its whole
        // transform are set again.
        const gust = EffectManager.pool.pop<Image>("Image");
        gust.source = "IMG_MISSION_EVENT_WIND_png";
        gust.anchor.set(0);
        gust.position.set(0, 0);
        gust.scale.set(1);
        gust.alpha = 1;
        gust.angle = 0;
        this.layer.front.addChild(gust);
        Tween.get(gust)
            .to({ x: 2 * ConstData.DESIGN_WIDTH }, 1500)
            .call(() => {
                // Taken off the stage before it goes back to the pool, so that the next user gets
                // a free image.
                gust.removeFromParent();
                EffectManager.pool.push(gust);
            });
        SoundManager.audio.play("SKILL_WIND");
    }
}
