/*
 * Sails the ship over the sea map and checks where it goes, what its events do and when moves are
 * paid and goods saved. openSea lays the same event on all cells within first reach, so the
 * outcome does not depend on which of them the ship picks; sail then makes one move. The finer
 * tests stop in the middle of a move, by holding back a save or a battle or by running in small
 * steps. btnMove disappears during a move, and its return marks the end.
 */
import { afterEach, expect, test, vi } from "vitest";
import { DefineData } from "../../../src/config/DefineData";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Good } from "../../../src/config/ids/Good";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import type { YHTX_FubenVO } from "../../../src/model/fuben/YHTX_FubenVO";
import { YhtxEventData } from "../../../src/model/fuben/YhtxEventData";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { RewardUtils } from "../../../src/model/good/RewardUtils";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { EffectManager } from "../../../src/ui/effects/EffectManager";
import { seed } from "../../worlds/arena";
import { townForAll } from "../../worlds/forAll";
import { openHub } from "../fuben/hub";

/** The cells that can be reached first; the map wraps around. */
const AROUND = [47, 42, 41, 6];
/**
 * The ship starts here, and it is put back here when the sea is drawn anew.
 */
const HARBOUR = 48;

const game = townForAll();
afterEach(() => vi.restoreAllMocks());

const sea = (): YHTX_FubenVO => FubenProxy.instance.getVO(Dungeon.YHTX);

/** Opens the map with the same event on all cells that can be reached first. */
async function openSea(type = 0, moves = 5): Promise<void> {
    seed(1);
    await openHub(game);
    // Type 0 stands for an empty sea. The list is replaced before the map opens, on top of what
    // openHub has set up.
    sea().list = type ? AROUND.map(cell => new YhtxEventData(type, cell)) : [];
    sea().curNum.setv(moves);
    game.tap("远航探险");
    await game.until(() => game.shows("YHTX_GAME_UI"), "the sea");
    game.run(1000);
}

/**
 * Gives the move 2500 ms but does not check that it has ended; where an event takes longer, the
 * test must wait itself.
 */
function sail(): void {
    game.tap("btnMove");
    game.run(2500);
}

test("over the edge and on: the ship never turns back to its last four cells", async () => {
    await openSea(0, 12);
    // The harbour counts as the first visited cell, so 12 moves make 13 entries.
    const cells = [HARBOUR];
    while (sea().curNum.v > 0) {
        sail();
        expect(cells.slice(-4)).not.toContain(sea().curPos.v);
        // Added after the check, or the new cell would always be found among the last four.
        cells.push(sea().curPos.v);
    }
    expect(cells.length).toBe(13);
    const said = vi.spyOn(EffectManager, "addPopLang");
    game.tap("btnMove");
    // With no moves left the tap brings only a notice.
    expect(said).toHaveBeenCalledWith(379);
});

// All four rows start with 5 moves and end with 4. With wind the ship gets beyond the first cells,
// and the further move is free.
test.each([
    { type: 1, what: "a chest", moves: 4, at: "beside", goods: true },
    { type: 4, what: "a treasure: the sea is drawn anew without another", moves: 4, at: "harbour", goods: true },
    { type: 5, what: "wind: a move that costs nothing", moves: 4, at: "beyond", goods: false },
    { type: 6, what: "a vortex: out of another one", moves: 4, at: "beside", goods: false },
])("the ship meets $what", async ({ type, moves, at, goods }) => {
    const grant = vi.spyOn(RewardUtils, "addMulti");
    await openSea(type);
    sail();
    await game.until(() => game.shows("btnMove"), "the end of the move");
    const { curPos, curNum, blockArr, list } = sea();
    const place = curPos.v === HARBOUR ? "harbour" : AROUND.includes(curPos.v) ? "beside" : "beyond";
    expect([curNum.v, place, grant.mock.calls.length > 0]).toEqual([moves, at, goods]);
    // Coming out of the vortex clears the cells that were barred behind the ship.
    if (type === 6) expect(blockArr).toEqual([]);
    if (type === 4) expect(list.map(event => event.type)).not.toContain(4);
});

test("what is in a chest is saved before it is seen", async () => {
    const said = vi.spyOn(EffectManager, "addPopText");
    let saved = (_done: boolean): void => {};
    // The promise hands its resolver to saved as soon as it is made, so the save stays open until
    // the test ends it.
    vi.spyOn(StoreProxy.prototype, "saveAwait").mockReturnValue(new Promise(done => (saved = done)));
    await openSea(1);
    sail();
    // While the save is open the move is paid for, but nothing is announced and no new move can
    // start.
    expect([sea().curNum.v, said.mock.calls.length, game.shows("btnMove")]).toEqual([4, 0, false]);
    saved(true);
    await game.until(() => said.mock.calls.length > 0, "what was in it");
});

test.each([
    { type: 1, what: "what it finds is paid for and given", moves: 4, isThere: true },
    { type: 3, what: "a fight is neither begun nor paid for", moves: 5, isThere: false },
])("at the moment when the ship arrives, $what", async ({ type, moves, isThere }) => {
    const said = vi.spyOn(EffectManager, "addWordText");
    await openSea(type);
    game.tap("btnMove");
    // Small steps of 16 ms stop the game right when the word appears; a long run would go past
    // that moment.
    while (!said.mock.calls.length) game.run(16);
    // The chest is paid for and the ship is already on its cell, whereas before a fight both moves
    // and position are unchanged.
    expect([sea().curNum.v, sea().curPos.v !== HARBOUR]).toEqual([moves, isThere]);
});

test("a fight: the ship waits where it is, and no other move starts on the way there", async () => {
    let arrive = (): void => {};
    const battle = vi.spyOn(SceneManager.instance, "enterBattle").mockImplementation((_place, _data, pay) => {
        pay();
        return new Promise(done => (arrive = done));
    });
    await openSea(3);
    sail();
    expect(battle).toHaveBeenCalledWith(101, null, expect.any(Function));
    // The move is paid and the ship lies beside the harbour; the button stays hidden until the
    // battle scene has been reached.
    expect([sea().curNum.v, AROUND.includes(sea().curPos.v), game.shows("btnMove")]).toEqual([4, true, false]);
    arrive();
});

test("by itself the ship sails until the moves are used up; more can be bought; what was won is saved on the way out", async () => {
    await openSea(1, 3);
    game.tap("btnAuto");
    // With btnAuto on, this one tap makes all three moves.
    game.tap("btnMove");
    await game.until(() => game.shows("btnMove"), "the end of the voyage");
    expect(sea().curNum.v).toBe(0);
    game.tap("btnAdd");
    game.run(600);
    game.tap("btnOK");
    // None were left, so the purchase gives exactly the full number, paid from the 100 that
    // openHub grants.
    expect([sea().curNum.v, GoodProxy.instance.getNum(Good.INGOT)]).toEqual([sea().maxNum, 100 - DefineData.YHTX_BUY_NUM.v]);
    // Watched only from here on, so that saves made during the voyage do not count.
    const save = vi.spyOn(StoreProxy.instance, "save");
    game.tap("btnClose");
    await game.until(() => !game.shows("YHTX_GAME_UI"), "the way out");
    expect(save).toHaveBeenCalledTimes(1);
});
