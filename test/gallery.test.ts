import type { Container } from "pixi.js";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { LayoutEUI } from "../src/core/panel/LayoutEUI";
import { Box } from "../src/engine/Box";
import { Scroller } from "../src/engine/Scroller";
import { Stage } from "../src/engine/Stage";
import { examples, open } from "../src/gallery";
import { lineage, views } from "./core/classes";
import { run } from "./engine/stage";
import { arrive } from "./journey/walk";
import { type Game, play } from "./play";

const [NARROW, WIDE] = [960, 1168];
/** What begins nearer to the left than this stands at the edge on purpose, such as a help button beside a window. */
const EDGE = 60;

let game: Game;
beforeAll(async () => {
    const frame = (next: () => void): unknown =>
        setTimeout(() => {
            run(16);
            next();
        });
    vi.stubGlobal("requestAnimationFrame", frame);
    game = await play();
    await arrive(game, "NOTICE_UI");
    // examples need no server, and it would send them back to the login
    game.browser.broken = /\/api\//;
});
afterAll(() => {
    vi.unstubAllGlobals();
    game?.close();
});

const shown = (node: Container): Container[] => (node.visible ? [node, ...node.children.flatMap(shown)] : []);

/** The parts of all boxes that are as wide as the stage, with their places. */
function parts(): Map<Container, number> {
    const full = shown(game.stage).filter(node => node instanceof LayoutEUI && node.fills);
    const boxes = full.flatMap(shown).filter(node => node instanceof Box && !(node instanceof Scroller) && node.width === Stage.width);
    return new Map(boxes.flatMap(({ children }) => children.filter(({ visible }) => visible).map(part => [part, part.x])));
}

/** Views as wide as the stage; all others only move as a whole. */
const full = views.filter(({ view, skin }) => examples.includes(skin) && /super\([^)]*, true/.test(lineage(view).join("\n")));

test.each(full)("on a wide stage $skin keeps at its left edge only what stands there, and nothing of a window", async ({ skin }) => {
    await open(skin);
    const before = parts();
    Stage.resize(WIDE, 540);
    const moved = (part: Container): number => part.x - before.get(part)!;
    const hasWindow = ({ parent }: Container): boolean =>
        parent!.children.some(part => part instanceof Box && part.width === NARROW && moved(part) === (WIDE - NARROW) / 2);
    const left = [...parts().keys()].filter(
        part => moved(part) === 0 && part.width < WIDE && (part.x + part.width > 0.6 * NARROW || (part.x > EDGE && hasWindow(part))),
    );
    Stage.resize(NARROW, 540);
    expect(left.map(part => part.label || part.constructor.name)).toEqual([]);
});
