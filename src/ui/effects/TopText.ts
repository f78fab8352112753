import { Layers } from "../../core/Layers";
import { BaseSprite } from "../../core/panel/BaseSprite";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Ink } from "../../engine/inks";
import { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { Tween } from "../../engine/Tween";

/** One bar of news at the upper edge of the screen. */
export class TopText extends BaseSprite {
    private readonly words = new Label("", { size: 16 });
    private callback: (() => void) | null = null;
    private owner: unknown = null;

    constructor(colour: Ink) {
        super();
        setTouch(this, "none");
        this.words.textColor = colour;
        this.words.align = "center";
        this.words.width = Layers.sw;
        this.words.y = 4;
        this.addChild(MethodUtils.drawRect(Layers.sw, 30, 0.75), this.words);
    }

    setFunc(callback: () => void, owner: unknown): void {
        this.callback = callback;
        this.owner = owner;
    }

    /** Slides in from above, stays so long and slides back. */
    startTween(html: string, hold: number, y: number): void {
        this.words.textFlow = html;
        this.y = y;
        this.alpha = 0;
        Tween.get(this)
            .to({ y: y + 30, alpha: 1 }, 500)
            .wait(hold)
            .to({ y, alpha: 0 }, 500)
            .call(() => this.destroy());
    }

    override destroy(): void {
        super.destroy();
        this.callback?.call(this.owner);
        this.callback = this.owner = null;
    }
}
