// Are the battles as hard as they should be? node run.mjs bench/balance.ts 101-108 312 hell1-20 [level=-4] [times=10]
import "../test/setup";

const { openField } = await import("../test/battle/field");
const { startPlayer } = await import("../test/mission/player");
const { playMission } = await import("../test/mission/mission");
const { playFloor } = await import("../test/mode/hell/floor");
const { hellLevel, missionLevel } = await import("../content/tables/curves");

const words = process.argv.slice(3);
const option = (name: string, usual: number): number => Number(words.find(word => word.startsWith(`${name}=`))?.split("=")[1] ?? usual);
const times = option("times", 5);
const ahead = option("level", 0);
const wanted = words
    .filter(word => !word.includes("="))
    .flatMap(word => {
        const hell = word.startsWith("hell");
        const [from, to = from] = word.replace("hell", "").split("-").map(Number);
        return Array.from({ length: to - from + 1 }, (_, i) => ({ id: from + i, hell }));
    });

const game = await openField();
const start = performance.now();
let played = 0;
for (const { id, hell } of wanted) {
    const level = hell ? hellLevel(id) : missionLevel(Math.floor(id / 100), id % 100);
    const battles = Array.from({ length: times }, (_, i) => {
        startPlayer(Math.max(1, level + ahead));
        return hell ? { ...playFloor(game, id, i + 1), soldiers: 0 } : playMission(game, id, i + 1);
    });
    const won = battles.filter(battle => battle.won);
    const mean = (list: typeof battles, value: (one: (typeof battles)[number]) => number) =>
        Math.round(list.reduce((sum, one) => sum + value(one), 0) / (list.length || 1));
    played += battles.reduce((sum, { seconds }) => sum + seconds, 0);
    console.log(
        `${hell ? "hell " : ""}${id} λ${Math.round(level)}: won ${won.length}/${times}, ${mean(won, one => one.seconds)} s, health ${mean(won, one => 100 * one.left)} %, ` +
            `soldiers ${mean(battles, one => one.soldiers)}; lost after ${mean(
                battles.filter(one => !one.won),
                one => one.seconds,
            )} s`,
    );
}
console.log(`${Math.round((1000 * played) / (performance.now() - start))} times as fast as played`);
process.exit();
