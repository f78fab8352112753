/*
 * Covers the birds from their saved texts to their fights and the arena. Saved papers become birds
 * of the BirdProxy, battle objects are made from those birds, and BirdPkProxy picks its fighter
 * out of the same list. Unlocking, the clock and the counter of wins are set on their own shared
 * proxies, which the model start before each test resets.
 */
import { beforeEach, expect, test } from "vitest";
import { Counter } from "../../../src/config/ids/Counter";
import { snum } from "../../../src/core/snum";
import { BirdBattleEnemyVO } from "../../../src/model/bird/BirdBattleEnemyVO";
import { BirdBattlePlayerVO } from "../../../src/model/bird/BirdBattlePlayerVO";
import { BirdBattleVO } from "../../../src/model/bird/BirdBattleVO";
import { BirdPkProxy } from "../../../src/model/bird/BirdPkProxy";
import { BirdProxy } from "../../../src/model/bird/BirdProxy";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { startModel } from "../../worlds/model";

const BIRD = {
    hp: "10&10",
    attack: "2&2",
    def: "1&1",
    miss: "3&3",
    crit: "4&4",
    bei: "2&2",
    rof: "1.5&1.5",
    grow_list: "10&10;10&10;10&10;10&10;10&10;10&10",
    need_list: "1&2&3&4&5",
    drop: "1&1&1&1&1&1",
    crit_id: "1",
};

const tables = {
    define: [
        { key: "BIRD_PK_SCORE", value: "10&100" },
        { key: "BIRD_PK_SEARCH_NUM", value: "5" },
    ],
    lang: [{ id: 207, content: "生命&攻击&防御&闪避&暴击&暴伤&速度" }],
    mark: [{ id: 21, max: 0, daily: 0 }],
    bird: [{ id: 1, name: "斗鸡", ...BIRD }],
    bird_segment: [
        { id: 1, need: 100, reward: 1 },
        { id: 2, need: 300, reward: 1 },
    ],
};

beforeEach(() => startModel({ tables }));

/**
 * The first field is the kind of bird, the fourth its level 3, the fifth its base hit points 10.5,
 * and the last the 20 hit points it has left.
 */
const PAPER = "1&2&10&3&10.5&2&1&3&4&2&1.5&20";

test("birds are saved once they are unlocked, and come back without those that the game no longer has", () => {
    const birds = BirdProxy.instance;
    // The table knows only bird 1, so the second paper, of kind 9, is dropped on loading.
    birds.loadData = [[1, 1, 9, 8, 7, 6, 5, 4, 3, "1&0&0&0&0&0&0", 2], `${PAPER}|9&1&1&1&1&1&1&1&1&1&1&1`];
    // The birds are loaded already, but nothing is written until the unlock progress is far
    // enough; 13 suffices.
    expect(birds.saveData).toBeNull();
    HellProxy.instance.cur.setv(13);
    expect(birds.saveData).toEqual([[1, 1, 9, 8, 7, 6, 5, 4, 3, "1&0&0&0&0&0&0", 2], PAPER]);
    // The first 1 in the enemy's row of flags hides its hit points, while the attack of 8 is
    // shown.
    expect(birds.enemyVO.paperStr.split("\n").slice(0, 3)).toEqual(["【斗鸡】", "生命：？？？", "攻击：8"]);
    expect(new BirdBattleEnemyVO(birds.enemyVO).is_hp_hide).toBe(true);
    const [bird] = birds.list;
    // 10.5 × growth 10 × level 3; wounds stay until the next day.
    expect([bird.hp.v, new BirdBattlePlayerVO(bird).curHP.v, new BirdBattlePlayerVO(bird, true).curHP.v]).toEqual([31, 20, 31]);
    // The refresh heals the lord's own bird from 20 to its full 31, but the wild one keeps the 2
    // hit points at the end of its record.
    birds.dailyRefresh();
    expect([bird.curHP.v, birds.enemyVO.curHP.v]).toEqual([31, 2]);
    birds.loadData = [["99"], ""];
    expect(birds.saveData).toEqual([null, ""]);
});

// Strength rises in steps and more slowly than the wins: twenty wins give five times the hit
// points of one.
test.each([
    { wins: 1, hp: 10 },
    { wins: 3, hp: 20 },
    { wins: 20, hp: 50 },
])("after $wins wins the wild bird has $hp hit points", ({ wins, hp }) => {
    MarkProxy.instance.addValue(Counter.BIRD_FIGHTS_WON, wins);
    expect(BirdProxy.instance.enemyVO.hp.v).toBe(hp);
});

// These are the two limits of a hit: however strong the defence, 1 point is lost (100 to 99), and
// a hit of 1000 stops at 0 instead of going negative.
test.each([
    { defense: 1e9, left: 99 },
    { defense: 0, left: 0 },
])("a hit on a defence of $defense leaves $left of 100 hit points", ({ defense, left }) => {
    const fighter = new BirdBattleVO(1);
    fighter.setHP(100);
    fighter.defense.setv(defense);
    fighter.countHurt(1000);
    expect(fighter.curHP.v).toBe(left);
});

test.each([
    { case: "a new day", now: "2030/01/31", saved: "250&1&0&6&4&0&0" },
    { case: "a new month", now: "2030/02/01", saved: "100&0&0&0&0&0&0" },
])("$case in the bird arena", ({ now, saved }) => {
    // The refresh compares the day of the record with the current one. From 30 to 31 January only
    // the daily fields are cleared; on 1 February the score also falls from 250 to 100 and the
    // fights are forgotten.
    TimeProxy.instance.record.stamp = Date.parse("2030/01/30");
    TimeProxy.instance.cur.stamp = Date.parse(now);
    const arena = BirdPkProxy.instance;
    arena.loadData = "250&1&3&6&4&1&1";
    // Four wins in six fights are 66.7 percent, cut to 66. Three of five searches are used, which
    // leaves 2/5, and 250 points lie between the needs 100 and 300, so the segment is 1.
    expect([arena.winRate, arena.searchStatus, arena.countScoreSeg()]).toEqual([66, "2/5", 1]);
    arena.dailyRefresh();
    expect(arena.saveData).toBe(saved);
});

test("a bird that was cooked no longer fights in the arena", () => {
    BirdProxy.instance.loadData = [null, `${PAPER}|${PAPER}`];
    const arena = BirdPkProxy.instance;
    arena.banList = [];
    arena.checkBattleBird();
    const [first, second] = BirdProxy.instance.list;
    expect(arena.battleBird).toBe(first);
    // The fighter is looked up in the current list, so it turns null as soon as its bird is gone,
    // and checkBattleBird has to run again to choose another.
    BirdProxy.instance.list = [second];
    expect(arena.battleBird).toBeNull();
    arena.checkBattleBird();
    expect(arena.battleBird).toBe(second);
    // A ban names a kind, not a single bird, and the one bird left is of kind 1.
    arena.banList = [new snum(1)];
    expect(arena.isAllBan).toBe(true);
});
