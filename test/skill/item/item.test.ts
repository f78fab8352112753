/*
 * Uses the items 501 to 518 on one shared battlefield and checks their effects, what they cost and
 * which events they send. Where an item asks for a hero, a stub answers at once with the unit
 * named by chosen, taken from the field that prepare stored last. Most preparations here therefore
 * begin with prepare and then add their own changes. Managers are single shared objects, so what a
 * test puts into them is removed again afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ConstRole } from "../../../src/battle/ConstRole";
import { GatherManager } from "../../../src/battle/gather/GatherManager";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { HeroManager } from "../../../src/battle/manager/HeroManager";
import { LordManager } from "../../../src/battle/manager/LordManager";
import { ManaManager } from "../../../src/battle/manager/ManaManager";
import { SkillManager } from "../../../src/battle/manager/SkillManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import { BattleHeroStatus } from "../../../src/battle/role/BattleHeroStatus";
import { Buff } from "../../../src/config/ids/Buff";
import type { Hero } from "../../../src/config/ids/Hero";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import type { ASkill } from "../../../src/skill/ASkill";
import { BuffData } from "../../../src/skill/buff/BuffData";
import { Du_Ha_Ma_Obj } from "../../../src/skill/item/parts/Du_Ha_Ma_Obj";
import type { PackSkill } from "../../../src/skill/PackSkill";
import { EffectManager } from "../../../src/ui/effects/EffectManager";
import { fieldForAll } from "../../worlds/forAll";
import { type Case, checkRelease, type Field, type Name, type Release, release } from "../release";

const game = fieldForAll();

/** The hero whom the player chooses; null closes the choice. */
let chosen: Name | null = "owner";
/**
 * Holds the field of the running release. The stubbed choice and several checks read it, so a
 * preparation that skips prepare would leave them with the units of an earlier release.
 */
let field: Field;
const prepare = (opened: Field): void => {
    field = opened;
    const { units } = field;
    // Leaves room for healing: 518 gives 100 plus 10 % of 100000, so 10100, and 508 gives 5000
    // twice.
    for (const name of ["owner", "soldier"] as const) units[name].vo.curHP.setv(20_000);
};

beforeEach(() => {
    // One test sets this to null, so it is put back before each test.
    chosen = "owner";
    vi.spyOn(SkillManager.prototype, "heroChoose", "get").mockReturnValue({
        initilize(callback: (hero: BaseRole) => void, owner: unknown) {
            // The field is read when the item asks, not when the stub is made, because no release
            // has opened one by then. With null the callback is never called, just as when the
            // player closes the choice.
            if (chosen) callback.call(owner, field.units[chosen]);
        },
        destroy() {},
    } as never);
});
afterEach(() => {
    // The training preparation switches gathering on, and 502 and 503 then add 400 each; this
    // keeps such amounts out of the next test.
    GatherManager.instance.clean();
    // Also takes back the spies that single tests set on addPopLang and destroy.
    vi.restoreAllMocks();
});

/** Stops all other attacks, so that only the item has effects. */
const peace = (opened: Field): void => {
    prepare(opened);
    // Reaches the units present now; those that an item brings later are left as they are.
    for (const unit of Object.values(opened.units)) unit.bool.isActive = false;
};
const stunned = (opened: Field): void => {
    prepare(opened);
    opened.units.soldier.buff.add(new BuffData(Buff.STUNNED, 9, [ConstRole.RIGOR_STUN]));
};
const withWoman = (opened: Field): void => {
    prepare(opened);
    const { vo } = opened.units.near;
    // The new object inherits everything from the real baseInfo and covers only sex. The original
    // record stays unchanged, so other units that share it are not affected.
    Object.defineProperty(vo, "baseInfo", { value: Object.create(vo.baseInfo, { sex: { value: 0 } }) });
};
/** Both heroes lead war elephants. */
const withElephants = (opened: Field): void => {
    peace(opened);
    const { owner, hero } = opened.units;
    for (const { vo } of [owner, hero]) Object.assign(vo, { heroVO: new HeroGameVO(407, LordManager.instance.list[0]!) });
};
/** Soldiers are trained here. */
const training = (opened: Field): void => {
    prepare(opened);
    // Without these two flags 502 and 503 have no use, which is why they stand in USELESS, where
    // the plain preparation is used.
    GatherManager.instance.has_wood = GatherManager.instance.has_mine = true;
};
/**
 * Kills the owner while his item is still at work. In 505 this leaves one blow of 600, although
 * the item was given 9 s; the case with 2.5 s and a living owner has three.
 */
const heroDies = (opened: Field): void => {
    opened.units.owner.setDirectHurt(1e6);
    opened.run(2);
};
/**
 * Current mana of the hero's camp. In 507 it is lowered by 300, the item returns 100, and 800 are
 * expected, which fits a start of 1000.
 */
const mana = (): number => ManaManager.instance.getData(0).curMP.v;

// biome-ignore format: one item a line
const CASES: Case[] = [
    { id: 501, param: [2, 3], told: { target: "204 2s RIGOR_SLEEP, 224 3s", near: "204 2s RIGOR_SLEEP, 224 3s" } },
    { id: 502, param: [400], prepare: training, told: {}, see: () => GatherManager.instance.mine.v, seen: 400 },
    { id: 503, param: [400], prepare: training, told: {}, see: () => GatherManager.instance.wood.v, seen: 400 },
    { id: 505, param: [60, 2.5], told: { target: "-600, -600, -600", near: "-600, -600, -600" } },
    { id: 505, param: [60, 9], seconds: 0.5, check: heroDies, told: { owner: "-1000000", target: "-600", near: "-600" } },
    { id: 506, param: [2], prepare: withWoman, told: { target: "204 2s RIGOR_STUN" } },
    { id: 507, param: [100], prepare: opened => { prepare(opened); ManaManager.instance.change(0, -300); }, told: {}, see: mana, seen: 800 },
    { id: 508, param: [5, 2.5], told: { owner: "120 2.5s 5, +5000, +5000" } },
    { id: 510, param: [2, 5, 3], seconds: 5, told: { near: "-10000000" } },
    { id: 510, param: [1, 5, 2.5], unlucky: true, seconds: 5, told: { near: "-5000, -4750, -4513" } },
    { id: 512, param: [3], prepare: stunned, told: { owner: "121 3s", hero: "121 3s", soldier: "121 3s" }, see: ({ units }) => units.soldier.isFreeze, seen: false },
    { id: 513, param: [5, 2.5], told: { target: "-5000, -5000, -5000", near: "-5000, -5000, -5000" } },
    { id: 513, param: [5, 9], seconds: 0.5, check: heroDies, told: { owner: "-1000000", target: "-5000", near: "-5000" } },
    { id: 517, param: [7], aim: [1000, 250], prepare: withElephants, told: { came: "122, 122, 122" } },
    { id: 517, param: [3], aim: [1000, 250], prepare: peace, told: { came: "127, 127, 127" } },
    { id: 518, param: [100, 10], aim: [700, 250], told: { owner: "+10100", soldier: "+10100" } },
    { id: 518, param: [100, 10], aim: [1500, 250], told: {} },
];

// Case fields come last, so a case's own prepare replaces the common one.
test.each(CASES)("item $id with $param", one => checkRelease(game, { prepare, ...one }));

/** What these need is missing in the tower: soldiers to train, waves, heroes who wait, guests who could stay. */
const USELESS = [502, 503, 509, 511, 515, 516];

test("an item costs one use, unless there is nothing to use it on", () => {
    // Returns how many uses one release has cost. The check runs within release, so uses is
    // already set when release returns.
    const cost = (id: number, how: Release = {}): number => {
        let uses = 0;
        const check = (_: Field, skill: ASkill): void => {
            const { total, cur } = skill as PackSkill;
            uses = total.v - cur.v;
        };
        release(game, id, { prepare, seconds: 0, check, ...how });
        return uses;
    };
    const said = vi.spyOn(EffectManager, "addPopLang");
    for (let id = 501; id <= 518; id++) expect([id, cost(id)]).toEqual([id, USELESS.includes(id) ? 0 : 1]);
    // Each useless item has to tell the player so once. This is counted before the closed choices
    // below can add messages of their own.
    expect(said).toHaveBeenCalledTimes(USELESS.length);
    chosen = null;
    // These four ask for a hero first; when the choice is closed, no use may be lost.
    expect([505, 508, 513, 514].map(id => cost(id))).toEqual([0, 0, 0, 0]);
    const alone = ({ units: { owner, hero } }: Field): void => {
        for (const unit of [owner, hero]) unit.setDirectHurt(1e6);
    };
    expect(cost(517, { prepare: alone })).toBe(0);
});

test.each([
    { id: 511, event: EventName.PACK_JIANG_JUN_LING, data: 7 },
    { id: 515, event: EventName.PACK_SNEER, data: null },
    { id: 516, event: EventName.PACK_PAUSE_WAVE, data: 7 },
])("item $id tells $event", ({ id, event, data }) => {
    const heard = vi.fn();
    EventManager.addListener(event, heard);
    release(game, id, { param: [7], prepare });
    // Removed before the comparison, so a failure does not leave the listener behind for later
    // tests.
    EventManager.removeListener(event, heard);
    // Exactly one call is accepted, with the parameter 7 as data, or null for 515.
    expect(heard.mock.calls).toEqual([[{ type: event, data }]]);
});

test("a hand of shadow takes one soldier, who then works for the other side until he dies", () => {
    release(game, 504, {
        param: [1, 3],
        row: { range: 1 },
        aim: [765, 260],
        prepare,
        seconds: 1.5,
        check: ({ units: { near, owner } }) => {
            // While the hand holds him he is out of the fight and cannot be seen.
            expect([near.curStatus, near.view.body.visible]).toEqual([ConstRole.AI_VOID, false]);
            owner.curTarget = near;
            // He gets a skill while he is away, to show that his skills change camp together with
            // him.
            near.skill.create(225, 1);
            field.run(3);
            expect([near.camp, near.skill.list.at(-1)!.camp, near.searchable, near.view.body.visible]).toEqual([0, 0, true, true]);
            field.run(3);
            expect(near.isDead).toBe(true);
        },
    });
});

test("the first free hero drops in, and the general's seal keeps him and the toads longer", () => {
    const status = (id: Hero, state: number) => new BattleHeroStatus(new HeroGameVO(id, LordManager.instance.list[0]!), state);
    const guests = (): number[] =>
        CampManager.instance.list.filter(unit => !Object.values(field.units).includes(unit)).map(unit => unit.vo.baseInfo.id);
    // The spy still calls the real method; it merely counts how many toads have ended.
    const toadGone = vi.spyOn(Du_Ha_Ma_Obj.prototype, "destroy");
    release(game, 509, {
        param: [3],
        prepare(opened) {
            peace(opened);
            // The first hero in the list has state 1 and must be passed over; 605 is the first
            // with state 0, so he comes, and 606 stays away.
            HeroManager.instance.list.push(status(604, 1), status(605, 0), status(606, 0));
        },
        seconds: 0,
        check() {
            field.trigger(field.teach(510, { param: [2, 5, 2] }));
            field.trigger(field.teach(511, { param: [2] }));
            // The seal adds 2 s. The toads last 2 + 2 = 4 s and the guest 3 + 2 = 5 s, so at 3.8 s
            // both are there, at 4.4 s the two toads are gone, and at 5.4 s the guest is too.
            field.run(3.8);
            expect([guests(), toadGone.mock.calls.length]).toEqual([[605], 0]);
            field.run(0.6);
            expect([guests(), toadGone.mock.calls.length]).toEqual([[605], 2]);
            field.run(1);
            expect(guests()).toEqual([]);
        },
    });
    // The list outlives the field, so the heroes pushed above have to be taken out by hand.
    HeroManager.instance.clean();
});

test("a hero's skill for nothing", () => {
    const told = release(game, 514, {
        prepare(opened) {
            prepare(opened);
            // The price of 5000 is far more than the camp has, so the skill can only come through
            // the item. At 100 % the four blows of 250 add up to the full 1000.
            opened.teach(101, { param: [100], row: { mana: 5000 } });
        },
    });
    expect(told).toEqual({ target: "-250, -250, -250, -250", near: "-250, -250, -250, -250" });
});
