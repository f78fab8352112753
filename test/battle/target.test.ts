/*
 * Checks whom a unit finds: by preference, by nearness, within its reach, within an area and by
 * camp. Units are placed at chosen points in a fresh arena and TargetUtils is asked directly, with
 * no time running in between. Since searchFavour may choose among several candidates, `choices`
 * repeats it and compares the set of results.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { ConstRole } from "../../src/battle/ConstRole";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { TargetUtils } from "../../src/battle/target/TargetUtils";
import { type Arena, openArena } from "../worlds/arena";

let arena: Arena;
beforeEach(async () => {
    arena = await openArena();
});
afterEach(() => arena.game.close());

/** All units that the search can return. */
function choices(search: () => BaseRole | null): Set<BaseRole | null> {
    // Sixty searches make a missed candidate very unlikely: with two equal chances, one stays
    // unseen about 2 times in 2^60.
    return new Set(Array.from({ length: 60 }, search));
}

test("those in sight come first, else anyone who can be found", () => {
    const unit = arena.add(0, 1, 600, 200);
    const near = arena.add(1, 1, 700, 400);
    const far = [arena.add(1, 1, 1200, 200), arena.add(1, 2, 1300, 200)];
    expect(choices(() => TargetUtils.searchFavour(unit))).toEqual(new Set([near]));
    // AI_VOID takes the near unit out of the search, so the two that are out of sight become the
    // choice.
    near.changeStatus(ConstRole.AI_VOID);
    expect(choices(() => TargetUtils.searchFavour(unit))).toEqual(new Set(far));
    for (const other of far) other.kill = true;
    expect(TargetUtils.searchFavour(unit)).toBeNull();
    // Units passed over by the search are still listed in their camp, in the order they were
    // added.
    expect(TargetUtils.getCamp(1)).toEqual([near, ...far]);
});

test.each([
    { hunter: "soldiers by type", favour: 1, prey: 1 },
    { hunter: "one role", favour: 201, prey: 201 },
])("a hunter of $hunter goes past all others", async ({ favour, prey }) => {
    // The favour stands in the role table, so the arena is opened again with rows of its own.
    arena = await openArena({
        role: [
            { id: 1, name: "", skin_id: 1, icon_id: 1, favour },
            ...["2", "201", "4"].map(id => ({ id: Number(id), name: "", skin_id: 1, icon_id: 1, type: id === "201" ? 2 : 1 })),
        ],
    });
    const unit = arena.add(0, 1, 600, 200);
    // This unit is only 40 away, against 900 for the wanted one, so nearness alone would choose
    // it.
    arena.add(1, 4, 640, 200);
    const wanted = arena.add(1, prey, 1500, 200);
    expect(choices(() => TargetUtils.searchFavour(unit))).toEqual(new Set([wanted]));
    // The prey is found although it is still out of reach.
    expect(unit.isViewATK(wanted)).toBe(false);
});

// The limits count as within reach: for melee a height difference of 25 at 50 across still reaches
// and 26 does not; for ranged the same holds for 160 and 161 at 120 across.
test.each([
    { kind: "melee", id: 1, at: [50, 25], reaches: true },
    { kind: "melee", id: 1, at: [50, 26], reaches: false },
    { kind: "ranged", id: 3, at: [120, 160], reaches: true },
    { kind: "ranged", id: 3, at: [120, 161], reaches: false },
])("a $kind unit reaches $at: $reaches", ({ id, at: [dx, dy], reaches }) => {
    const unit = arena.add(0, id, 700, 200);
    const other = arena.add(1, 1, 700 + dx, 200 + dy);
    expect(unit.isViewATK(other)).toBe(reaches);
    expect(TargetUtils.collectRange(unit)).toEqual(reaches ? [other] : []);
});

test("the nearest in reach, of two the one who came first", () => {
    const unit = arena.add(0, 3, 700, 200);
    arena.add(1, 1, 800, 200);
    // 750 and 650 are both 50 away from the unit at 700, so the order of adding decides.
    const first = arena.add(1, 1, 750, 200);
    arena.add(1, 1, 650, 200);
    expect(TargetUtils.searchNear(unit)).toBe(first);
});

test("areas find only their camp; a turned unit changes it at once", () => {
    const [friend, enemy] = [arena.add(0, 1, 700, 200), arena.add(1, 1, 700, 250)];
    const centre = { x: 700, y: 200 };
    // Height counts fourfold in the ellipse: the enemy is 50 below the centre, so it needs a size
    // of 50 * 4 = 200, and 199 misses it.
    expect([TargetUtils.ellipseCamp(1, centre, 200), TargetUtils.ellipseCamp(1, centre, 199)]).toEqual([[enemy], []]);
    // The enemy is within 60 too, at a distance of 50, but belongs to the other camp.
    expect(TargetUtils.circleCamp(0, centre, 60)).toEqual([friend]);
    // Setting the camp moves the unit between the lists at once: it comes after the friend in camp
    // 0, and camp 1 is left empty.
    enemy.camp = 0;
    expect([TargetUtils.circleCamp(0, centre, 60), TargetUtils.hasCamp(1)]).toEqual([[friend, enemy], false]);
});
