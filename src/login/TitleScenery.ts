/*
 * Builds the moving layer over the title picture from fixed tables of positions. Children are
 * added from back to front, and each animation loops by itself, so nothing has to be called after
 * construction. `addGlints` is separate because its lights belong to another parent, which the
 * caller names.
 */
import { type Container, Graphics } from "pixi.js";
import { AssetDict } from "../core/load/AssetDict";
import { Box } from "../engine/Box";
import { Ease } from "../engine/Ease";
import { Image } from "../engine/Image";
import { MovieClip } from "../engine/MovieClip";
import { Tween } from "../engine/Tween";

/** Texture, position, and seconds to cross the stage. */
const CLOUDS: [key: string, x: number, y: number, seconds: number][] = [
    ["TITLE_CLOUD1_png", 10, 84, 110],
    ["TITLE_CLOUD2_png", 330, 12, 150],
    ["TITLE_CLOUD1_png", 720, 40, 125],
    ["TITLE_CLOUD2_png", 880, 130, 95],
];
const BEACONS = [113, 847];
const FLAGS = [50, 246, 676, 872];
/**
 * `side` becomes the horizontal scale: 1 shows the clip as drawn, -1 mirrors it.
 */
const HEROES: [x: number, y: number, side: 1 | -1][] = [
    [136, 474, 1],
    [262, 508, 1],
    [704, 508, -1],
    [836, 476, -1],
];
const GLINTS = [
    [262, 62],
    [512, 44],
    [690, 128],
    [402, 142],
];
/** x beyond both edges of the widest stage. */
const [LEFT, RIGHT] = [-480, 1220];

/** Animations over the title picture, in its coordinates: clouds, beacons, banners and waiting heroes. */
export class TitleScenery extends Box {
    /**
     * SEQ_TITLE must be loaded before this class is created, as each clip is taken from it.
     */
    private readonly clips = AssetDict.getFac("SEQ_TITLE")!;

    constructor() {
        super();
        this.eventMode = "none";
        for (const cloud of CLOUDS) this.addCloud(...cloud);
        for (const x of BEACONS) {
            // Smoke, fire and sparks are added in this order, so the flame stands before the smoke
            // and behind the sparks.
            this.addParticles("PARTICLE_TITLE_SMOKE", x, 236);
            this.addClip("fire", x, 268);
            this.addParticles("PARTICLE_TITLE_SPARK", x, 250);
        }
        // The offset keeps the banners out of step: they start at frames 1, 8, 15 and 22.
        for (const [i, x] of FLAGS.entries()) this.addClip(`flag${i}`, x, 332, 7 * i);
        for (const [i, [x, y, side]] of HEROES.entries()) {
            // The shadow is added before its hero, so that he stands on it.
            this.addChild(new Graphics().ellipse(x, y, 46, 10).fill({ color: 0x3a1808, alpha: 0.35 }));
            this.addClip(`hero${i}`, x, y, 9 * i).scale.x = side;
        }
    }

    /** Light that runs over the name of the game. */
    static addGlints(parent: Container): void {
        for (const [i, [x, y]] of GLINTS.entries()) {
            const glint = new Image("TITLE_GLINT_png");
            glint.anchor.set(0.5);
            glint.position.set(x, y);
            glint.scale.set(0);
            glint.eventMode = "none";
            parent.addChild(glint);
            // Each round lasts 900 * i + 350 + 450 + 4200 - 900 * i = 5000 ms, so the lights stay
            // 900 ms apart in every loop. The angle is reset while the scale is 0 and nothing can
            // be seen. The second wait stays positive up to index 4.
            Tween.get(glint, { loop: true })
                .wait(900 * i)
                .to({ scale: 1, angle: 60 }, 350, Ease.sineOut)
                .to({ scale: 0, angle: 120 }, 450, Ease.sineIn)
                .wait(4200 - 900 * i)
                .to({ angle: 0 }, 0);
        }
    }

    private addCloud(key: string, x: number, y: number, seconds: number): void {
        const cloud = new Image(key);
        cloud.position.set(x, y);
        this.addChild(cloud);
        // Time in proportion to distance keeps the speed even. The first cloud covers 1210 of 1700
        // in about 78.3 s and the remaining 490 in about 31.7 s, together its 110 s.
        const ms = (from: number, to: number): number => (1000 * seconds * (to - from)) / (RIGHT - LEFT);
        // Leaves on the right, jumps to the left edge and returns to its starting x, so the loop
        // closes without a visible jump.
        Tween.get(cloud, { loop: true }).to({ x: RIGHT }, ms(x, RIGHT)).to({ x: LEFT }, 0).to({ x }, ms(LEFT, x));
    }

    private addClip(name: string, x: number, y: number, ahead = 0): MovieClip {
        const clip = this.addChild(new MovieClip(this.clips.clip(name)));
        clip.position.set(x, y);
        clip.play();
        clip.showFrame(1 + ahead);
        return clip;
    }

    private addParticles(name: string, x: number, y: number): void {
        const particles = this.addChild(AssetDict.createParticle(name));
        particles.position.set(x, y);
        particles.start();
    }
}
