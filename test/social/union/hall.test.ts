/*
 * Plays the life of a guild in its real windows, while two other players act through requests to
 * the same server. One game serves all the tests, and each begins by resetting the player's own
 * state. The guild itself stays on the server: the first test hands it to the deputy, and the
 * later ones have him let the player in and put him out. They check above all how the game learns
 * of changes made by others.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { SceneID } from "../../../src/core/scene/SceneID";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { UnionData } from "../../../src/model/union/UnionData";
import { UnionProxy } from "../../../src/model/union/UnionProxy";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { NetText } from "../../../src/net/NetText";
import { Union_Addapply_Req } from "../../../src/net/req/union/Union_Addapply_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { AMemberItem } from "../../../src/social/union/AMemberItem";
import { UnionApplyItem } from "../../../src/social/union/UnionApplyItem";
import { UnionCessionItem } from "../../../src/social/union/UnionCessionItem";
import { UnionDonateItem } from "../../../src/social/union/UnionDonateItem";
import { UnionMemberItem } from "../../../src/social/union/UnionMemberItem";
import type { Game } from "../../play";
import type { Player } from "../../server/Player";
import { answer } from "../../worlds/online";
import { textOf } from "../../worlds/uiGame";
import { items, press, tapIn } from "../../worlds/window";
import { begin, enterScene, found, friend, openGame, pressFor } from "./guild";

let game: Game;
let deputy: Player;
let member: Player;

beforeAll(async () => {
    game = await openGame("刘备");
    [deputy, member] = [await friend("guan-yu", "关羽"), await friend("zhang-fei", "张飞")];
});
afterAll(() => game.close());

/**
 * Read anew at each call, since the data is replaced or removed as the guild changes. It must not
 * be used after leaving, when the data is null.
 */
const guild = (): UnionData => UnionProxy.instance.data!;
/**
 * Joins name and rank number and sorts them, so the order of the members does not matter. The
 * numbers used here are 1 for the leader, 2 for the deputy and 3 for the rest.
 */
const ranks = (): string[] =>
    guild()
        .members.map(({ nickname, level }) => `${nickname}${level}`)
        .sort();
/**
 * Looks the row up by uid at the time of the call, because the order of the rows may change with
 * the ranks.
 */
const rowOf = <T extends AMemberItem>(type: new () => T, { uid }: Player): T => items<T>(game, type).find(({ data }) => data.uid === uid)!;
/**
 * Accepts the question that the last tap opened and waits until the server's answer shows in the
 * given condition, not just until the window closes.
 */
const confirm = async (done: () => boolean): Promise<void> => {
    game.run(300);
    game.tap("btnOK");
    await game.until(done, "the change");
    game.run(800);
};

test("the leader takes people in, gives ranks, hands the guild over and leaves it", async () => {
    begin();
    await found("桃园");
    // The requests are sent one after the other before the guild is loaded, so both are waiting
    // when the player enters.
    for (const one of [deputy, member]) await one.get("union_addapply", { unionID: guild().unionID, extra: [one.name, 0, 30, 5000] });
    await UnionProxy.instance.checkEnter();
    await enterScene(game, SceneID.UNION, "UNION_UI");
    expect(game.find("imgTipHall")).not.toBeNull();

    await pressFor(game, "btnHall", "UNION_INFOR_UI");
    expect(textOf(game, "txtLog")).toContain("刘备创建了军团");
    await pressFor(game, "btnTab2", "UNION_APPLY_UI");
    // The button of the first row is kept, so that the second tap goes to the very same one. A
    // button looked up again later does accept the next request.
    const { btnAgree } = items(game, UnionApplyItem)[0];
    tapIn(game, btnAgree);
    await game.until(() => guild().members.length === 2, "a new member");
    // the second tap of a double tap must not accept the next request, which has moved up
    game.run(100);
    tapIn(game, btnAgree);
    game.run(500);
    expect(guild().members.length).toBe(2);
    tapIn(game, items(game, UnionApplyItem)[0].btnAgree);
    await game.until(() => guild().members.length === 3, "another member");
    game.run(100);
    expect([items(game, UnionApplyItem).length, game.find("groupNone") !== null]).toEqual([0, true]);

    await pressFor(game, "btnTab1", "UNION_MEMBER_UI");
    tapIn(game, rowOf(UnionMemberItem, deputy).btnHire);
    await confirm(() => ranks().includes("关羽2"));
    // The row is looked up again after the change. A deputy can be dismissed or put out, but not
    // promoted once more.
    const { btnHire, btnFire, btnKick } = rowOf(UnionMemberItem, deputy);
    expect([btnHire, btnFire, btnKick].map(({ visible }) => visible)).toEqual([false, true, true]);

    await pressFor(game, "btnTab0", "UNION_INFOR_UI");
    await pressFor(game, "btnNotice", "UNION_NOTICE_UI");
    // The spaces around the notice are cut off before it is saved.
    game.type("txtInput", " 今晚开会 ");
    game.tap("btnOK");
    await game.until(() => textOf(game, "txtNotice") === "今晚开会", "the notice");
    game.run(1500);

    await pressFor(game, "btnCession", "UNION_CESSION_UI");
    tapIn(game, rowOf(UnionCessionItem, deputy).btnOK);
    await confirm(() => game.shows("CONFIRM_UI"));
    press(game, "btnOK");
    // Handing over is no exchange of ranks: the old leader falls to 3, not to the deputy's former
    // 2, and loses the three parts checked next.
    expect(ranks()).toEqual(["关羽1", "刘备3", "张飞3"]);
    for (const right of ["btnCession", "btnNotice", "groupApply"]) expect(game.find(right), right).toBeNull();

    await pressFor(game, "btnQuit", "UNION_QUIT_UI");
    // Leaving asks for the word in lower case. Spaces around it do no harm, but a capital letter
    // keeps the window open.
    game.type("txtInput", "Yes");
    press(game, "btnOK");
    expect(game.shows("UNION_QUIT_UI")).toBe(true);
    game.type("txtInput", " yes ");
    await pressFor(game, "btnOK", "CONFIRM_UI");
    expect([UnionProxy.instance.data, LordProxy.instance.vo.isUnion]).toEqual([null, false]);
    await pressFor(game, "btnOK", "HomeUI");
});

test("whoever was put out of the guild is told so and sent home", async () => {
    // The player gets 100,000 gold, so that a donation taken by mistake would show in the sum at
    // the end.
    begin(60, { 1000: 100_000 });
    // The deputy leads the guild since the first test, and entering gives him its id. This test
    // therefore cannot run alone.
    const { union_id: unionID } = await deputy.get("union_enter", { br: 1, extra: "[401]" });
    await answer(new Union_Addapply_Req(), unionID);
    game.run(300);
    press(game, "btnOK");
    await deputy.get("union_agreeapply", StoreProxy.instance.cache.account!.uid);
    await UnionProxy.instance.checkEnter();
    await enterScene(game, SceneID.UNION, "UNION_UI");
    // The player is put out behind the game's back: the guild scene is still open and the game
    // learns of it when it next asks the server.
    await deputy.get("union_kick", StoreProxy.instance.cache.account!.uid);
    await pressFor(game, "btnDonate", "UNION_DONATE_UI");
    tapIn(game, items(game, UnionDonateItem)[1].btnDonate);
    await game.until(() => game.shows("CONFIRM_UI"), "the message");
    game.run(500);
    // The refused donation must cost nothing, so the gold is compared together with the message.
    expect([textOf(game, "txtInfor"), GoodProxy.instance.getNum(Good.GOLD)]).toEqual([Lang.load(NetText.NOT_IN_UNION), 100_000]);
    await pressFor(game, "btnOK", "HomeUI");
});

test("whoever plays elsewhere learns within a minute that a guild took him in or put him out, and in the hall what changed", async () => {
    begin();
    // The clock has to run, because the news comes from a check made as time passes and not from
    // anything the player does.
    TimeProxy.instance.start();
    const { uid } = StoreProxy.instance.cache.account!;
    const { union_id: unionID } = await deputy.get("union_enter", { br: 1, extra: "[401]" });
    const accept = async (): Promise<void> => {
        await answer(new Union_Addapply_Req(), unionID);
        game.run(500);
        press(game, "btnOK");
        await deputy.get("union_agreeapply", uid);
        // One second more than a minute, so that a check made once a minute surely falls into this
        // time.
        await game.settle(61_000);
        await game.until(() => UnionProxy.instance.isJoin, "the news");
        expect(LordProxy.instance.vo.isUnion).toBe(true);
    };
    await accept();
    await deputy.get("union_kick", uid);
    // No guild window is open here. The message must come by itself, wherever the player is.
    await game.settle(61_000);
    await game.until(() => game.shows("CONFIRM_UI"), "the news");
    expect([textOf(game, "txtInfor"), UnionProxy.instance.isJoin]).toEqual([Lang.load(NetText.UNION_GONE), false]);
    game.run(500);
    press(game, "btnOK");

    // Having been put out does not bar a return, so the same steps work a second time.
    await accept();
    await UnionProxy.instance.checkEnter();
    await enterScene(game, SceneID.UNION, "UNION_UI");
    // Changed on the server after the player entered the scene. Opening the hall must show the new
    // text and not the one loaded before.
    await deputy.get("union_notice", "换人了");
    await pressFor(game, "btnHall", "UNION_INFOR_UI");
    const rights = (): boolean[] => ["btnCession", "btnNotice", "groupApply"].map(right => game.find(right) !== null);
    expect([textOf(game, "txtNotice"), ...rights()]).toEqual(["换人了", false, false, false]);
    await deputy.get("union_cession", uid);
    await game.settle(61_000);
    // The hall stays open the whole time. The leader's three parts must appear in it without
    // closing and opening it again.
    await game.until(() => !rights().includes(false), "the leader's buttons");
});
