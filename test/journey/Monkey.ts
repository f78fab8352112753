import { type Container, EventBoundary, Rectangle, updateRenderGroupTransforms } from "pixi.js";
import { LayoutEUI } from "../../src/core/panel/LayoutEUI";
import type { Game } from "../play";
import { tap, touch } from "../touch";

interface Target {
    /** View and name of the part. */
    key: string;
    node: Container;
    x: number;
    y: number;
}

/** Names of buttons that close a window or end a battle. */
const OUT = /^btn(Close|Cancel|Back|Quit|Pause|OK|Show)$/;

/** Taps random parts, preferably those that it has tapped least. The same seed taps the same parts. */
export class Monkey {
    readonly touched = new Map<string, number>();
    readonly views = new Set<string>();
    /** The last touches, the newest last. */
    readonly trail: string[] = [];

    constructor(
        private readonly game: Game,
        private seed: number,
    ) {}

    /** A random tap, sometimes a long one or a drag; then the game runs for a moment. */
    step(): void {
        const one = this.random() < 0.85 ? this.choose(this.targets()) : null;
        const { x, y } = one ?? { x: 960 * this.random(), y: 540 * this.random() };
        this.note(one?.key ?? `${Math.round(x)}, ${Math.round(y)}`);
        if (this.random() < 0.1) {
            touch(this.game.stage, "pointerdown", x, y);
            this.game.run(300);
            touch(this.game.stage, "pointermove", x + 200 * this.random() - 100, y + 200 * this.random() - 100);
            touch(this.game.stage, "pointerup", x, y);
        } else tap(this.game.stage, x, y);
        this.game.run(250);
    }

    /** A random tap that mostly closes a window or ends a battle. */
    leave(): void {
        const all = this.targets();
        const out = all.filter(({ key }) => OUT.test(key.split(".")[1]));
        const mood = this.random();
        const one = mood < 0.3 ? null : this.choose(mood < 0.5 ? all : out);
        this.note(one?.key ?? "beside");
        if (one) tap(this.game.stage, one.x, one.y);
        else tap(this.game.stage, this.random() < 0.5 ? 2 : 480, 538);
        this.game.run(600);
    }

    private note(key: string): void {
        this.touched.set(key, this.count(key) + 1);
        this.trail.push(key);
    }

    private targets(): Target[] {
        updateRenderGroupTransforms(this.game.stage.renderGroup, true);
        const found: Target[] = [];
        const look = (node: Container, view: string): void => {
            if (!node.visible || node.alpha === 0 || node.eventMode === "none") return;
            const inside = node instanceof LayoutEUI ? node.skin : view;
            if (node instanceof LayoutEUI) this.views.add(node.skin);
            if (node.isInteractive() && node.listenerCount("pointertap") + node.listenerCount("pointerdown") > 0) {
                const at = middle(node);
                if (at.x > 0 && at.x < 960 && at.y > 0 && at.y < 540)
                    found.push({ key: `${inside}.${node.label ?? node.constructor.name}`, node, ...at });
            }
            if (node.interactiveChildren) for (const child of node.children) look(child, inside);
        };
        look(this.game.stage, "");
        return found;
    }

    /** A random part, preferably one that was tapped rarely; not one that is covered by others. */
    private choose(targets: Target[]): Target | null {
        const boundary = new EventBoundary(this.game.stage);
        const rest = [...targets];
        while (rest.length) {
            const [one] = rest.splice(this.draw(rest), 1);
            if (boundary.hitTest(one.x, one.y) === one.node) return one;
        }
        return null;
    }

    private draw(targets: Target[]): number {
        const lure = targets.map(({ key }) => (1 + this.count(key)) ** -2);
        let left = this.random() * lure.reduce((sum, one) => sum + one, 0);
        for (let i = 0; i < lure.length; i++) {
            left -= lure[i];
            if (left <= 0) return i;
        }
        return 0;
    }

    private count(key: string): number {
        return this.touched.get(key) ?? 0;
    }

    private random(): number {
        this.seed = (this.seed * 16807) % 2147483647;
        return this.seed / 2147483647;
    }
}

/** The centre of the area that takes the touch. */
function middle(node: Container): { x: number; y: number } {
    const area = node.hitArea;
    if (area instanceof Rectangle) return node.toGlobal({ x: area.x + area.width / 2, y: area.y + area.height / 2 });
    const { x, y, width, height } = node.getBounds();
    return { x: x + width / 2, y: y + height / 2 };
}
