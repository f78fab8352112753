// Renderer extensions have to be imported before the renderer is created; in a code-split bundle these would be loaded later.
import "pixi.js/filters";
import "pixi.js/graphics";
import "pixi.js/sprite-tiling";
import "pixi.js/text-bitmap";
import { Application, type Container, EventsTicker, Point, Ticker, ViewContainer } from "pixi.js";
import { Clock } from "./Clock";
import { installFx } from "./installFx";
import { OneTouch } from "./OneTouch";
import { PageKeyboard } from "./PageKeyboard";
import { SecondTap } from "./SecondTap";
import { Sounds } from "./Sounds";
import { Stage } from "./Stage";
import { HEIGHT, NARROWEST, WIDEST } from "./stageSize";
import { TextureMemory } from "./TextureMemory";
import { Time } from "./Time";

/** Borders that are narrower than this share of the window are avoided by stretching the picture. */
const HAIR = 0.01;
/** The highest resolution, in pixels for one stage unit: more cannot be seen, and is too slow for weak phones. */
const SHARPEST = 2;
/** Frames between two clean-ups of texture memory. */
const TIDY = 120;

/** The page's canvas: fits the stage to the window, renders it, and forwards touches. */
export class Screen {
    /** CSS pixels for one stage unit. */
    scale = 1;
    private readonly app = new Application();
    private readonly clock = new Clock();
    private readonly taps = new SecondTap(this.app.stage);
    private keyboard!: PageKeyboard;
    /** Width of the window when the stage was last fitted to it. */
    private width = 0;
    private drawn = 0;

    async open(): Promise<void> {
        installFx();
        // The library's ticker is updated in our own frame loop.
        Ticker.system.autoStart = false;
        Ticker.system.stop();
        const { across, down, density } = this.measure();
        const page = document.querySelector("canvas")!;
        this.listen(page);
        await this.app.init({
            canvas: page,
            width: across,
            height: down,
            resolution: density,
            preference: "webgl",
            powerPreference: "high-performance",
            backgroundColor: "#120806",
            autoStart: false,
        });
        EventsTicker.removeTickerListener();
        const { renderer, canvas, stage } = this.app;
        Object.assign((renderer as unknown as { limits: object }).limits, { maxBatchableTextures: 8 });
        this.keyboard = new PageKeyboard(this, canvas);
        this.fit();
        Stage.open(stage);
        addEventListener("resize", () => this.fit());
        canvas.addEventListener("webglcontextrestored", () => redraw(stage));
        TextureMemory.open(renderer);
        this.run();
    }

    /** Wide windows show more at the sides, narrow ones the whole stage with borders; on a phone held upright the stage is rotated. */
    fit(): void {
        if (this.keyboard.isOpen) {
            // An on-screen keyboard only changes the window's height; the stage keeps its size until that is closed.
            if (innerWidth === this.width) return;
            this.keyboard.leave();
        }
        const { turned, width, across, down, density } = this.measure();
        const { renderer, canvas, stage } = this.app;
        renderer.resize(across, down, density);
        const [wide, high] = [filling(across * this.scale, innerWidth), filling(down * this.scale, innerHeight)];
        Object.assign(canvas.style, {
            width: `${wide}px`,
            height: `${high}px`,
            left: `${(innerWidth - wide) / 2}px`,
            top: `${(innerHeight - high) / 2}px`,
        });
        stage.rotation = turned ? Math.PI / 2 : 0;
        stage.x = turned ? HEIGHT : 0;
        Stage.resize(width, HEIGHT, density);
        this.draw();
    }

    /** How the stage fits the window: `across` and `down` are the canvas's size in stage units, `density` its pixels for one of them. */
    private measure(): { turned: boolean; width: number; across: number; down: number; density: number } {
        this.width = innerWidth;
        // a narrow window of a computer can't be turned to look at it
        const turned = innerHeight > innerWidth && matchMedia("(pointer: coarse)").matches;
        const [wide, high] = turned ? [innerHeight, innerWidth] : [innerWidth, innerHeight];
        const full = wide / high >= NARROWEST / HEIGHT;
        this.scale = full ? high / HEIGHT : wide / NARROWEST;
        const width = full ? Math.min(WIDEST, Math.floor((wide * HEIGHT) / high)) : NARROWEST;
        const [across, down] = turned ? [HEIGHT, width] : [width, HEIGHT];
        return { turned, width, across, down, density: Math.min(devicePixelRatio * this.scale, SHARPEST) };
    }

    private listen(canvas: HTMLCanvasElement): void {
        for (const first of ["pointerdown", "pointerup", "touchend", "keydown"]) addEventListener(first, () => Sounds.unlock(), true);
        document.addEventListener("visibilitychange", () => (document.hidden ? Sounds.pause() : Sounds.resume()));
        const at = new Point();
        const placeOf = ({ clientX, clientY }: PointerEvent): Point => {
            this.app.renderer.events.mapPositionToPoint(at, clientX, clientY);
            return at;
        };
        new OneTouch(
            canvas,
            event => {
                // events are late when the main thread is busy
                const late = performance.now() - event.timeStamp;
                return !this.taps.isStray(Time.now() - late, placeOf(event));
            },
            event => this.taps.isSwipe(placeOf(event)),
        );
        addEventListener(
            "pointerup",
            event => {
                this.taps.release(placeOf(event));
                // after a touch the field would lose the focus only when the buttons have acted, without what was typed
                this.keyboard.leave();
            },
            true,
        );
    }

    /** Requests the next frame first, so that an exception does not stop the game. */
    private run(): void {
        const frame = (now: number): void => {
            requestAnimationFrame(frame);
            if (!this.clock.advance(now) || TextureMemory.isAwaited) return;
            this.draw();
            this.keyboard.update();
            this.taps.draw(Time.now());
            Ticker.system.update(now);
            if (++this.drawn % TIDY === 0) TextureMemory.tidy();
        };
        requestAnimationFrame(frame);
    }

    /** Renders nothing while the stage is still empty, which saves time on slow phones. */
    private draw(): void {
        const { canvas, stage } = this.app;
        if (canvas.hidden && isBlank(stage)) return;
        canvas.hidden = false;
        this.app.render();
    }
}

const filling = (size: number, room: number): number => (room - size < HAIR * room ? room : size);

const isBlank = (node: Container): boolean =>
    !node.visible || node.alpha === 0 || (!(node instanceof ViewContainer) && node.children.every(isBlank));

/** Textures of nodes that are cached as a texture are empty after the WebGL context was lost. */
function redraw(node: Container): void {
    if (node.isCachedAsTexture) node.updateCacheTexture();
    for (const child of node.children) redraw(child);
}
