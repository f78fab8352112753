/*
 * Serves the project with Vite, opens it in browser pages and prints one row of figures for each
 * chosen MP3. Four pages take names from one shared queue, and each runs `measure` from report.ts
 * inside the browser on the served file. Rows appear as measurements finish, not in the order of
 * the list.
 */
import { readdirSync, readFileSync } from "node:fs";
import { createServer } from "vite";
import { openPage } from "../../test/page";
import { OUT } from "../listOf";
import type { Report } from "./report";

// node run.mjs content/sound/measure.ts [BGM …]: measures sound files as a browser decodes them, all or those whose names contain a word.
const words = process.argv.slice(3);
const loops: Record<string, [seconds: number, shift: number]> = JSON.parse(readFileSync(`${OUT}/music/loops.json`, "utf8"));
const files = ["music", "audio"]
    .flatMap(folder => readdirSync(`${OUT}/${folder}`).map(file => `${folder}/${file}`))
    .filter(file => file.endsWith(".mp3") && (!words.length || words.some(word => file.includes(word))));

const vite = await createServer({ logLevel: "warn", server: { hmr: false, watch: null } });
const { port } = (await vite.listen()).config.server;
const browser = await openPage();
const text = (value: number, width = 6) => value.toFixed(1).padStart(width);
console.log("seconds    kB   loud   peak  start | to 200 Hz, 1, 3, 6 kHz, above");
await Promise.all(
    Array.from({ length: 4 }, async () => {
        const page = await browser.newPage();
        // The page must come from this server, or the absolute import path below would not lead to
        // it.
        await page.goto(`http://localhost:${port}/resource/music/loops.json`);
        // Nothing is awaited while a name is taken from the queue, so no two pages get the same
        // entry.
        for (let file = files.shift(); file; file = files.shift()) {
            const name = file.replace(/^.*\/|\.mp3$/g, "");
            // A file without an entry in loops.json is measured with 0 as its loop length.
            const call = `measure("/resource/${file}", ${loops[name]?.[0] ?? 0})`;
            const report = await page.evaluate<Report>(`import("/content/sound/report.ts").then(({ measure }) => ${call})`);
            const { seconds, kilobytes, loud, peak, start, bands } = report;
            const numbers = [text(seconds, 7), String(kilobytes).padStart(5), text(loud), text(peak), text(start)];
            console.log(`${numbers.join(" ")} |${bands.map(band => text(band)).join("")}  ${name}`);
        }
    }),
);
await browser.close();
await vite.close();
process.exit();
