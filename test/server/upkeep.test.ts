import { expect, test } from "vitest";
import { addCrowd } from "../../bench/crowd";
import { dayText } from "../../server/days";
import { Rules } from "../../server/Rules";
import { DEFAULTS } from "../../server/Settings";
import { World } from "../../server/World";
import { at } from "./Player";
import { tables } from "./tables";

const DAY = 86_400_000;
const PLAYERS = 1200;
const ROLES = "role friend";
const OLD = "mail session daily stat";

/** A server with many players, and the number of rows in each table. */
async function openWorld() {
    const clock = { now: at(15) };
    const world = new World(":memory:", { ...DEFAULTS, now: () => clock.now }, new Rules(tables));
    await addCrowd(world.store, PLAYERS, clock.now, dayText(clock.now));
    const count = (names: string) =>
        names.split(" ").map(table => world.store.get<{ n: number }>(`SELECT count(*) AS n FROM ${table}`)!.n / PLAYERS);
    return { world, clock, count };
}

test("what nobody can ask for any more goes, in steps; the rest stays", async () => {
    const { world, count } = await openWorld();
    expect(count(OLD)).toEqual([2, 2, 1, 1]);
    for (let round = 0; round < 2; round++) await world.upkeep.pass();
    expect(count(OLD)).toEqual([1, 1, 0, 0]);
    expect(count(`${ROLES} board`)).toEqual([1, 6, 4]);
    world.close();
});

test("a clock far ahead ends no login and no season, however long it is wrong", async () => {
    const { world, clock, count } = await openWorld();
    for (let round = 0; round < 2; round++) await world.upkeep.pass();
    const before = count("session board account mail");
    clock.now += 60 * DAY;
    await world.upkeep.pass();
    clock.now -= 60 * DAY;
    await world.upkeep.pass();
    expect(count("session board account mail settled")).toEqual([...before, 0]);
    clock.now += 60 * DAY;
    for (let round = 0; round < 3; round++) await world.upkeep.pass();
    expect(count("session board account")).toEqual(before.slice(0, 3));
    world.close();
});
