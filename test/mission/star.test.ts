/*
 * Feeds battle events to the conditions for stars and checks their status during the battle and
 * after a victory. A goal such as "2&300" is read by `StarNeedData`, and `StarHandler` turns it
 * into a condition in its list, whose status is 0 while open, 1 when met and 2 when failed.
 * `countStarNum` settles what is still open at the end. The condition under test is kept in
 * `star`, so that it can be destroyed afterwards.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { RoleFactory } from "../../src/battle/factory/RoleFactory";
import { CampManager } from "../../src/battle/manager/CampManager";
import type { BaseRole } from "../../src/battle/role/BaseRole";
import { BattleVO } from "../../src/battle/vo/BattleVO";
import { StarNeedData } from "../../src/config/campaign/StarNeedData";
import type { Role } from "../../src/config/ids/Role";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { GameCore } from "../../src/core/GameCore";
import type { PlacedHero } from "../../src/mission/barrack/PlacedHero";
import type { AStarObj } from "../../src/mission/star/AStarObj";
import { StarHandler } from "../../src/mission/star/StarHandler";
import { fieldForAll } from "../worlds/forAll";

fieldForAll();
let star: AStarObj | null = null;
beforeEach(() => {
    BattleManager.instance.initilize();
    CampManager.instance.initilize();
});
// Conditions listen to the one `EventManager` that all tests share, and units stand in the shared
// `CampManager`, so both are cleared before the next case.
afterEach(() => {
    star?.destroy();
    CampManager.instance.clean();
});

const { GATHERING, BARRACK_HERO_ADD, BARRACK_HERO_DEAD, BARRACK_TRAIN } = EventName;
const { RELEASE_PACK, RELEASE_HERO_SKILL, RELEASE_LORD_SKILL } = EventName;

/** 廖化 and 周仓 are strong, 黄忠 is quick. */
const heroes = (...ids: number[]): PlacedHero[] => ids.map((id, index) => ({ hero: unit(id), index }));
const unit = (id: Role): BaseRole => RoleFactory.createRole(0, new BattleVO(id), 600, 200, ConstRole.AI_STAND);
const wood = (value: number) => ({ isWood: true, value });
const ore = (value: number) => ({ isWood: false, value });
const SWORD = 101;
const BOW = 103;

/** Events in their order, the condition's status after them, and its status after the victory. */
interface Case {
    goal: string;
    /**
     * The first entry is the event, and it is dispatched once for each entry after it. A function
     * among them is called to get the data.
     */
    told: [event: string, ...data: unknown[]];
    during: "open" | "met" | "failed";
    /**
     * Left out where the victory changes nothing; `during` then holds for the end too.
     */
    end?: "met" | "failed";
}

// Limits include their own number. For "2&300" the wood comes to 120 + 120 = 240, as ore does not
// count, so the goal fails in the end, while 120 + 120 + 60 = 300 just meets it. For "11&3", 2 + 1
// = 3 heroes are allowed and 2 + 2 = 4 fail at once.
test.each<Case>([
    { goal: "2&300", told: [GATHERING, wood(120), ore(300), wood(120)], during: "open", end: "failed" },
    { goal: "2&300", told: [GATHERING, wood(120), wood(120), wood(60)], during: "met" },
    { goal: "3&100", told: [GATHERING, wood(300), ore(100)], during: "met" },
    { goal: "4", told: [BARRACK_HERO_ADD, () => heroes(401)], during: "open", end: "met" },
    { goal: "6", told: [BARRACK_TRAIN, () => unit(BOW), () => unit(SWORD)], during: "failed" },
    { goal: "7", told: [BARRACK_TRAIN, () => unit(SWORD)], during: "open", end: "met" },
    { goal: "7", told: [BARRACK_TRAIN, () => unit(BOW)], during: "failed" },
    { goal: "8&2", told: [BARRACK_TRAIN, () => unit(BOW), () => unit(SWORD)], during: "met" },
    { goal: "9&1", told: [BARRACK_HERO_ADD, () => heroes(401, 609)], during: "failed" },
    { goal: "10&0", told: [BARRACK_HERO_ADD, () => heroes(401, 413)], during: "open", end: "met" },
    { goal: "10&0", told: [BARRACK_HERO_ADD, () => heroes(401, 609)], during: "failed" },
    { goal: "11&3", told: [BARRACK_HERO_ADD, () => heroes(401, 609), () => heroes(413)], during: "open", end: "met" },
    { goal: "11&3", told: [BARRACK_HERO_ADD, () => heroes(401, 609), () => heroes(413, 410)], during: "failed" },
    { goal: "12&2", told: [RELEASE_PACK, null], during: "open", end: "failed" },
    { goal: "13", told: [BARRACK_HERO_DEAD, null], during: "failed" },
    { goal: "14", told: [RELEASE_HERO_SKILL, null], during: "failed" },
    { goal: "15", told: [BARRACK_TRAIN, () => unit(BOW)], during: "failed" },
    { goal: "16", told: [RELEASE_PACK, null], during: "failed" },
    { goal: "17", told: [RELEASE_LORD_SKILL, null], during: "failed" },
    { goal: "18&2", told: [RELEASE_HERO_SKILL, null, null], during: "met" },
    { goal: "19&1", told: [RELEASE_LORD_SKILL, null], during: "met" },
])("the goal $goal is $during after $told.0 and $end at the end", ({ goal, told: [event, ...news], during, end }) => {
    // A single need per handler, so `list[0]` is the condition and the star count can only be 0 or
    // 1.
    const handler = new StarHandler([new StarNeedData(goal)]);
    star = handler.list[0];
    // Units are created here and not in the table, because the table is evaluated while tests are
    // collected, before `beforeEach` has set up the managers.
    for (const data of news) EventManager.dispatchEvent(event, typeof data === "function" ? data() : data);
    // The numeric status serves as the index into the three names.
    expect(["open", "met", "failed"][star.status]).toBe(during);
    expect(handler.countStarNum()).toBe((end ?? during) === "met" ? 1 : 0);
});

test("time runs only while the battle does, and the last second still counts", () => {
    const handler = new StarHandler([new StarNeedData("1&2")]);
    star = handler.list[0];
    // Each update adds half a second: five make 2.5, which does not yet break the limit of 2. The
    // one after the pause makes 3 and fails the goal.
    GameCore.DELTA = 0.5;
    for (let i = 0; i < 5; i++) handler.update();
    expect([handler.time, star.status]).toEqual([2.5, 0]);
    // With the battle over, an update must add no time. The flag is static, so it is set back
    // before the last update.
    BattleManager.isEnd = true;
    handler.update();
    expect([handler.time, star.status]).toEqual([2.5, 0]);
    BattleManager.isEnd = false;
    handler.update();
    expect(star.status).toBe(2);
});

test("enough people must still stand at the end", () => {
    const handler = new StarHandler([new StarNeedData("20&2")]);
    star = handler.list[0];
    // Both soldiers are needed, though only the first gets a name: killing him leaves one where
    // the goal asks for two.
    const [first] = [unit(SWORD), unit(SWORD)];
    expect(star.des).toContain("（2）");
    first.setDirectHurt(1e6);
    expect(handler.countStarNum()).toBe(0);
});
