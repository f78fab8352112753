import { Rectangle } from "pixi.js";
import { Image } from "../../engine/Image";
import type { TD_Hero } from "./TD_Hero";

/** A place for a hero beside the path. */
export class Fjz_Stand_Item extends Image {
    private owner: TD_Hero | null = null;

    /** Takes the coordinates of its centre. */
    constructor(x: number, y: number) {
        super("FJZ_STAND_ITEM_BG_png");
        this.position.set(x - 25, y - 20);
        this.eventMode = "static";
        this.hitArea = new Rectangle(-5, -8, 60, 56);
    }

    get hero(): TD_Hero | null {
        return this.owner;
    }
    /** A touch on the hero's figure counts as well. */
    set hero(hero: TD_Hero) {
        this.owner = hero;
        this.hitArea = new Rectangle(-5, 20 - hero.height, 60, 28 + hero.height);
    }

    override destroy(): void {
        this.removeAllListeners("pointertap");
        this.removeFromParent();
    }
}
