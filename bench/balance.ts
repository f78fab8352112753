// Are the battles as hard as they should be? node run.mjs bench/balance.ts 101-108 312 hell1-20 dungeon6-9 tower1 ambush1-5 realm101 war1-20 [level=-4] [times=10] [draws=0] [folded=1]
// prints how many were won, how long they took and the heroes' remaining health; `level` is added to the battle's intended level.
// In the first hour (101-108, hell1-8) a new player fights, who has what it gives until then: with the first ten draws, or without
// (`draws=0`). With `level`, also 0, it is a player of that level there too.
// With `folded` the heroes of missions and floors are sent in and nothing more is done: from mission 102 on that should hardly ever win
// for newcomers, nor for players, who come some levels early (`level=-5`).
import "../test/setup";

const { openField } = await import("../test/worlds/field");
const { startPlayer } = await import("../test/worlds/player");
const { isFirstHour, startNewcomer } = await import("../test/worlds/newcomer");
const { playBarracks, playMission } = await import("../test/mission/mission");
const { playFloor } = await import("../test/mission/floor");
const { playDungeon } = await import("../test/mode/fuben/dungeon");
const { playAmbush } = await import("../test/mode/fjz/ambush");
const { openStage } = await import("../test/mode/realm/stage");
const { openWar } = await import("../test/mode/farwar/openWar");
const { FubenProxy } = await import("../src/model/fuben/FubenProxy");
const { UnlockProxy } = await import("../src/model/unlock/UnlockProxy");
const { hellLevel, missionLevel, realmLevel, warLevel } = await import("../content/tables/curves");

const words = process.argv.slice(3);
const option = (name: string, usual: number): number => Number(words.find(word => word.startsWith(`${name}=`))?.split("=")[1] ?? usual);
const times = option("times", 5);
const beside = option("level", 0);
const draws = option("draws", 1);
const hasLevel = words.some(word => word.startsWith("level="));
const folded = option("folded", 0) > 0;

interface Fight {
    name: string;
    level: number;
    play(chance: number): { won: boolean; seconds: number; left: number };
}

/** The locations of the dungeons' battles; the quiz has none. */
const BATTLES = [0, 100, 0, 101, 102, 103, 104, 105, 106, 107, 108, 109, 110];

const game = await openField();
const fights = words
    .filter(word => !word.includes("="))
    .flatMap(word => {
        const [, kind, first, last = first] = /^([a-z]*)(\d+)-?(\d+)?$/.exec(word)!;
        const fight = { "": mission, hell: floor, dungeon, tower, ambush, realm, war }[kind]!;
        return Array.from({ length: Number(last) - Number(first) + 1 }, (_, i) => fight(Number(first) + i));
    });

function mission(id: number): Fight {
    return { name: String(id), level: missionLevel(Math.floor(id / 100), id % 100), play: chance => playMission(game, id, chance, folded) };
}

function floor(id: number): Fight {
    return { name: `hell${id}`, level: hellLevel(id), play: chance => playFloor(game, id, chance, folded) };
}

/** The first battle of a dungeon, as early as it opens. */
function dungeon(id: number): Fight {
    const { name, openID } = FubenProxy.instance.getVO(id)!.baseInfo;
    const opened = UnlockProxy.instance.list.find(({ baseInfo }) => baseInfo.id === openID)!.baseInfo.openID;
    return { name, level: hellLevel(opened), play: chance => playDungeon(game, BATTLES[id], 1, chance) };
}

/** A level of the ambush, for whom it has just opened. */
function ambush(id: number): Fight {
    return { name: `ambush${id}`, level: hellLevel(27), play: chance => playAmbush(game, id, chance) };
}

/** The signal tower of an area. */
function tower(area: number): Fight {
    return { name: `tower${area}`, level: missionLevel(area, area === 1 ? 8 : 10), play: chance => playDungeon(game, 2, area, chance) };
}

function realm(id: number): Fight {
    const level = realmLevel(Math.floor(id / 100), id % 100);
    return { name: `realm${id}`, level, play: chance => playBarracks(game, () => openStage(id), chance) };
}

function war(stage: number): Fight {
    return { name: `war${stage}`, level: warLevel(stage), play: chance => playBarracks(game, () => openWar(stage), chance) };
}

const start = performance.now();
let seconds = 0;
for (const { name, level, play } of fights) {
    const station = Number(name.replace("hell", ""));
    const battles = Array.from({ length: times }, (_, i) => {
        if (isFirstHour(station) && !hasLevel) startNewcomer(station, draws > 0);
        else startPlayer(Math.max(1, level + beside));
        return play(i + 1);
    });
    const mean = (won: boolean, value: (battle: (typeof battles)[number]) => number): number => {
        const list = battles.filter(battle => battle.won === won);
        return Math.round(list.reduce((sum, battle) => sum + value(battle), 0) / list.length);
    };
    const won = battles.filter(battle => battle.won).length;
    const victory = won ? `, in ${mean(true, one => one.seconds)} s with ${mean(true, one => 100 * one.left)} % health left` : "";
    const defeat = won < times ? `; lost after ${mean(false, one => one.seconds)} s` : "";
    console.log(`${name} (level ${Math.round(level)}): won ${won} of ${times}${victory}${defeat}`);
    seconds += battles.reduce((sum, battle) => sum + battle.seconds, 0);
}
console.log(`${Math.round((1000 * seconds) / (performance.now() - start))} times as fast as played`);
process.exit();
