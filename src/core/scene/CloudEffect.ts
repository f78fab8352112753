/*
 * Slides two wide images to the middle of the screen and out again. Touches are locked from show
 * until remove, and show's promise resolves once the clouds have met and rested, 800 ms in all.
 */
import type { Container } from "pixi.js";
import { Image } from "../../engine/Image";
import { type Sequence, Tween } from "../../engine/Tween";
import { Layers } from "../Layers";
import { SoundManager } from "../sound/SoundManager";

/** Two clouds that close over the screen while a scene changes. */
export class CloudEffect {
    private readonly left = cloud();
    private readonly right = cloud();

    show(): Promise<void> {
        Layers.setLock(true, this);
        SoundManager.audio.play("AUDIO_TRANS_CLOUD");
        // Clouds still on the stage keep their position, so a show during the opening closes them
        // from where they are.
        if (!this.right.parent) {
            this.left.position.set(-1000, Layers.hh);
            this.right.position.set(Layers.sw + 1000, Layers.hh);
        }
        Layers.topLayer.addChild(this.left, this.right);
        return new Promise(closed => this.move(Layers.hw, Layers.hw).wait(300).call(closed));
    }

    remove(): void {
        if (!this.right.parent) return;
        // Touches work again at once, while the clouds are still moving away.
        Layers.setLock(false, this);
        this.move(-1000, Layers.sw + 1000).call(() => this.destroy());
    }

    destroy(): void {
        this.left.removeFromParent();
        this.right.removeFromParent();
    }

    private move(left: number, right: number): Sequence<Container> {
        // Dropping the old tweens also drops their pending calls, so an interrupted opening no
        // longer takes the clouds off the stage.
        Tween.removeTweens(this.left);
        Tween.removeTweens(this.right);
        Tween.get(this.left).to({ x: left }, 500);
        return Tween.get(this.right).to({ x: right }, 500);
    }
}

function cloud(): Image {
    const image = new Image("IMG_TRANS_CLOUD_png");
    // With the anchor in the middle, a cloud at x -1000 ends exactly at the left edge of the
    // screen.
    image.width = 2000;
    image.height = 900;
    image.anchor.set(0.5);
    return image;
}
