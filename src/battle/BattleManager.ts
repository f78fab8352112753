/*
 * Holds what the running battle shares: its display layer, the rectangles that bound movement, its
 * location and whether the result is decided. SceneBattle.show sets the location before it
 * constructs the mode, while initilize builds the layer and the rectangles that units and bullets
 * read later. The static accessors only pass values on to the instance or to SaveMark, so the
 * decided flag has no copy here.
 */
import { Rectangle } from "pixi.js";
import { BattleLayer } from "../core/BattleLayer";
import { Layers } from "../core/Layers";
import { Location } from "../core/scene/Location";
import { SaveMark } from "../core/scene/SaveMark";
import { once, single } from "../engine/single";

/** The field of the running battle. */
export class BattleManager {
    static get instance(): BattleManager {
        return single(BattleManager);
    }

    /** The result is decided. */
    static get isEnd(): boolean {
        return SaveMark.instance.isDecided;
    }
    static set isEnd(ended: boolean) {
        SaveMark.instance.isDecided = ended;
    }

    static get location(): Location {
        return BattleManager.instance.place;
    }
    static set location(place: Location) {
        BattleManager.instance.place = place;
    }

    /**
     * Unset until initilize has run; an ABullet constructed earlier would fail on layer.front.
     */
    layer!: BattleLayer;
    /** Units stay inside it. */
    rect!: Rectangle;
    /** Where our melee soldiers, our archers and those sent home walk about. */
    rect_near!: Rectangle;
    rect_far!: Rectangle;
    rect_back!: Rectangle;
    private place: Location = Location.MISSION;

    constructor() {
        once(BattleManager);
    }

    initilize(): void {
        BattleManager.isEnd = false;
        this.layer = new BattleLayer();
        Layers.frameLayer.addChild(this.layer);
        this.rect = new Rectangle(370, 100, 1365, 320);
        this.rect_near = new Rectangle(757, 107, 140, 300);
        this.rect_far = new Rectangle(609, 107, 140, 300);
        this.rect_back = new Rectangle(400, 107, 140, 300);
    }

    /** Widens the field by this factor and moves everything on it along. */
    stretch(stretch: number): void {
        // The set widens a rectangle that two fields share once instead of twice. A factor of 1.2
        // turns a width of 140 into 168.
        for (const area of new Set([this.rect, this.rect_near, this.rect_far, this.rect_back])) area.width *= stretch;
        for (const layer of this.layer.field) for (const one of layer.children) one.x *= stretch;
    }

    /**
     * A value outside goes to the nearest edge: with the first rectangle, 2000 becomes 370 + 1365
     * = 1735.
     */
    keepRectX(x: number): number {
        const { left, right } = this.rect;
        return Math.min(Math.max(x, left), right);
    }

    keepRectY(y: number): number {
        const { top, bottom } = this.rect;
        return Math.min(Math.max(y, top), bottom);
    }

    clean(): void {
        this.layer.destroy();
    }
}
