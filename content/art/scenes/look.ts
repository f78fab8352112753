/*
 * Paints chosen scenes to PNG from the command line. Ground and figures are painted apart at the
 * same zoom and then laid together, so the figures can be left out when the size is measured. One
 * pass of the loop handles one scene.
 */
import { mkdir } from "node:fs/promises";
import sharp from "sharp";
import { contourAt } from "../figures/atlas";
import { group, picture, place } from "../figures/draw/svg";
import { ALL_SKINS, stageSize } from "../figures/facts";
import { rigOf } from "../figures/rig";
import { paint } from "../paint";
import { svg } from "../svg";
import { wholeGuild } from "./guild";
import { SCENES as ALL } from "./pictures";
import { wholeTown } from "./town";

/**
 * The two added keys borrow the size of a plain background and replace only its draw.
 */
const SCENES: typeof ALL = { ...ALL, TOWN: { ...ALL.TOWN_BG_jpg, draw: wholeTown }, GUILD: { ...ALL.UNION_BG_jpg, draw: wholeGuild } };

/*
 * Renders scenes to pictures/ for looking at them, with figures in the size of the game:
 *   node run.mjs content/art/scenes/look.ts BATTLE_BG1_jpg 1 601@500,300 101@700,200
 */
const [keys, zoom = "1", ...people] = process.argv.slice(3);

await mkdir("pictures", { recursive: true });
/**
 * Patterns are tied to the start only, so MISSION_BG1 also picks MISSION_BG10_jpg.
 */
const found = Object.keys(SCENES).filter(key => keys.split(",").some(part => new RegExp(`^${part}`).test(key)));
for (const key of found) {
    const { w, h, draw } = SCENES[key];
    const start = performance.now();
    const ground = await paint(svg(w, h, draw()), Number(zoom), "png");
    // 601@500,300 becomes id 601 at x 500, y 300.
    const figures = people.map(text => {
        const [id, x, y] = text.split(/[@,]/).map(Number);
        const skin = ALL_SKINS.find(one => one.id === id)!;
        const size = stageSize(skin);
        return `<ellipse cx="${x}" cy="${y}" rx="15" ry="4" fill="#23331c" opacity=".3"/>${group(place(x, y, 0, size), rigOf(skin.look).draw("stand", 0, contourAt(size)))}`;
    });
    const over = await paint(picture(figures.join(""), { x: 0, y: 0, w, h }, 1), Number(zoom), "png");
    const whole = sharp(ground).composite(figures.length ? [{ input: Buffer.from(over) }] : []);
    await whole.png().toFile(`pictures/${key}.png`);
    // Measures the ground alone, without figures.
    const { length } = await sharp(ground).webp({ quality: 88 }).toBuffer();
    console.log(`pictures/${key}.png ${Math.round(performance.now() - start)} ms, ${Math.round(length / 1024)} KB as WebP`);
}
