import { type Container, EventBoundary } from "pixi.js";
import { Button } from "./Button";
import { Image } from "./Image";
import { Scroller } from "./Scroller";
import { Stage } from "./Stage";

/** Stage units beside a small part in which a touch is still meant for it. */
const REACH = 8;
/** Parts larger than this are hit without help. */
const SMALL = 60;

const boundary = new EventBoundary();
/** While neighbours are looked for, each part takes only its own area. */
let isExact = false;

/** A fingertip is wider than a small picture or button, so it also takes touches beside it, where no other part does. */
export function widen(part: Container): void {
    if (!(part instanceof Image || part instanceof Button)) return;
    part.hitArea = {
        contains(x, y) {
            if (part.containsPoint({ x, y })) return true;
            const { width, height } = part;
            const beside = Math.max(-x, x - width, -y, y - height);
            return beside < REACH && Math.max(width, height) < SMALL && !isExact && isFree(part, x, y);
        },
    };
}

function isFree(part: Container, x: number, y: number): boolean {
    const at = part.toGlobal({ x, y });
    boundary.rootTarget = Stage.root;
    isExact = true;
    let hit: Container | null = boundary.hitTest(at.x, at.y);
    isExact = false;
    while (hit && !isAround(hit, part) && !isNeighbour(hit)) hit = hit.parent;
    return !hit || isAround(hit, part);
}

/** Scrollers are dragged, not tapped; masks, which are as wide as the stage, lie below a whole window. */
const isNeighbour = (node: Container): boolean =>
    node.listenerCount("pointertap") + node.listenerCount("pointerdown") > 0 && !(node instanceof Scroller) && node.width < Stage.width;

const isAround = (node: Container, part: Container): boolean =>
    part.parent !== null && (node === part.parent || isAround(node, part.parent));
