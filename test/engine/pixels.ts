import { Application, Sprite, Texture } from "pixi.js";
import { setFx } from "../../src/engine/fx";
import { installFx } from "../../src/engine/installFx";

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
