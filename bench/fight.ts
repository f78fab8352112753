// Who wins? node run.mjs bench/fight.ts "hero:601&army:108*10&enemy:231*20&level=20" 20
import "../test/setup";

const { openField, fight } = await import("../test/worlds/field");
const [text = "hero:601,602&army:108*10&enemy:231*20", times = "10"] = process.argv.slice(3);

const game = await openField();
const start = performance.now();
/**
 * The last argument runs from 1 upwards, so every fight of a series gets a different number and
 * the next call repeats the same ones.
 */
const fights = Array.from({ length: Number(times) }, (_, i) => fight(game, text, i + 1));
const took = (performance.now() - start) / 1000;
const percent = (share: number): string => `${Math.round(100 * share)} %`;
for (const [winner, name] of [[0, "ours win"] as const, [1, "theirs win"] as const, [null, "nobody wins"] as const]) {
    const won = fights.filter(one => one.winner === winner);
    // An outcome that never happened has no shortest or longest fight, and its mean would divide
    // by zero.
    if (!won.length) continue;
    const seconds = won.map(one => one.seconds).sort((a, b) => a - b);
    const left = won.reduce((sum, one) => sum + one.left, 0) / won.length;
    const span = `${Math.round(seconds[0])} to ${Math.round(seconds[seconds.length - 1])} s`;
    console.log(`${name} ${won.length} of ${fights.length}: in ${span}, with ${percent(left)} of their health left`);
}
const played = fights.reduce((sum, one) => sum + one.seconds, 0);
// Game time over real time: ten fights of 60 s, done in 2 s, make 300.
console.log(`${Math.round(played / took)} times as fast as played`);
process.exit();
