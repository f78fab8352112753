/*
 * Renders the chosen clips of EFFECTS to bitmaps and pastes them onto one green PNG, so that many
 * effects can be looked over at once. Each clip becomes a row of its distinct stills. The loop
 * measures a row, collects its pictures in parts and its title and marks in titles, then moves
 * bottom down for the next row. The ground is built after the loop because its size is the final
 * right and bottom.
 */
import { mkdirSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp, { type OverlayOptions } from "sharp";
import { EFFECTS } from "./effects/all";
import { moments, still } from "./effects/make";
import { letters } from "./letters";

/*
 * Contact sheet of effects, written to pictures/effects.png: the frames of every clip in a row, each in its place over the ground.
 *   node run.mjs content/art/effectSheet.ts SKILL10,SEQ_HIT 1     all keys that begin so, and a zoom
 */
const [wanted = "", zoom = "0.5", name = "effects"] = process.argv.slice(3);
const size = Number(zoom);
/**
 * Several starts may be given with commas between them. One that ends in ! must match the whole
 * key: HIT! takes HIT but leaves out HIT_2.
 */
const keys = Object.keys(EFFECTS).filter(key =>
    wanted.split(",").some(start => (start.endsWith("!") ? key === start.slice(0, -1) : key.startsWith(start))),
);

const started = Date.now();
const rows = keys.flatMap(key =>
    Object.entries(EFFECTS[key].clips).map(([clip, data]) => ({
        title: `${key} ${clip}`,
        stills: [...new Set(moments(data))].map(moment => still(moment, size)),
    })),
);
const parts: OverlayOptions[] = [];
let bottom = 0;
let right = 0;
const titles: string[] = [];
for (const { title, stills } of rows) {
    const drawn = stills.slice(0, 30).map(still => ({ still, image: new Resvg(still.svg, { font: { loadSystemFonts: false } }).render() }));
    // One left and top for the whole clip keeps its frames in register, so movement from frame to
    // frame stays visible.
    const left = Math.min(...drawn.map(({ still }) => still.left));
    const top = Math.min(...drawn.map(({ still }) => still.top));
    const width = Math.max(...drawn.map(({ still, image }) => still.left + image.width)) - left + 4;
    const height = Math.max(...drawn.map(({ still, image }) => still.top + image.height)) - top + 4;
    const perRow = Math.max(1, Math.floor(1900 / width));
    drawn.forEach(({ still, image }, i) => {
        const x = (i % perRow) * width;
        // The 14 leaves room for the title above. With a width of 300 a line holds 6 pictures, so
        // i = 7 lands in column 1 of the second line.
        const y = bottom + 14 + Math.floor(i / perRow) * height;
        titles.push(`<circle cx="${x - left}" cy="${y - top}" r="2" fill="#c00"/><path d="M${x} ${y}V${y + height}" stroke="#7a9a4a"/>`);
        parts.push({ input: image.asPng(), left: Math.round(x + still.left - left), top: Math.round(y + still.top - top) });
        right = Math.max(right, x + width);
    });
    titles.push(`<path d="${letters(title.replace(/_/g, " "), 130, bottom + 11, { font: "print", size: 11 })}" fill="#203010"/>`);
    bottom += 18 + Math.ceil(drawn.length / perRow) * height;
}
const ground = `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.ceil(right)}" height="${Math.ceil(bottom)}"><rect width="100%" height="100%" fill="#92b85c"/>${titles.join("")}</svg>`;
mkdirSync("pictures", { recursive: true });
await sharp(Buffer.from(ground)).composite(parts).png({ palette: true }).toFile(`pictures/${name}.png`);
console.log(`${keys.length} effects, ${rows.reduce((sum, row) => sum + row.stills.length, 0)} pictures, ${Date.now() - started} ms`);
