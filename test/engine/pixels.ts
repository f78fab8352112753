import "pixi.js/filters";
import { Application, ColorMatrixFilter, Container, Sprite, Texture } from "pixi.js";
import { ClipFactory } from "../../src/engine/ClipFactory";
import { setFx } from "../../src/engine/fx";
import { Image } from "../../src/engine/Image";
import { installFx } from "../../src/engine/installFx";
import { MovieClip } from "../../src/engine/MovieClip";
import { Picture } from "../../src/engine/Picture";
import type { ClipAtlas } from "../../src/engine/ResourceList";
import { Screen } from "../../src/engine/Screen";
import { Scroller } from "../../src/engine/Scroller";
import { tapOnce } from "../../src/engine/SecondTap";
import { Stage } from "../../src/engine/Stage";
import { TextInput } from "../../src/engine/TextInput";
import { TextureMemory } from "../../src/engine/TextureMemory";

/** Runs in the page: the colours of four squares, as they are, white, half white and grey. */
export async function colours(): Promise<number[][]> {
    installFx();
    const app = new Application();
    await app.init({ width: 40, height: 10, preference: "webgl", backgroundColor: 0 });
    const squares = [0, 1, 2, 3].map(i => {
        const square = new Sprite({ texture: Texture.WHITE, tint: 0xff0000, x: i * 10, width: 10, height: 10 });
        return app.stage.addChild(square);
    });
    setFx(squares[1], 1);
    setFx(squares[2], 0.5);
    setFx(squares[3], 0, 1);
    const { pixels } = app.renderer.extract.pixels({ target: app.stage });
    return [5, 15, 25, 35].map(x => [...pixels.slice((5 * 40 + x) * 4, (5 * 40 + x) * 4 + 3)]);
}

/** Runs in the page: the colours of a figure's left foot and head, and of what stands beside it, under a filter that makes all green. */
export async function filtered(): Promise<number[][]> {
    const app = new Application();
    await app.init({ width: 40, height: 40, preference: "webgl", backgroundColor: 0 });
    const atlas: ClipAtlas = { scale: 1, frames: [[0, 0, 10, 20, -5, -20]], clips: { stand: [0] } };
    const figure = app.stage.addChild(new MovieClip(new ClipFactory(atlas, Texture.WHITE).clip()));
    const green = new ColorMatrixFilter();
    green.matrix = [0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0];
    figure.filters = [green];
    figure.position.set(20, 30);
    const { pixels } = app.renderer.extract.pixels({ target: app.stage, frame: app.screen });
    const at = (x: number, y: number) => [...pixels.slice((y * 40 + x) * 4, (y * 40 + x) * 4 + 3)];
    return [at(16, 28), at(20, 12), at(28, 28)];
}

/** Runs in the page: the colour of a picture with white stripes, one in eight, drawn at an eighth of its size. */
export async function shrunk(): Promise<number[][]> {
    const app = new Application();
    await app.init({ width: 8, height: 8, preference: "webgl", backgroundColor: 0 });
    const canvas = document.createElement("canvas");
    canvas.width = canvas.height = 64;
    const pen = canvas.getContext("2d")!;
    pen.fillRect(0, 0, 64, 64);
    pen.fillStyle = "#fff";
    for (let x = 3; x < 64; x += 8) pen.fillRect(x, 0, 1, 64);
    const picture = new Image(Texture.from(canvas));
    picture.width = picture.height = 8;
    app.stage.addChild(picture);
    const { pixels } = app.renderer.extract.pixels({ target: app.stage, frame: app.screen });
    const at = 4 * (4 * 8 + 4);
    return [[...pixels.slice(at, at + 3)]];
}

/** Runs in the page: the colour of a half transparent picture that was uploaded in advance, and again after its texture was freed. */
export async function freed(): Promise<number[][]> {
    const app = new Application();
    await app.init({ width: 8, height: 8, preference: "webgl", backgroundColor: 0 });
    TextureMemory.open(app.renderer);
    const canvas = document.createElement("canvas");
    canvas.width = canvas.height = 8;
    const pen = canvas.getContext("2d")!;
    pen.fillStyle = "rgba(255, 0, 0, 0.5)";
    pen.fillRect(0, 0, 8, 8);
    const picture = await Picture.of(await new Promise(done => canvas.toBlob(file => done(file!))), 1);
    await TextureMemory.take([picture]);
    app.stage.addChild(new Sprite(new Texture({ source: picture })));
    const colour = (): number[] => [...app.renderer.extract.pixels({ target: app.stage, frame: app.screen }).pixels.slice(0, 3)];
    const before = colour();
    picture.unload();
    return [before, colour()];
}

/** Runs in the page: the player touches a text field. */
export async function type(): Promise<void> {
    if (!Stage.root.children.length) {
        await new Screen().open();
        Stage.root.addChild(new TextInput()).resize(200, 40);
    }
    TextInput.keyboard!.open(Stage.root.children[0] as TextInput);
}

/** Runs in the page after `type`: tells what a node hears while the test touches it. `listed`: it is in a list, and a second tap of it is ignored. */
export async function listen(listed = false): Promise<string[]> {
    const heard: string[] = [];
    const node = Stage.root.addChild(new Sprite({ texture: Texture.WHITE, width: 100, height: 100, y: 200, eventMode: "static" }));
    if (listed) {
        const scroller = Stage.root.addChild(new Scroller());
        scroller.y = node.y;
        scroller.resize(100, 100);
        scroller.viewport = node;
        tapOnce(node);
    }
    for (const event of ["pointerdown", "pointerup", "pointerupoutside", "pointertap"]) node.on(event, () => heard.push(event));
    await new Promise(requestAnimationFrame);
    return heard;
}

/** Runs in the page after `type`: the browser fills in a login while its password is written; then the player writes a letter. */
export async function fillIn(): Promise<unknown> {
    const [account, password, letter] = [new TextInput(), new TextInput({ masked: true }), new TextInput()];
    account.form = password.form = [account, password];
    const window = Stage.root.addChild(new Container());
    window.addChild(account, password);
    Stage.root.addChild(letter);
    const active = (): HTMLInputElement => document.activeElement as HTMLInputElement;
    TextInput.keyboard!.open(password);
    const { form } = active();
    const elements = [...form!.elements] as HTMLInputElement[];
    for (const element of elements) {
        element.value = "liubei";
        for (const event of element === active() ? ["input"] : ["focus", "input", "blur"]) element.dispatchEvent(new Event(event));
    }
    const isKept = active().type === "password";
    TextInput.keyboard!.open(letter);
    window.visible = false;
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    const [kinds, texts] = [elements.map(({ autocomplete }) => autocomplete), [account.text, password.text]];
    return { kinds, texts, isKept, isShared: elements.includes(active()), isLeft: form!.isConnected };
}
