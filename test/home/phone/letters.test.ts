/*
 * Plays the phone's letters and gift codes against a server started for the tests. The staff
 * player sends letters through the server, the game receives them on the account that beforeAll
 * registers, and the tests compare the titles on the stage and the premium currency with what was
 * sent. The letters live on the server, while beforeEach renews only the local store and floor. A
 * test therefore has to claim the letters it writes: the second one begins by expecting no dot.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import { ConstData } from "../../../src/core/ConstData";
import { PhoneEmailItem } from "../../../src/home/phone/PhoneEmailItem";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { Store_Login_Req } from "../../../src/net/store/Store_Login_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Player } from "../../server/Player";
import { stopServers } from "../../server/start";
import { withStaff } from "../../server/withStaff";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { answer, register } from "../../worlds/online";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { closePhone, dots, openApp, openPhone, passRewards } from "./openPhone";

/**
 * The id written into a letter's attachment. It has to be the same good as Good.INGOT, since
 * premium() measures what the letters bring.
 */
const PREMIUM = 1001;
const game = townForAll(10);
let staff: Player;

const premium = (): number => GoodProxy.instance.getNum(Good.INGOT);

/** A lord with an account on a server that has game masters. */
beforeAll(async () => {
    const server = await withStaff();
    staff = server.staff;
    ConstData.URL_API = `${server.url}/server/api/`;
    await register("postman1", "刘备");
});
afterAll(() => {
    stopServers();
});

beforeEach(async () => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(11);
});

const titles = (): string[] => {
    const found: string[] = [];
    // Walks the stage depth first and passes over hidden branches whole, so the titles follow the
    // order of the children and leave out letters that are not shown.
    const look = (node: typeof game.stage): void => {
        if (!node.visible) return;
        if (node instanceof PhoneEmailItem) found.push(node.txtTitle.text);
        else node.children.forEach(look);
    };
    look(game.stage);
    return found;
};

/**
 * The uid is read at the time of the call, so an account has to be in the cache by then. The
 * attachment reads id&amount, for example 1001&5.
 */
const write = (title: string, amount: number): Promise<unknown> =>
    staff.get("gm_add_person_mail", {
        ...{ sid: 1, uid: StoreProxy.instance.cache.account!.uid, title, content: `第${title}封` },
        append: `${PREMIUM}&${amount}`,
    });

test("letters are opened one by one, each after a save, until none is left", async () => {
    for (const [i, title] of ["一", "二", "三", "四", "五", "六"].entries()) await write(title, 10 ** i);
    await answer(new Store_Login_Req());
    HellProxy.instance.cur.setv(11);
    await enterTown(game);
    await openPhone(game);
    expect(dots(game)).toContain(100);
    openApp(game, 100);
    // Six letters were sent, but the list shows five at first, the newest on top.
    expect([titles(), textOf(game, "txtContent")]).toEqual([["六", "五", "四", "三", "二"], "第六封"]);
    tap(game.stage, 200, 240);
    game.run(50);
    expect(textOf(game, "txtContent")).toBe("第五封");

    const save = vi.spyOn(StoreProxy.prototype, "saveAwait");
    const before = premium();
    // Letter n carries 10 to the power n - 1, so a sum tells which letters were taken. 五 is open
    // and gives 10000, then 六 adds 100000, 四 adds 1000, and so on down to 一 with 1. The spy calls
    // through, and its count is left + 1 when the rewards appear: one save for each letter.
    for (const [left, sum] of [10_000, 110_000, 111_000, 111_100, 111_110, 111_111].entries()) {
        game.tap("btnGet");
        await game.until(() => game.shows("REWARD_GET_UI"), "the rewards");
        expect([premium() - before, save.mock.calls.length]).toEqual([sum, left + 1]);
        passRewards(game);
    }
    save.mockRestore();
    expect([titles(), game.find("groupNone") !== null, game.find("btnGet")]).toEqual([[], true, null]);
    game.tap("btnClose");
    game.run(300);
    expect(dots(game)).not.toContain(100);
    closePhone(game);
});

test("whoever stands in the town hears of new letters within a minute, and goes on reading", async () => {
    await enterTown(game);
    TimeProxy.instance.start();
    await openPhone(game);
    expect(dots(game)).not.toContain(100);
    await write("一", 5);
    // One second more than a minute, so a check made once a minute falls within it.
    await game.settle(61_000);
    await game.until(() => dots(game).includes(100), "the dot");
    openApp(game, 100);
    await write("二", 7);
    await game.settle(61_000);
    await game.until(() => titles().length === 2, "the next letter");
    // The later letter is put below the earlier one here, and the text stays at 第一封: an arriving
    // letter must not replace the one being read.
    expect([titles(), textOf(game, "txtContent")]).toEqual([["一", "二"], "第一封"]);

    // the save that follows tells of no letter again
    const before = premium();
    for (const left of [["二"], []]) {
        game.tap("btnGet");
        await game.until(() => game.shows("REWARD_GET_UI"), "the rewards");
        passRewards(game);
        await game.settle(61_000);
        expect(titles()).toEqual(left);
    }
    expect(premium() - before).toBe(12);
    TimeProxy.instance.stop();
    game.tap("btnClose");
    game.run(300);
    closePhone(game);
});

test("a gift code is refused when it is wrong, and taken once", async () => {
    await enterTown(game);
    await openPhone(game);
    openApp(game, 1);
    const send = async (code: string, reply: string): Promise<void> => {
        game.type("txtInput", code);
        game.tap("btnOK");
        await game.until(() => game.shows(reply), reply);
    };
    const typed = (): string => (game.find("txtInput") as unknown as { text: string }).text;
    const before = premium();
    await send("nothing", "CONFIRM_UI");
    expect([premium(), typed()]).toEqual([before, "nothing"]);
    game.run(600);
    game.tap("btnOK");
    game.run(600);
    // The spaces around the code do not matter. An accepted code empties the field, while the
    // refused one above stayed in it.
    await send("  roast ", "REWARD_GET_UI");
    expect([premium(), typed()]).toEqual([before + 88, ""]);
    passRewards(game);
    await answer(new Store_Login_Req());
    // Read after the new login, so that the comparison covers the second attempt alone.
    const kept = premium();
    await send("roast", "CONFIRM_UI");
    expect(premium()).toBe(kept);
});
