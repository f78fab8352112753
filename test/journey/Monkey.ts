import { type Container, EventBoundary, updateRenderGroupTransforms } from "pixi.js";
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import type { Game } from "../play";
import { tap, touch } from "../touch";

/** Touches whatever can be touched, what it knows least first; the same seed touches the same things. */
export class Monkey {
    /** How often each part was touched, by view and name. */
    readonly touched = new Map<string, number>();
    readonly seen = new Set<string>();
    readonly errors = new Map<string, string>();
    last = "";

    constructor(
        private readonly game: Game,
        private seed: number,
    ) {}

    random(): number {
        this.seed = (this.seed * 16807) % 2147483647;
        return this.seed / 2147483647;
    }

    /** What a finger could reach now, with the place where it would touch. */
    targets(): { key: string; x: number; y: number }[] {
        const { stage } = this.game;
        updateRenderGroupTransforms(stage.renderGroup, true);
        const boundary = new EventBoundary(stage);
        const found: { key: string; x: number; y: number }[] = [];
        const look = (node: Container, view: string): void => {
            if (!node.visible || node.alpha === 0 || node.eventMode === "none") return;
            const inside = node instanceof LayoutEUI ? node.skin : view;
            if (node instanceof LayoutEUI) this.seen.add(node.skin);
            if (node.isInteractive() && node.listenerCount("pointertap") + node.listenerCount("pointerdown") > 0) {
                const { x, y, width, height } = node.getBounds();
                const at = { x: x + width / 2, y: y + height / 2 };
                if (at.x > 0 && at.x < 960 && at.y > 0 && at.y < 540 && boundary.hitTest(at.x, at.y) === node)
                    found.push({ key: `${inside}.${node.label ?? node.constructor.name}`, ...at });
            }
            if (node.interactiveChildren) for (const child of node.children) look(child, inside);
        };
        look(stage, "");
        return found;
    }

    /** One touch, somewhere. */
    step(): void {
        const all = this.targets();
        const one = this.random() < 0.85 ? this.choose(all) : null;
        const { key, x, y } = one ?? { key: "anywhere", x: 960 * this.random(), y: 540 * this.random() };
        this.touched.set(key, this.count(key) + 1);
        this.last = key;
        if (this.random() < 0.1) {
            touch(this.game.stage, "pointerdown", x, y);
            this.game.run(300);
            touch(this.game.stage, "pointermove", x + 200 * this.random() - 100, y + 200 * this.random() - 100);
            this.game.run(50);
            touch(this.game.stage, "pointerup", x, y);
        } else tap(this.game.stage, x, y);
    }

    /** The less a part was touched, the more it lures. */
    private choose<T extends { key: string }>(all: T[]): T | null {
        const lure = all.map(({ key }) => (1 + this.count(key)) ** -2);
        let left = this.random() * lure.reduce((sum, one) => sum + one, 0);
        return all.find((_, i) => (left -= lure[i]) <= 0) ?? null;
    }

    private count(key: string): number {
        return this.touched.get(key) ?? 0;
    }
}
