// The renderer only draws the kinds of nodes that it knows when it is made; built apart, these would come too late.
import "pixi.js/filters";
import "pixi.js/graphics";
import "pixi.js/sprite-tiling";
import "pixi.js/text-bitmap";
import { Application, type Container, EventsTicker, Point, Ticker, ViewContainer } from "pixi.js";
import { Clock } from "./Clock";
import { installFx } from "./installFx";
import { PageKeyboard } from "./PageKeyboard";
import { SecondTap } from "./SecondTap";
import { Sounds } from "./Sounds";
import { Stage } from "./Stage";
import { HEIGHT, NARROWEST, WIDEST } from "./stageSize";
import { TextureMemory } from "./TextureMemory";
import { Time } from "./Time";

/** The share of the window that is too narrow for a border: the picture is stretched by as much. */
const HAIR = 0.01;
/** More pixels than these nobody sees, and weak phones cannot draw them. */
const SHARPEST = 2;
/** Frames between two clean-ups of the texture memory. */
const TIDY = 120;
/** A place beside everything. */
const AWAY = -10_000;

/** The canvas in the page: fits the stage to the window, draws it and brings it touches and sound. */
export class Screen {
    /** Page pixels for one stage unit. */
    scale = 1;
    private readonly app = new Application();
    private readonly clock = new Clock();
    private keyboard!: PageKeyboard;
    /** Of the window, when the stage was last fitted to it. */
    private width = 0;
    private drawn = 0;

    async open(): Promise<void> {
        installFx();
        // The renderer's own clock is stepped with ours.
        Ticker.system.autoStart = false;
        Ticker.system.stop();
        const { across, down, density } = this.measure();
        await this.app.init({
            canvas: document.querySelector("canvas")!,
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
        this.listen();
        this.run();
    }

    /** Wide windows show more to the sides, others the whole stage between borders; upright ones turn it. */
    fit(): void {
        if (this.keyboard.isOpen) {
            // A keyboard on the screen only makes the window lower; the game waits under it until it is gone.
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

    /** How the stage fills the window; `across` and `down` are the canvas's, `density` its pixels for a stage unit. */
    private measure(): { turned: boolean; width: number; across: number; down: number; density: number } {
        this.width = innerWidth;
        const turned = innerHeight > innerWidth;
        const [wide, high] = turned ? [innerHeight, innerWidth] : [innerWidth, innerHeight];
        const full = wide / high >= NARROWEST / HEIGHT;
        this.scale = full ? high / HEIGHT : wide / NARROWEST;
        const width = full ? Math.min(WIDEST, Math.floor((wide * HEIGHT) / high)) : NARROWEST;
        const [across, down] = turned ? [HEIGHT, width] : [width, HEIGHT];
        return { turned, width, across, down, density: Math.min(devicePixelRatio * this.scale, SHARPEST) };
    }

    private listen(): void {
        const { canvas, stage, renderer } = this.app;
        const taps = new SecondTap(stage);
        const at = new Point();
        addEventListener(
            "pointerdown",
            event => {
                if (!event.isPrimary || event.target !== canvas) return;
                renderer.events.mapPositionToPoint(at, event.clientX, event.clientY);
                // a busy page hears of a touch later than it came
                const late = performance.now() - event.timeStamp;
                if (taps.isStray(Time.now() - late, at)) event.stopImmediatePropagation();
            },
            true,
        );
        for (const touch of ["pointerdown", "pointermove", "pointerup", "pointercancel"] as const)
            addEventListener(touch, event => !event.isPrimary && event.stopImmediatePropagation(), true);
        // a touch that the system takes for itself ends without a tap
        addEventListener("pointercancel", ({ isPrimary, pointerId, pointerType }) =>
            dispatchEvent(new PointerEvent("pointerup", { isPrimary, pointerId, pointerType, clientX: AWAY, clientY: AWAY })),
        );
        for (const first of ["pointerdown", "pointerup", "touchend", "keydown"]) addEventListener(first, () => Sounds.unlock(), true);
        document.addEventListener("visibilitychange", () => (document.hidden ? Sounds.pause() : Sounds.resume()));
    }

    /** Asks for the next frame first, so that an error in one does not stop the game. */
    private run(): void {
        const frame = (now: number): void => {
            requestAnimationFrame(frame);
            if (!this.clock.advance(now) || TextureMemory.isAwaited) return;
            this.draw();
            Ticker.system.update(now);
            if (++this.drawn % TIDY === 0) TextureMemory.tidy();
        };
        requestAnimationFrame(frame);
    }

    /** Until there is something to see, a weak phone has better things to do. */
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

/** Textures that cache drawn nodes are empty after the WebGL context was lost. */
function redraw(node: Container): void {
    if (node.isCachedAsTexture) node.updateCacheTexture();
    for (const child of node.children) redraw(child);
}
