/*
 * Hands the movement to a tween along x or y, and uses the inherited arrival to hide the clip and
 * run the callback.
 */
import type { TweenMove } from "../ui/effects/TweenMove";
import { TweenMoveX } from "../ui/effects/TweenMoveX";
import { TweenMoveY } from "../ui/effects/TweenMoveY";
import { Skill_Move_Seq } from "./Skill_Move_Seq";

/** A clip that moves along one axis in a fixed time, whatever the distance. */
export class Skill_Slide_Seq extends Skill_Move_Seq {
    private slide: TweenMove | null = null;

    slideX(x: number, seconds: number): void {
        this.start(new TweenMoveX(), x, seconds);
    }

    slideY(y: number, seconds: number): void {
        this.start(new TweenMoveY(), y, seconds);
    }

    private start(slide: TweenMove, end: number, seconds: number): void {
        slide.to(this.view, end, seconds, this.handleArrive, this);
        this.slide = slide;
    }

    /**
     * Leaves out the inherited update, which would also step the clip towards goal; here the tween
     * alone sets the position, and kill ends both.
     */
    override update(): void {
        if (this.kill) return;
        this.view.update();
        this.slide?.update();
    }

    override destroy(): void {
        super.destroy();
        this.slide?.destroy();
    }
}
