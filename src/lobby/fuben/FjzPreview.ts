import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { Box } from "../../engine/Box";
import { Image } from "../../engine/Image";

const SCALE = 0.33;

/** A small picture of an ambush level: its field with the paths and the towns at their ends. */
export class FjzPreview extends Box {
    constructor() {
        super();
        this.scale.set(SCALE);
        this.eventMode = "none";
    }

    show({ preview }: Fjz_Infor_VO): void {
        this.removeChildren();
        for (const { key, x, y, ax, ay } of preview) {
            const picture = new Image(key);
            picture.position.set(x - ax, y - ay);
            this.addChild(picture);
        }
    }
}
