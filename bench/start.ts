// What loading the game takes on a phone: bytes and time.
import { existsSync, readFileSync, statSync } from "node:fs";
import { ConstData } from "../src/core/ConstData";
import type { ResourceList } from "../src/engine/ResourceList";
import { openPage } from "../test/page";
import { CLIENT, chunk, openGame, PLAYER } from "./client";
import { measurePhone } from "./phone";
import type { Visit } from "./visit";

/**
 * `visit` lives in the browser page, where bench/visit.ts puts it. Here the name serves for types
 * alone and may be used just inside callbacks given to `evaluate`.
 */
declare const visit: Visit;

const game = await openGame();

/** Kilobytes transferred for these files, each once. */
const weigh = (files: string[]): string => {
    // Where a Brotli copy lies beside a file, its size counts instead of the plain one. A file
    // that has neither throws and ends the run.
    const sizeOf = (file: string) => statSync(existsSync(`${CLIENT}/${file}.br`) ? `${CLIENT}/${file}.br` : `${CLIENT}/${file}`).size;
    return `${Math.round([...new Set(files)].reduce((sum, file) => sum + sizeOf(file), 0) / 1024)} KB`;
};
const list: ResourceList = JSON.parse(readFileSync(`${CLIENT}/resource/default.res.json`, "utf8"));
const filesOf = (...groups: string[]): string[] =>
    groups.flatMap(group => list.groups[group].map(key => `resource/${list.files[key].url}`));
const page = readFileSync(`${CLIENT}/index.html`, "utf8");
/**
 * Takes what the page itself links to below assets or resource, without a leading slash or a
 * query: `src="/assets/a.js?v=1"` gives "assets/a.js".
 */
const named = [...page.matchAll(/(?:href|src)="\/?((?:assets|resource)\/[^"?]+)/g)].map(([, file]) => file);
console.log(`start.bytes: ${weigh(["index.html", ...named, ...filesOf("title")])}`);
console.log(`home.bytes: ${weigh([chunk("town"), ...filesOf(...ConstData.GROUP_HOME.parts!)])}`);
console.log(`battle.bytes: ${weigh([chunk("battle"), ...filesOf(...ConstData.GROUP_BATTLE.parts!)])}`);

const browser = await openPage();
const visitor = await browser.newPage();
await game.enter(visitor);
// The callback runs in the page and cannot see variables from here, so PLAYER is passed as an
// argument. The account has to exist before the phone logs in with the same PLAYER below.
await visitor.evaluate(({ username, password }) => visit.enrol(username, password), PLAYER);
await visitor.close();
const login = JSON.stringify({ agree: 1, serverid: 1, channel: 0, ...PLAYER });
/**
 * `clock` is a ratio, so it is taken out before the loop prints the rest as milliseconds.
 */
const { clock, ...waits } = await measurePhone(browser, game.address, login, `/${chunk("visit")}`);
for (const [stage, ms] of Object.entries(waits)) console.log(`phone.${stage}.ms: ${ms.toFixed(0)} ms`);
console.log(`phone.clock: ${clock.toFixed(2)} times`);
await browser.close();
game.close();
process.exit();
