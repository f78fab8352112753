import { Container, Rectangle } from "pixi.js";
import { Box } from "../engine/Box";
import { ConstData } from "./ConstData";
import { MethodUtils } from "./utils/MethodUtils";

/** The battle world's own stack inside the frame layer; it scrolls sideways as one. */
export class BattleLayer extends Box {
    readonly bg = new Container();
    /** Effects on the ground. */
    readonly back = new Container();
    readonly shadows = new Container({ isRenderGroup: true });
    /** Units, buildings, drops and gather points, the lower on the screen the nearer. */
    readonly obj = new Box();
    /** Effects, bullets and bars above the units. */
    readonly front = new Container();
    /** The health over the units' heads, behind all other effects. */
    readonly bars = new Container({ isRenderGroup: true });
    readonly hurt = new Container();
    readonly tip = new Container();
    /** All that scrolls. */
    readonly field: readonly Container[] = [this.bg, this.back, this.shadows, this.obj, this.front, this.hurt, this.tip];

    constructor() {
        super();
        // Units and bars move a lot but are rarely added: in render groups of their own, new effects do not rebuild their draw lists.
        this.isRenderGroup = this.obj.isRenderGroup = true;
        this.front.addChild(this.bars);
        const [width, height] = [2 * ConstData.DESIGN_WIDTH, ConstData.DESIGN_HEIGHT];
        this.obj.resize(width, height);
        this.obj.sortableChildren = true;
        this.obj.eventMode = "static";
        this.obj.hitArea = new Rectangle(0, 0, width, height);
        for (const layer of [this.bg, this.back, this.shadows, this.front, this.hurt, this.tip]) layer.eventMode = "none";
        this.addChild(...this.field);
    }

    /** Scrolls the layers, not the stack itself: what else is added to that stays fixed on the screen. */
    setPos(x: number): void {
        for (const layer of this.field) layer.x = x;
    }

    override destroy(): void {
        for (const layer of this.children) MethodUtils.removeAllChildren(layer);
        this.removeChildren();
        this.removeFromParent();
        // Releases the groups' GPU buffers, which the renderer would never free.
        for (const layer of [this.bars, this.shadows, this.obj, this]) layer.isRenderGroup = false;
    }
}
