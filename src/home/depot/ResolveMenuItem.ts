/*
 * Draws a line of text with a tick that a touch turns on or off. Views build their options through
 * add, which also wires up the touch, and later ask chosen for the indexes of the ticked ones. The
 * visibility of the tick image is the state itself, so there is no second flag to keep in step.
 */
import type { Container } from "pixi.js";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Image } from "../../engine/Image";
import type { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { setTouch } from "../../engine/Touch";

/** An option that the player ticks. */
export class ResolveMenuItem extends LayoutEUI {
    declare readonly txt: Label;
    declare readonly imgChoose: Image;

    constructor(
        readonly index: number,
        text: string,
        colour: Ink | null = null,
    ) {
        super("RESOLVE_MENU_ITEM");
        setTouch(this, "self");
        tapOnce(this);
        this.txt.text = text;
        if (colour !== null) this.txt.textColor = colour;
        this.isChoose = false;
    }

    get isChoose(): boolean {
        return this.imgChoose.visible;
    }
    /**
     * Setting this from code plays no sound and tells nobody; a view that clears its options must
     * refresh itself.
     */
    set isChoose(on: boolean) {
        this.imgChoose.visible = on;
    }

    /** Puts an option into a view and tells when a touch has changed it. */
    static add(
        view: Container,
        index: number,
        text: string,
        x: number,
        y: number,
        changed: (item: ResolveMenuItem) => void,
        colour: Ink | null = null,
    ): ResolveMenuItem {
        const item = new ResolveMenuItem(index, text, colour);
        item.position.set(x, y);
        item.on("pointertap", () => {
            // The tick changes first, so that the sound fits the new state and the callback
            // already reads it.
            item.isChoose = !item.isChoose;
            SoundManager.audio.play(item.isChoose ? "AUDIO_CONFIRM" : "AUDIO_CANCEL");
            changed(item);
        });
        return view.addChild(item);
    }

    static chosen(items: readonly ResolveMenuItem[]): number[] {
        // Returns the index given to each option, not its place in the list, and in the order of
        // the list rather than that of the touches.
        return items.filter(({ isChoose }) => isChoose).map(({ index }) => index);
    }
}
