/*
 * Draws a grail's icon at 0.4 of its size with a flow effect on it. The effect moves on only when
 * update is called from outside, and initilize can swap the icon later.
 */
import { BaseSprite } from "../../core/panel/BaseSprite";
import { Image } from "../../engine/Image";
import type { GrailVO } from "../../model/grail/GrailVO";
import { FlowEffect } from "../../ui/effects/FlowEffect";

/** A grail that floats beside its hero. */
export class GrailView extends BaseSprite {
    private readonly icon = new Image();
    private readonly flow: FlowEffect;

    constructor(grail: GrailVO | null = null) {
        super();
        this.icon.pivot.set(40, 40);
        this.icon.scale.set(0.4);
        this.addChild(this.icon);
        this.flow = new FlowEffect(this.icon, 3, 8, true);
        this.initilize(grail);
    }

    /**
     * Null leaves the icon as it is, so this cannot clear a grail already shown.
     */
    initilize(grail: GrailVO | null): void {
        if (grail) this.icon.source = grail.baseInfo.icon;
    }

    update(): void {
        this.flow.update();
    }

    override destroy(): void {
        this.flow.destroy();
        super.destroy();
    }
}
