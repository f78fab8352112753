// Measures the state of a late player: all red dots of the home screen, and gathering the save document.
import type { Tables } from "../src/config/Tables";
import { MissionProxy } from "../src/model/campaign/MissionProxy";
import { DotChecker } from "../src/model/dot/DotChecker";
import { EquipProxy } from "../src/model/equip/EquipProxy";
import { GoodProxy } from "../src/model/good/GoodProxy";
import { GoodUtils } from "../src/model/good/GoodUtils";
import { HeroProxy } from "../src/model/hero/HeroProxy";
import { LordProxy } from "../src/model/lord/LordProxy";
import { RealmProxy } from "../src/model/realm/RealmProxy";
import { HonorProxy } from "../src/model/task/HonorProxy";
import { SevenProxy } from "../src/model/task/SevenProxy";
import { TaskProxy } from "../src/model/task/TaskProxy";
import { ConsultProxy } from "../src/model/town/ConsultProxy";
import { HellProxy } from "../src/model/unlock/HellProxy";
import { UnlockProxy } from "../src/model/unlock/UnlockProxy";
import { StoreProxy } from "../src/net/store/StoreProxy";
import { world } from "../test/worlds/features";
import { hero, role, startModel } from "../test/worlds/model";

const MISSIONS = 300;
const AREAS = 25;
const HEROES = Array.from({ length: 100 }, (_, i) => 101 + i);
const GOODS = Array.from({ length: 400 }, (_, i) => 1100 + i);
const PIECES = 300;
/**
 * Must stay even: `measure` takes the element at RUNS / 2, and half of an odd number is no index.
 */
const RUNS = 300;

/**
 * The ids are kept apart by range: heroes have 101 to 200, goods 1001 and 1100 to 1499, and the
 * goods that belong to a hero 3000 plus his id, so 3101 to 3200.
 */
const tables: Partial<Tables> = {
    ...world(MISSIONS, AREAS),
    role: HEROES.map(id => role(id, `英雄${id}`, id % 3, 1)).concat(role(201, "步兵", 0, 0)),
    hero: HEROES.map(id => hero(id, id % 4)),
    good: [
        { id: 1001, name: "元宝", label: 1 },
        ...GOODS.map(id => ({ id, name: `物品${id}`, label: 1 + (id % 3) })),
        ...HEROES.map(id => ({ id: 3000 + id, name: `信物${id}`, label: 4 })),
    ],
};

/** A player who has won, owns and wears everything. */
async function latePlayer(): Promise<void> {
    await startModel({ tables });
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(100);
    const { vo } = LordProxy.instance;
    vo.level.setv(90);
    for (const stage of [...MissionProxy.instance.list, ...RealmProxy.instance.list]) {
        stage.status.setv(1);
        stage.addStar(3);
    }
    // Ids from 2000 to 3000 are left out here. That range contains the equipment, which is made
    // piece by piece below.
    for (const { id } of GoodProxy.instance.configs) if (id < 2000 || id > 3000) GoodProxy.instance.addItem(id, 5, false);
    for (const id of HEROES) HeroProxy.instance.addEmploy(id, 3);
    // Goes round the seven ids 2001 to 2007, so piece 8 has id 2002. The `!` relies on the tables
    // having all seven.
    const newPiece = (i: number) => GoodUtils.createEquip(EquipProxy.instance.getInfo(2001 + (i % 7))!, 5);
    // Every slot gets a piece of its own from a new call, and the index of the slot decides which
    // of the seven ids it has.
    for (const one of vo.hero.list) for (const [i, slot] of one.body.list.entries()) slot.equip = newPiece(i);
    EquipProxy.instance.list = Array.from({ length: PIECES }, (_, i) => newPiece(i));
    LordProxy.instance.setUnion(true);
    // everything is claimed, so that searches for red dots do not end early
    for (const honor of HonorProxy.instance.list) honor.status.setv(1);
}

function checkHome(): boolean[] {
    // Finds the static getters of DotChecker whose names begin with "has", so a getter added there
    // later is measured without a change here. Methods have no `get` in their descriptor and are
    // passed over, which is why `hasNpcDot` is called by hand below.
    const dots = Object.entries(Object.getOwnPropertyDescriptors(DotChecker)).filter(([name, { get }]) => get && name.startsWith("has"));
    // A getter taken from its descriptor has lost its class, so DotChecker is handed back to it as
    // `this`.
    return dots.map(([, { get }]) => get!.call(DotChecker));
}

function measure(name: string, run: () => unknown): void {
    // Each run is timed by itself and the times are sorted as numbers. Without the comparison they
    // would be sorted as text, with 10 before 9.
    const times = Array.from({ length: RUNS }, () => {
        const start = performance.now();
        run();
        return performance.now() - start;
    }).sort((a, b) => a - b);
    // With 300 runs this is element 150, the upper of the two middle values. Unlike a mean, it
    // hardly moves when a few runs are slow.
    console.log(`${name}: ${times[RUNS / 2].toFixed(2)} ms`);
}

await latePlayer();
// An array evaluates all its entries, whereas a chain of `||` would stop at the first red dot and
// measure less.
measure("state.dots.ms", () => [
    ...checkHome(),
    DotChecker.hasNpcDot(1),
    DotChecker.hasNpcDot(2),
    ConsultProxy.instance.canGet,
    UnlockProxy.instance.canGet,
    SevenProxy.instance.list.some(goal => goal.canGet),
    TaskProxy.instance.isComplete,
]);
// Reading the property is the work that is timed; the result is dropped.
measure("state.save.ms", () => StoreProxy.instance.saveData);
