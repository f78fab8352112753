/*
 * Checks the pets: loading and saving, experience, the share in the lord's rating, and the altars.
 * It runs on small tables of its own, so the expected numbers can be worked out from the rows
 * below. The tests on pets go through the lord's pet collection or PetUtils, the one on altars
 * through PetAltarProxy.
 */
import { beforeEach, expect, test } from "vitest";
import { Pet } from "../../../src/config/ids/Pet";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { PetAltarProxy } from "../../../src/model/pet/PetAltarProxy";
import { PetUtils } from "../../../src/model/pet/PetUtils";
import { startModel } from "../../worlds/model";

/**
 * Shared by both kinds, so that they differ in nothing but their id. The 100 at the head of
 * att_list is the hp from which the loading test works out its values.
 */
const PET = {
    skill_id: 101,
    att_list: "100&10&8&6&5&1.5&1.5&5&5&1&1&60&100",
    soul_list: "1&2&3&4",
    grow_list: "1000&1",
    flair_list: "1000&1",
    latent_list: "1000&1",
    talent_list: "1000&1",
    hatch_list: "1000&1",
};

/**
 * The tests lean on these rows: the 3 in PET_MAX_LEVEL is where a pet of star 0 stops, a soul's
 * first 7 is the attack gained at its level 1, and altar times of 1 and 10 are minutes.
 */
const tables = {
    define: [{ key: "PET_MAX_LEVEL", value: "3&100" }],
    role: [101, 184, 185].map(id => ({ id, name: `宠物${id}`, skin_id: 1, icon_id: 1 })),
    pet: [
        { id: 184, ...PET },
        { id: 185, ...PET },
    ],
    pet_grow: [0, 1, 2, 3, 4, 5].map(quality => ({ quality, normal: "80&100", var: "150&150" })),
    pet_soul: [1, 2, 3, 4].map(id => ({ id, att_id: 4, att_list: "7&9", level_list: "1&1", need_list: "1000&1;1000&1" })),
    pet_latent: [{ id: 1, att_id: 3, min: 1, max: 20, per: 1 }],
    pet_altar: [
        { id: 1, need: "1&1", time: 1 },
        { id: 2, need: "2&0", time: 10 },
    ],
};

beforeEach(() => startModel({ tables }));

const pets = () => LordProxy.instance.vo.pet;

/** Position by position as in a save: flairs 500, growth 150. */
const record = (id: number, level: number, ...rest: (number | string | null)[]) => [
    id,
    2,
    1,
    level,
    1,
    30,
    1,
    150,
    500,
    500,
    500,
    500,
    2,
    ...rest,
];

test("a pet comes back from the save with the values that it had", () => {
    const whole = record(184, 10, "101&2", "1&1&10", "2&1", 1, 1, 1, 5);
    // The short record has null lists and lacks the last four numbers. It must load all the same,
    // and saving fills the end with zeros. The record of 999 has no row and is dropped.
    const short = record(184, 10, null, null, null);
    pets().loadData = [whole, short, record(999, 1, null, null, null)];
    const [first, second] = pets().list;
    expect(pets().saveData).toEqual([whole, [...short, 0, 0, 0, 0]]);
    // 100 × 10 levels × flair 500 × growth 150, then 10 percent of a latent.
    expect([second.hp.v, first.hp.v, first.attack.v - second.attack.v]).toEqual([1500, 1650, 7]);
});

// In the second row the first level costs 290 and the next 560. 10,000 % 560 is 480, which is what
// stays when the lord's level stops the pet.
test.each([
    { case: "at the lord's level gains nothing", lord: 1, star: 1, level: 1, exp: 50, gained: false },
    { case: "stops at the lord's level and keeps less than a level", lord: 2, star: 1, level: 2, exp: 10_000 % 560, gained: true },
    { case: "stops at its star's level and keeps nothing", lord: 50, star: 0, level: 3, exp: 0, gained: true },
])("a pet $case", ({ lord, star, level, exp, gained }) => {
    LordProxy.instance.vo.level.setv(lord);
    const pet = PetUtils.create(Pet.QILIN);
    pet.star.setv(star);
    pet.curExp.setv(50);
    // The 50 already there and 290 - 50 make exactly the first level, which leaves 10,000 for the
    // levels after it. A pet that cannot rise returns false and keeps its 50.
    expect(pet.addExp(290 - 50 + 10_000)).toBe(gained);
    expect([pet.level.v, pet.curExp.v]).toEqual([level, exp]);
});

test("only the best of each kind counts for the lord's rating", () => {
    for (const [id, br] of [
        [184, 500],
        [184, 800],
        [185, 300],
        [184, 700],
    ]) {
        const pet = PetUtils.create(id);
        pet.br.setv(br);
        pets().addNew(pet);
    }
    // 800 is the best of kind 184 and 300 the best of 185, which makes 1100. A kind the lord does
    // not own counts as 0.
    expect([pets().totalBR, pets().getMaxBr(184), pets().getMaxBr(1)]).toEqual([1100, 800, 0]);
    // The pets were added as 184, 184, 185, 184, so the list groups them by kind and does not keep
    // the order of arrival.
    expect(pets().list.map(pet => pet.roleInfo.id)).toEqual([184, 184, 184, 185]);
});

test("an altar runs on while the player is away, up to its time", () => {
    const altars = PetAltarProxy.instance;
    // The negative time is raised to 1, and the record of altar 9, which has no row, is dropped.
    altars.loadData = "1&184&80&-5|2&185&50&100|9&184&1&1";
    expect(altars.saveData).toBe("1&184&80&1|2&185&50&100");
    // Altar 1 would reach 101 seconds but is held at its 60 and can be broken. Altar 2 goes from
    // 100 to 200 of its 600 and cannot.
    altars.countOffline(100);
    expect(altars.list.map(altar => [altar.curTime.v, altar.canBreak])).toEqual([
        [60, true],
        [200, false],
    ]);
    altars.loadData = null;
    expect(altars.saveData).toBeNull();
});
