/*
 * Plays one newcomer's journey from registration to his first ten draws, then reloads the game a
 * day later. The tests drive the interface by taps on named buttons and stage positions, and read
 * the outcome from the model proxies. Both share one game, and the second compares with what the
 * first left behind, so their order matters.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { Good } from "../../src/config/ids/Good";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { HttpProxy } from "../../src/net/HttpProxy";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { type Game, play } from "../play";
import { tap } from "../touch";
import { conquer, dress, feed } from "../worlds/newcomer";
import { fight } from "./fight";
import { arrive, celebrate, follow, isFree, press, register, winGeneral } from "./walk";

const DAY = 86_400_000;

let game: Game;
let days = 0;
beforeAll(async () => {
    // The function reads `days` at each call, so raising it moves the clock of the running game:
    // with days = 1 it is 86,400,000 ms ahead.
    game = await play({ now: () => Date.now() + days * DAY });
});
afterAll(() => game.close());

/** Progress that a player would miss. */
const belongings = () => {
    const { level, hero } = LordProxy.instance.vo;
    // Heroes are reduced to name, level and number of filled equipment places, and sorted, so that
    // another order after a reload doesn't count as a loss.
    return {
        level: level.v,
        heroes: hero.list
            .map(({ roleInfo, level, body }) => [roleInfo.name, level.v, body.list.filter(({ equip }) => equip).length])
            .sort(),
        gold: GoodProxy.instance.getNum(Good.GOLD),
        ingots: GoodProxy.instance.getNum(Good.INGOT),
        floor: HellProxy.instance.cur.v,
        stars: MissionProxy.instance.getVO(101)!.starNum.v,
    };
};

async function win(view: string): Promise<void> {
    fight(game);
    await celebrate(game, view);
}

/** From the town through the next floor of the tower and back, with the best equipment and all experience jars used. */
async function climb(): Promise<void> {
    feed();
    dress();
    await press(game, "btnHell", "btnTeam");
    // The heroes' rows lie 79 apart, so the third (i = 2) is tapped at y = 155 + 2 * 79 = 313.
    for (let i = 0; i < LordProxy.instance.vo.hero.list.length; i++) tap(game.stage, 300, 155 + 79 * i);
    await press(game, "btnOK", "btnEnter");
    await follow(game, "BATTLE_FIVE_UI");
    await win("WIN_HELL_UI");
}

test("a newcomer is led from an empty address to his second general and his first ten draws", async () => {
    await register(game, "player01", "周扛刀");
    await winGeneral(game, win);
    expect(belongings().heroes.map(([name]) => name)).toEqual(["周仓", "廖化"]);

    await press(game, "btnClose");
    await climb();
    await follow(game, "HERO_ADD_UI");
    await press(game, "btnClose", "btnClose");
    // the next floors need what the second mission gives
    conquer(102);
    await climb();
    await follow(game, "DIVINE_UI");
    await press(game, "btnTen");
    await arrive(game, "DIVINE_RESULT_UI");
    // The button is covered or absent until the result has been shown, so its return ends the
    // tapping.
    while (!isFree(game, "btnTen")) {
        tap(game.stage, 480, 300);
        game.run(600);
    }
    const { heroes, ingots } = belongings();
    expect(heroes.length).toBeGreaterThan(2);
    expect(ingots).toBe(0);
});

test("the next day everything is as it was", async () => {
    const before = belongings();
    // Raised before the reload, so that the automatic login already falls on the next day.
    days++;
    await game.reload();
    await game.until(() => StoreProxy.instance.cache.account !== null, "the automatic login");
    await press(game, "btnEnter");
    await arrive(game, "HomeUI");
    expect(belongings()).toEqual(before);
    // Lets the last request end before afterAll closes the game.
    await game.until(() => !HttpProxy.instance.isBusy, "the last answer");
});
