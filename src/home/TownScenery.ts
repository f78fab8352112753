import { Container } from "pixi.js";
import { AssetDict } from "../core/load/AssetDict";
import { Button } from "../engine/Button";
import { Image } from "../engine/Image";
import { MovieClip } from "../engine/MovieClip";
import { Tween } from "../engine/Tween";
import type { HomeUI } from "./HomeUI";

/** Positions of the glints on the river, and the frame at which each clip starts. */
const GLINTS: [x: number, y: number, ahead: number][] = [
    [60, 186, 0],
    [240, 152, 22],
    [420, 150, 41],
    [720, 150, 9],
    [840, 151, 33],
    [1040, 149, 16],
    [1230, 150, 50],
];
/** y, scale, seconds to cross the town, and seconds already flown at the start. */
const CRANES: [y: number, size: number, seconds: number, ahead: number][] = [
    [84, 0.9, 48, 16],
    [96, 0.7, 48, 14.6],
    [66, 0.62, 63, 50],
];
/** x of the smoking chimneys on the far bank. */
const HEARTHS = [152, 566, 1012];
const [LEFT, RIGHT] = [-60, 1340];

/** Animated decoration of the town: banners, fires, smoke, glints on the river, petals and cranes. */
export class TownScenery {
    private readonly clips = AssetDict.getFac("SEQ_TOWN")!;

    constructor({ groupMain, btnTavern, btnBarrack, btnUnion, btnFuben, btnDoor, btnMake }: HomeUI) {
        const far = new Container();
        const near = new Container();
        far.eventMode = near.eventMode = "none";
        const town = groupMain.parent!;
        town.addChildAt(far, town.getChildIndex(groupMain));
        town.addChildAt(near, town.getChildIndex(groupMain) + 1);

        for (const [x, y, ahead] of GLINTS) this.addClip("glint", far, x, y, ahead);
        for (const x of HEARTHS) this.addParticles("PARTICLE_TOWN_SMOKE", far, x, 92);
        for (const crane of CRANES) this.addCrane(far, ...crane);
        this.addParticles("PARTICLE_TOWN_PETAL", near, 0, 0);

        this.addClip("banner0", btnTavern, 54, 2);
        this.addClip("banner1", btnBarrack, -76, 4, 9);
        this.addClip("banner2", btnUnion, -66, 4, 18);
        this.addClip("fire", btnFuben, -43, -21);
        this.addClip("fire", btnFuben, 43, -21, 7);
        this.addParticles("PARTICLE_TOWN_SMOKE", btnMake, 22, -104);
        this.addSwirl(btnDoor, 0, -62);
    }

    private addClip(name: string, parent: Container, x: number, y: number, ahead = 0): MovieClip {
        const clip = add(new MovieClip(this.clips.clip(name)), parent, x, y);
        clip.play();
        clip.showFrame(1 + ahead);
        return clip;
    }

    private addParticles(name: string, parent: Container, x: number, y: number): void {
        add(AssetDict.createParticle(name), parent, x, y).start();
    }

    private addCrane(parent: Container, y: number, size: number, seconds: number, ahead: number): void {
        const x = LEFT + ((RIGHT - LEFT) * ahead) / seconds;
        const crane = this.addClip("crane", parent, x, y, Math.round(ahead * 7) % 20);
        crane.scale.set(size);
        Tween.get(crane, { loop: true })
            .to({ x: RIGHT }, 1000 * (seconds - ahead))
            .to({ x: LEFT }, 0)
            .to({ x }, 1000 * ahead);
    }

    private addSwirl(parent: Container, x: number, y: number): void {
        const swirl = add(new Image("TOWN_SWIRL_png"), parent, x, y);
        swirl.pivot.set(swirl.width / 2, swirl.height / 2);
        Tween.get(swirl, { loop: true }).to({ angle: 360 }, 9000).to({ angle: 0 }, 0);
    }
}

/** Takes town coordinates; for a building they are converted to the coordinates of its button. */
function add<T extends Container>(node: T, parent: Container, x: number, y: number): T {
    if (parent instanceof Button) node.position.set(x - parent.x, y - parent.y);
    else node.position.set(x, y);
    node.eventMode = "none";
    return parent.addChild(node);
}
