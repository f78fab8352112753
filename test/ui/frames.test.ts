/*
 * Opens the message, question, reward, dialogue and purchase frames and works them by taps,
 * checking what is on the screen, whether the game rests and which callbacks ran. The frames are
 * shared instances, so beforeEach makes a new game and an empty list of sounds for each test. Time
 * passes through game.run alone, and the waits between taps therefore decide whether a frame is
 * still entering, open or gone.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Good } from "../../src/config/ids/Good";
import { GameCore } from "../../src/core/GameCore";
import { Layers } from "../../src/core/Layers";
import { SaveMark } from "../../src/core/scene/SaveMark";
import { SceneID } from "../../src/core/scene/SceneID";
import { SoundManager } from "../../src/core/sound/SoundManager";
import type { Image } from "../../src/engine/Image";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { NeedVO } from "../../src/model/good/NeedVO";
import { RewardVO } from "../../src/model/good/RewardVO";
import { EffectManager } from "../../src/ui/effects/EffectManager";
import { ConfirmFrame } from "../../src/ui/frames/ConfirmFrame";
import { DialogFrame } from "../../src/ui/frames/DialogFrame";
import { LockFrame } from "../../src/ui/frames/LockFrame";
import { NewsFrame } from "../../src/ui/frames/NewsFrame";
import { PromptFrame } from "../../src/ui/frames/PromptFrame";
import { RewardGetFrame } from "../../src/ui/frames/RewardGetFrame";
import { ServerTipFrame } from "../../src/ui/frames/ServerTipFrame";
import { TroubleFrame } from "../../src/ui/frames/TroubleFrame";
import { NeedGroup } from "../../src/ui/items/NeedGroup";
import type { Game } from "../play";
import { tapMask, textOf, uiGame } from "../worlds/uiGame";

let game: Game;
let sounds: string[];

beforeEach(async () => {
    const good = [
        { id: 1001, name: "金锭" },
        { id: 1103, name: "老酱", quality: 3, shop_price: 35 },
    ];
    // A dialogue is one string: its lines are joined by H, and the fields of a line by &. The
    // third field turns the portrait: 1 gives scale 1, and 0 gives -1.
    game = await uiGame({ good, dialog: [{ id: 7, list: ["ROLE_ICON601&刘备&1&早", "ROLE_ICON602&张飞&0&酒呢"].join("H") }] });
    sounds = [];
    // Nothing is played; the names are collected in order, so a test can compare the whole list.
    vi.spyOn(SoundManager.audio, "play").mockImplementation(name => void sounds.push(name));
});

afterEach(() => game.close());

test("a second message takes the place of the first, and the game rests until it is read", () => {
    const said: string[] = [];
    ConfirmFrame.instance.create("一", () => said.push("一"), null, true);
    ConfirmFrame.instance.create("二", () => said.push("二"));
    game.run(200);
    expect([textOf(game, "txtInfor"), GameCore.render.pause]).toEqual(["二", true]);
    game.tap("btnOK");
    // The callback of the replaced message is dropped: said holds the second word alone, and a
    // single OK lets the game go on.
    expect([said, GameCore.render.pause, game.shows("CONFIRM_UI")]).toEqual([["二"], false, false]);
});

test("news wait until the player has seen what he has won, and come one after the other", () => {
    // Both news are asked for before the rewards open, and still have to wait behind them.
    for (const news of ["体力上限110", "体力上限120"]) NewsFrame.instance.create(news, "AUDIO_LEVELUP");
    RewardGetFrame.instance.create([new RewardVO(1001, 5)]);
    game.run(600);
    expect(game.shows("CONFIRM_UI")).toBe(false);
    tapMask(game);
    for (const news of ["体力上限110", "体力上限120"]) {
        game.run(200);
        expect(textOf(game, "txtInfor")).toBe(news);
        game.tap("btnOK");
    }
    // With both read, the queue is empty and no third message may come.
    game.run(200);
    expect(game.shows("CONFIRM_UI")).toBe(false);
});

test("an invisible mask still keeps touches from what lies below", () => {
    PromptFrame.instance.create("买吗", null);
    game.run(600);
    ConfirmFrame.instance.create("等等", null, null, false, null, true, 0);
    game.run(200);
    // game.tap throws "covered" when something else lies over the button. The prompt is still
    // there, but the message above it takes the touch although its mask is drawn with 0.
    expect(() => game.tap("btnCancel")).toThrow("covered");
});

test("a question waits for its entrance, calls back for OK only, and Cancel lets it leave", () => {
    const answer = vi.fn();
    PromptFrame.instance.create("买吗", answer);
    // Until the entrance is over the button cannot be reached, so a tap made too early gives no
    // answer.
    expect(() => game.tap("btnOK")).toThrow("covered");
    game.run(600);
    game.tap("btnCancel");
    // After Cancel the prompt takes time to leave: still on the screen at 200 ms, gone at 500. OK,
    // further down, closes it at once.
    game.run(200);
    expect(game.shows("PROMPT_UI")).toBe(true);
    game.run(300);
    expect([game.shows("PROMPT_UI"), answer.mock.calls.length]).toEqual([false, 0]);
    PromptFrame.instance.create("买吗", answer);
    game.run(600);
    game.tap("btnOK");
    expect([game.shows("PROMPT_UI"), answer.mock.calls.length]).toEqual([false, 1]);
});

test.each([
    { delay: 3, ms: 1000, seen: false },
    { delay: 3, ms: 3200, seen: true },
    { delay: 0, ms: 0, seen: true },
])("$ms ms after a request that may take $delay s the notice is seen: $seen", ({ delay, ms, seen }) => {
    // The battle rests during the wait, which shows that the delay of the notice runs on
    // regardless.
    GameCore.instance.pauseInside(game);
    PromptFrame.instance.create("买吗", null);
    game.run(600);
    ServerTipFrame.instance.initilize(delay, "等等");
    ServerTipFrame.instance.create();
    // Touches are blocked from the moment of create, even in the cases where the notice itself is
    // not seen yet.
    expect(() => game.tap("btnOK")).toThrow("covered");
    game.run(ms);
    expect(game.shows("SERVER_TIP_UI")).toBe(seen);
    ServerTipFrame.instance.close();
    // In the case of 1000 ms the delay of 3 s has not run out at close. Waiting 4000 ms more
    // proves that closing also calls off the notice still to come.
    game.run(4000);
    expect(game.shows("SERVER_TIP_UI")).toBe(false);
    game.tap("btnOK");
});

test("only the game takes a lock away", () => {
    // Called before this test has made a lock, so dispose has to bear having nothing to remove.
    LockFrame.dispose();
    LockFrame.instance.create("连线");
    // The tap on the mask must change nothing; the text and the pause are checked after it.
    tapMask(game);
    expect([textOf(game, "txt"), GameCore.render.pause]).toEqual(["连线", true]);
    LockFrame.dispose();
    expect([game.shows("TIP_KUANG_UI"), GameCore.render.pause]).toEqual([false, false]);
});

test("up to ten rewards stand, more scroll, new ones take the place of the old", () => {
    const rewards = (count: number) => Array.from({ length: count }, () => new RewardVO(Good.OLD_JAR, 2));
    const done = vi.fn();
    RewardGetFrame.instance.create(rewards(11));
    game.run(400);
    expect([game.find("groupScroll")?.children.length, game.find("group")]).toEqual([11, null]);
    // The ten rewards replace the eleven without a tap in between, and the frame changes from the
    // scrolling group to the plain one. Just the callback given here is expected when the mask is
    // tapped.
    RewardGetFrame.instance.create(rewards(10), done);
    game.run(400);
    expect([game.find("group")?.children.length, game.find("groupScroll")]).toEqual([10, null]);
    tapMask(game);
    expect([game.shows("REWARD_GET_UI"), done.mock.calls.length]).toEqual([false, 1]);
});

test("a dialogue goes on with each tap and ends with the one after its last line", () => {
    const done = vi.fn();
    DialogFrame.instance.create(7, done);
    const icon = game.find("imgIcon") as Image;
    // a tap meant for what stood there before
    tapMask(game);
    expect([textOf(game, "txtDialog"), icon.scale.x]).toEqual(["刘备：\n早", 1]);
    // Taps count from 400 ms after the opening. The wait belongs to the opening and not to each
    // line, since the last two taps follow each other directly.
    game.run(400);
    tapMask(game);
    expect([textOf(game, "txtDialog"), icon.scale.x, sounds]).toEqual(["张飞：\n酒呢", -1, ["AUDIO_CLICK_DIALOG"]]);
    expect(done).not.toBeCalled();
    tapMask(game);
    // One sound in all: neither the tap that came too early nor the one that closes the dialogue
    // makes any.
    expect([game.shows("DIALOG_UI"), done.mock.calls.length, sounds.length]).toEqual([false, 1, 1]);
});

test("the story goes on where a dialogue is skipped or has no lines", () => {
    const done = vi.fn();
    DialogFrame.instance.create(7, done);
    game.tap("btnSkip");
    // The table has no dialogue 8, so no frame opens, but done is called nevertheless. Otherwise a
    // story waiting for it would stand still.
    DialogFrame.instance.create(8, done);
    expect([game.shows("DIALOG_UI"), done.mock.calls.length]).toEqual([false, 2]);
});

test("what is short is bought at once, and costs on the screen know it", () => {
    const costs = new NeedGroup(1, 0, 0, 100, 1, false, Layers.frameLayer);
    costs.show([new NeedVO(Good.OLD_JAR, 2)]);
    // At 35 apiece, 80 ingots pay for two jars (70) but not for three (105). The steps below try
    // three first and then go back to two.
    GoodProxy.instance.addItem(Good.INGOT, 80, false);
    EffectManager.addLackText(Good.OLD_JAR);
    game.run(200);
    // The count begins at 1 and cannot go below it, though the tap still makes its sound.
    game.tap("btnReduce");
    expect([textOf(game, "txtChoose"), sounds]).toEqual(["1", ["AUDIO_CLICK"]]);
    for (const count of [2, 3]) {
        game.tap("btnAdd");
        expect(textOf(game, "txtChoose")).toBe(String(count));
    }
    game.tap("btnOK");
    expect(textOf(game, "txt")).toBe("214:金锭,###1,###2");
    game.tap("btnReduce");
    game.tap("btnOK");
    game.run(600);
    expect(textOf(game, "txtInfor")).toBe("548:70,2,老酱");
    game.tap("btnOK");
    const { instance } = GoodProxy;
    expect([instance.getNum(Good.INGOT), instance.getNum(Good.OLD_JAR), game.shows("QUICK_BUY_UI")]).toEqual([10, 2, false]);
    // The row of costs was shown before the purchase and is not shown again here; it must notice
    // the two new jars by itself to read 2/2.
    expect([textOf(game, "txtInfor"), textOf(game, "txtNum")]).toEqual(["老酱×2", "2/2"]);
});

test("a purchase offers what is missing, and goes on counting while a button is held", () => {
    GoodProxy.instance.addItem(Good.OLD_JAR, 2, false);
    EffectManager.addLackText(Good.OLD_JAR, 9);
    game.run(200);
    // Nine are needed and two are owned, so 7 are offered.
    expect(textOf(game, "txtChoose")).toBe("7");
    game.press("btnAdd");
    game.run(2000);
    game.release("btnAdd");
    game.run(1000);
    const count = Number(textOf(game, "txtChoose"));
    // Holding the button for two seconds must add more than ten to the 7, far more than one tap
    // would.
    expect(count).toBeGreaterThan(17);
    game.tap("btnReduce");
    expect(textOf(game, "txtChoose")).toBe(String(count - 1));
});

test("news is told once, in order, also to a lord without heroes", () => {
    for (const line of ["矿", "镖", "矿"]) TroubleFrame.addTip(line);
    SaveMark.instance.curID = SceneID.HOME;
    TroubleFrame.instance.initilize();
    // The scene changes before the notice comes up, so it stays away, and its lines are kept for
    // the next attempt.
    SaveMark.instance.curID = SceneID.WORLD;
    game.run(1400);
    expect(game.shows("TROUBLE_NOTICE_UI")).toBe(false);
    TroubleFrame.instance.initilize();
    // Asking twice must still give one notice, which a single tap on btnClose removes. The line
    // added twice stands in it once, and the list is empty afterwards.
    TroubleFrame.instance.initilize();
    game.run(1400);
    expect([textOf(game, "txtInfor"), textOf(game, "txtName"), TroubleFrame.list]).toEqual(["·矿\n·镖", undefined, []]);
    expect(game.find("imgTip")).toBeNull();
    game.tap("btnClose");
    expect(game.shows("TROUBLE_NOTICE_UI")).toBe(false);
});

test("a long notice says that it goes on, until its end is seen", () => {
    for (let line = 1; line <= 11; line++) TroubleFrame.addTip(String(line));
    TroubleFrame.instance.show();
    game.run(1000);
    expect(game.find("imgTip")).not.toBeNull();
    // Dragging up by 200 brings the end of the eleven lines into view, and with it the hint has to
    // vanish.
    game.drag("txtInfor", 0, -200);
    game.run(1500);
    expect(game.find("imgTip")).toBeNull();
});
