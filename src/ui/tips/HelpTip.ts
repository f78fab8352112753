/*
 * Opens the help frame with the stored text when an image is tapped. The constructor attaches the
 * listeners, and the image's own "left" event takes them off again.
 */
import type { Container } from "pixi.js";
import { HelpFrame } from "../frames/HelpFrame";

/** The help button of a screen. */
export class HelpTip {
    constructor(
        private image: Container | null,
        private text: string,
    ) {
        if (!image) return;
        image.eventMode = "static";
        image.on("pointertap", this.open, this);
        image.on("left", this.leave, this);
    }

    static create(image: Container, text: string): HelpTip {
        return new HelpTip(image, text);
    }

    /** Styled text. */
    initTip(text: string): void {
        this.text = text;
    }

    private open(): void {
        HelpFrame.instance.create(this.text, 1, false);
    }

    private leave(): void {
        // off finds a listener only by the same function and context that on was given.
        this.image?.off("pointertap", this.open, this);
        this.image?.off("left", this.leave, this);
        this.image = null;
    }
}
