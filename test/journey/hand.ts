import type { Application, Container, WebGLRenderer } from "pixi.js";

/** Functions by which tests read the page; installed before the game starts, also in production builds. */
export interface Hand {
    /** Position of a part on the page, or the reason why it cannot be touched. */
    place(name: string): { x: number; y: number } | string;
    /** Whether a part or a view is visible, by its name or its skin's. */
    shows(name: string): boolean;
    /** Where the arrow of a guide points, once it has stopped moving. */
    arrow(): { x: number; y: number } | null;
    /** All visible texts. */
    read(): string;
    /** Lets seconds of game time pass at once, without drawing. */
    pass(seconds: number): Promise<void>;
    /** Megabytes of textures on the GPU. */
    pictures(): number;
}

/** Runs in the page, so it must not refer to anything outside. */
export function installHand(): void {
    type Node = Container & { text?: unknown; skin?: string };
    let app!: Application;
    let ahead = 0;
    let waiting: FrameRequestCallback[] = [];
    const page = window as unknown as Record<string, unknown>;
    page.__PIXI_APP_INIT__ = (made: Application) => {
        app = made;
    };
    const now = Date.now.bind(Date);
    Date.now = () => now() + Math.round(ahead);
    const request = window.requestAnimationFrame.bind(window);
    const step = (time: number): void => {
        const due = waiting;
        waiting = [];
        for (const run of due) run(time + ahead);
    };
    let asked = false;
    window.requestAnimationFrame = run => {
        waiting.push(run);
        if (!asked)
            request(time => {
                asked = false;
                step(time);
            });
        asked = true;
        return 0;
    };

    let answered: Promise<unknown> = Promise.resolve();
    const load = window.fetch.bind(window);
    window.fetch = (...request) => {
        const reply = load(...request);
        if (request[1]?.method === "POST") answered = Promise.allSettled([answered, reply]);
        return reply;
    };

    const search = (node: Node, name: string): Node | null => {
        if (!node.visible || node.alpha === 0) return null;
        for (let i = node.children.length - 1; i >= 0; i--) {
            const found = search(node.children[i], name);
            if (found) return found;
        }
        return node.label === name || node.skin === name ? node : null;
    };
    /** Finds the arrow of a guide: only these are rotated so far. */
    const turned = (node: Node): Node | null => {
        if (!node.visible) return null;
        const eighths = node.angle / 45;
        if ("clip" in node && eighths > 21 && Math.abs(eighths - Math.round(eighths)) < 0.001) return node;
        for (const child of node.children) {
            const found = turned(child);
            if (found) return found;
        }
        return null;
    };
    const onPage = ({ x, y }: { x: number; y: number }): { x: number; y: number } => {
        const canvas = app.canvas.getBoundingClientRect();
        const scale = canvas.width / app.screen.width;
        return { x: canvas.x + x * scale, y: canvas.y + y * scale };
    };
    const within = (node: Node | null, group: Node): boolean => node !== null && (node === group || within(node.parent, group));
    const words = (node: Node): string => {
        if (!node.visible || node.alpha === 0) return "";
        return typeof node.text === "string" && node.text ? `${node.text}\n` : node.children.map(words).join("");
    };

    const hand: Hand = {
        place(name) {
            const part = app && search(app.stage, name);
            if (!part) return "not there";
            const bounds = part.getBounds();
            const [x, y] = [bounds.x + bounds.width / 2, bounds.y + bounds.height / 2];
            const { events } = app.renderer as unknown as {
                events: { rootBoundary: { rootTarget: Container; hitTest(x: number, y: number): Node | null } };
            };
            events.rootBoundary.rootTarget = app.stage;
            const hit = events.rootBoundary.hitTest(x, y);
            if (!hit || !(within(hit, part) || within(part, hit)))
                return `covered by ${hit?.label ?? hit?.skin ?? hit?.constructor.name ?? "nothing touchable"}`;
            return onPage({ x, y });
        },
        shows: name => Boolean(app) && search(app.stage, name) !== null,
        arrow() {
            const tip = app && turned(app.stage)?.toGlobal({ x: 50, y: 0 });
            return tip ? onPage(tip) : null;
        },
        read: () => (app ? words(app.stage) : ""),
        async pass(seconds) {
            if (!app) return void (await new Promise(done => setTimeout(done, 50)));
            // the game would give up a busy server whose answers its clock outruns
            await answered;
            const render = app.render;
            app.render = () => {};
            for (let frames = Math.round(seconds * 60); frames > 0; frames--) {
                ahead += 1000 / 60;
                step(performance.now());
                // lets replies of the server and loaded code arrive in between
                if (frames % 60 === 0) await new Promise(done => setTimeout(done));
            }
            app.render = render;
        },
        pictures() {
            const { managedTextures } = (app.renderer as WebGLRenderer).texture;
            return managedTextures.reduce((sum, one) => sum + (one ? (4 * one.pixelWidth * one.pixelHeight) / 1e6 : 0), 0);
        },
    };
    page.hand = hand;
}
