import { Container, Sprite, type Texture } from "pixi.js";
import { Random } from "./Random";
import { Stage } from "./Stage";

type Range = [from: number, to: number];

/** The "_json" part of a particle system; angles in degrees, times in seconds, lengths in stage units. */
export interface ParticleSettings {
    /** New particles a second, and the largest number at once. */
    rate: number;
    most: number;
    life: Range;
    /** Where they start, relative to the system's position. */
    area: { x: number; y: number; w: number; h: number };
    /** 0 to the right, 90 down. */
    direction: Range;
    speed: Range;
    gravity?: { x: number; y: number };
    /** Sideways swaying, such as of leaves: its width, and the seconds for one swing. */
    sway?: { far: number; time: number };
    turn?: Range;
    size: Range;
    /** Share of the size at the end of the life. */
    shrink?: number;
    /** Values at equal intervals of the life. */
    alpha: number[];
    colours?: string[];
    add?: boolean;
    /** Seconds that are simulated before the start. */
    ahead?: number;
}

interface Particle {
    sprite: Sprite;
    age: number;
    life: number;
    x: number;
    y: number;
    speedX: number;
    speedY: number;
    turn: number;
    size: number;
    phase: number;
}

const between = ([from, to]: Range): number => from + Random.next() * (to - from);

/** Particle effects: rain, snow, leaves and sparks. */
export class Particles extends Container {
    private readonly live: Particle[] = [];
    private readonly spare: Particle[] = [];
    private due = 0;
    private emitting = false;

    constructor(
        private readonly texture: Texture,
        private readonly settings: ParticleSettings,
    ) {
        super();
        this.eventMode = "none";
    }

    start(): void {
        this.stop();
        this.emitting = true;
        for (let time = this.settings.ahead ?? 0; time > 0; time -= 0.1) this.step(0.1);
        Stage.on("frame", this.advance, this);
    }

    /** Stops creating particles; the existing ones live on unless `now` is set. */
    stop(now = false): void {
        this.emitting = false;
        if (now) while (this.live.length) this.remove(0);
        if (!this.live.length) Stage.off("frame", this.advance, this);
    }

    onLeave(): void {
        Stage.off("frame", this.advance, this);
    }

    onEnter(): void {
        if (!this.emitting && !this.live.length) return;
        Stage.off("frame", this.advance, this);
        Stage.on("frame", this.advance, this);
    }

    private advance(ms: number): void {
        this.step(ms / 1000);
        if (!this.emitting && !this.live.length) this.stop();
    }

    private step(seconds: number): void {
        if (this.emitting) this.due += this.settings.rate * seconds;
        for (; this.due >= 1; this.due--) if (this.live.length < this.settings.most) this.add();
        for (let i = this.live.length - 1; i >= 0; i--) if (!this.move(this.live[i], seconds)) this.remove(i);
    }

    private add(): void {
        const { settings } = this;
        const one = this.spare.pop() ?? ({ sprite: this.addChild(new Sprite({ texture: this.texture, anchor: 0.5 })) } as Particle);
        const angle = (between(settings.direction) * Math.PI) / 180;
        const speed = between(settings.speed);
        one.age = 0;
        one.life = between(settings.life);
        one.x = settings.area.x + Random.next() * settings.area.w;
        one.y = settings.area.y + Random.next() * settings.area.h;
        one.speedX = Math.cos(angle) * speed;
        one.speedY = Math.sin(angle) * speed;
        one.turn = settings.turn ? (between(settings.turn) * Math.PI) / 180 : 0;
        one.size = between(settings.size);
        one.phase = Random.next() * Math.PI * 2;
        one.sprite.rotation = settings.turn ? one.phase : angle;
        one.sprite.blendMode = settings.add ? "add" : "normal";
        if (settings.colours) one.sprite.tint = settings.colours[Math.floor(Random.next() * settings.colours.length)];
        this.live.push(one);
    }

    private move(one: Particle, seconds: number): boolean {
        one.age += seconds;
        const part = one.age / one.life;
        if (part >= 1) return false;
        const { gravity, sway, shrink = 1, alpha } = this.settings;
        if (gravity) {
            one.speedX += gravity.x * seconds;
            one.speedY += gravity.y * seconds;
        }
        one.x += one.speedX * seconds;
        one.y += one.speedY * seconds;
        const { sprite } = one;
        sprite.position.set(one.x + (sway ? Math.sin(one.phase + (one.age / sway.time) * Math.PI * 2) * sway.far : 0), one.y);
        sprite.rotation += one.turn * seconds;
        sprite.scale.set(one.size * (1 + (shrink - 1) * part));
        const at = part * (alpha.length - 1);
        const step = Math.floor(at);
        sprite.alpha = alpha[step] + ((alpha[step + 1] ?? alpha[step]) - alpha[step]) * (at - step);
        return true;
    }

    private remove(index: number): void {
        const one = this.live[index];
        this.live[index] = this.live[this.live.length - 1];
        this.live.pop();
        // Changing `visible` would make the renderer rebuild the draw list of the whole scene.
        one.sprite.alpha = 0;
        this.spare.push(one);
    }
}
