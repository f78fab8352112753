/*
 * Throws pieces of debris onto a battle's layer and reuses them through a pool. `initilize`
 * supplies the layer, `add` starts pieces, and `update` has to be called for every step of their
 * flight. A piece is in `live` while it flies and goes back to the pool through `keep`.
 */
import { type Container, Texture } from "pixi.js";
import { SinglePool } from "../../core/clip/SinglePool";
import { stepAll } from "../../core/stepAll";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Resources } from "../../engine/Resources";
import { once, single } from "../../engine/single";
import { BoomBitmap } from "./BoomBitmap";

/** Debris of units that die or are hit in a battle. */
export class BoomManager {
    static get instance(): BoomManager {
        return single(BoomManager);
    }

    private readonly pool = new SinglePool(BoomBitmap);
    private live: BoomBitmap[] = [];
    private front: Container | null = null;

    constructor() {
        once(BoomManager, "instance");
    }

    /** Called at the start of a battle with the layer for its debris. */
    initilize(front: Container): void {
        this.front = front;
        this.live = [];
    }

    /** Roughly `count` pieces of these pictures; without a count one of each. */
    add(ids: number[], count: number, x: number, y: number, speedX = 6, speedY = 7, gravity = 0.3): void {
        // A count of 10 throws between 5 and 10 pieces with pictures picked at random, so some may
        // repeat; zero or less throws each picture once.
        if (count > 0)
            for (let left = MathUtils.randomIntWithMax(count / 2, count); left > 0; left--)
                this.throwPiece(ArrayUtils.randomOne(ids), x, y, speedX, speedY, gravity);
        else for (const id of ids) this.throwPiece(id, x, y, speedX, speedY, gravity);
    }

    update(): void {
        stepAll(this.live, this.keep);
    }

    /**
     * An arrow function, as it is handed to `stepAll` on its own and still needs `this`.
     */
    private readonly keep = (piece: BoomBitmap): void => {
        piece.removeFromParent();
        this.pool.push(piece);
    };

    clean(): void {
        this.pool.clean();
        // Pieces still in flight are only taken off the layer; they don't go into the pool that
        // was just emptied.
        for (const piece of this.live) piece.removeFromParent();
        this.live.length = 0;
        this.front = null;
    }

    private throwPiece(id: number, x: number, y: number, speedX: number, speedY: number, gravity: number): void {
        const piece = this.pool.pop();
        // Both functions are called without `MathUtils` in front, so they must not rely on `this`.
        const { randomNum, randomDir } = MathUtils;
        // Varies each piece: speeds of 6 and 7 become 0.6 to 6 sideways and 3.5 to 7 upwards. A
        // missing picture gives an empty texture instead of an error.
        piece.setup(
            Resources.getRes<Texture>(`BOOM_CLIP${id}_png`) ?? Texture.EMPTY,
            randomNum(0.1 * speedX, speedX),
            randomNum(0.5 * speedY, speedY),
            randomDir(),
            randomNum(0.5 * gravity, gravity),
        );
        piece.position.set(x, y);
        this.front?.addChild(piece);
        this.live.push(piece);
    }
}
