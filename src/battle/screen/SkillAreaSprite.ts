import { BaseSprite } from "../../core/panel/BaseSprite";
import { Image } from "../../engine/Image";

/** The round area of an aimed skill, which turns under the finger. */
export class SkillAreaSprite extends BaseSprite {
    private readonly area = new Image("IMG_BATTLE_SKILL_AREA_png");

    constructor() {
        super();
        this.area.anchor.set(0.5);
        this.eventMode = "none";
        this.addChild(this.area);
    }

    update(): void {
        this.area.angle += 1;
    }
}
