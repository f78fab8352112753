/*
 * Drives the settings window with a registered account: volumes and saving, the change of name,
 * and leaving for the title. The tests build on each other and keep their order, since the second
 * expects the registered name and the last one gives the account up. Replies arrive through
 * promises, so the tests wait with game.until for a flag or a window instead of awaiting the
 * request itself.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { ConstData } from "../../../src/core/ConstData";
import { Layers } from "../../../src/core/Layers";
import { SaveMark } from "../../../src/core/scene/SaveMark";
import { SoundManager } from "../../../src/core/sound/SoundManager";
import type { Button } from "../../../src/engine/Button";
import type { HomeUI } from "../../../src/home/HomeUI";
import { OptionText } from "../../../src/home/option/OptionText";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { OptionProxy } from "../../../src/model/option/OptionProxy";
import { ask } from "../../../src/net/ask";
import { TimeProxy } from "../../../src/net/clock/TimeProxy";
import { Store_Login_Req } from "../../../src/net/store/Store_Login_Req";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { platform } from "../../../src/platform/platform";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { register } from "../../worlds/online";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";

const game = townForAll();
const store = () => StoreProxy.instance.store;

beforeAll(async () => {
    // The registration is watched through a flag, so that the game can go on running while the
    // reply is pending.
    let ready = false;
    void register("renamer-1", "糜竺").then(() => {
        ready = true;
    });
    await game.until(() => ready, "the account");
    TimeProxy.instance.start();
    await enterTown(game);
});

async function openOptions(): Promise<void> {
    // An earlier test may have left the window open, and then the button behind it must not be
    // tapped.
    if (game.shows("OPTION_UI")) return;
    game.tap("btnOption");
    await game.until(() => game.shows("OPTION_UI"), "the settings");
    game.run(300);
}

const track = (): string | undefined => SoundManager.music.curSound?.info.name;

/** Taps a part and returns the toast that appears. */
function answer(part: string): string {
    game.tap(part);
    // The toast is read before time runs on. The run afterwards lets it pass, so that the next
    // call does not read an old answer; no toast gives an empty string.
    const text = textOf(game, "txt") ?? "";
    game.run(2500);
    return text;
}

test("volumes follow their knobs, are heard at once and come back with the save", async () => {
    await openOptions();
    const option = OptionProxy.instance;
    const heard = { volume: 0.5 };
    // A track reduced to what the test needs: a channel whose volume can be watched. It starts at
    // 0.5, so the 0.7 below must come from the knob.
    SoundManager.music.curSound = { channel: heard, info: {}, clean: () => {}, stop: () => {} } as never;
    game.drag("imgMusicItem", 42, 30);
    expect([option.volMusic, heard.volume]).toEqual([70, 0.7]);
    // The drag goes far beyond the end of the bar, and the volume has to stop at 0.
    game.drag("imgAudioItem", -400, 0);
    expect(option.volAudio).toBe(0);
    game.drag("imgMusicItem", -400, 0);
    // as in a scene that was entered while the music was off
    SoundManager.music.curSound = null;
    game.drag("imgMusicItem", 400, 0);
    expect(track()).toBe("BGM_HOME");

    const shaken = vi.spyOn(platform, "shake");
    game.tap("btnShake");
    game.tap("btnShake");
    // Of two taps one shakes the device, and the shaking was asked for with false. The third tap
    // moves the switch once more, which the save at the end shows as a 0.
    expect(shaken.mock.calls).toEqual([[false]]);
    game.tap("btnShake");

    game.tap("btnSave");
    await game.until(() => TimeProxy.instance.cloud.running, "the save");
    game.run(10_000);
    // Ten seconds after the save twenty are left, so the button rests for thirty in all. The next
    // 21 seconds go just past the end.
    expect(textOf(game, "btnSave")).toBe("(20s)");
    game.press("btnSave");
    game.release("btnSave");
    expect((game.find("btnSave") as Button).enabled).toBe(false);
    game.run(21_000);
    expect((game.find("btnSave") as Button).enabled).toBe(true);

    let kept = "";
    void ask(new Store_Login_Req()).then(reply => {
        kept = reply![0]!;
    });
    await game.until(() => kept !== "", "what was saved");
    // What comes back is the sound volume 0, the music volume 100 and the switches, of which the
    // first is off after three taps.
    expect(JSON.parse(kept).option).toEqual([0, 100, [0, ...option.openList.slice(1)]]);
});

test("a new name costs a card, and only when it is accepted", async () => {
    await openOptions();
    game.tap("btnRename");
    game.run(300);
    const type = (name: string): void => game.type("txtInput", name);
    type("   ");
    expect(answer("btnOK")).toBe(Lang.load(CommonText.NAME_EMPTY));
    // Blanks around the name are cut off before the comparison, so this still counts as the old
    // name.
    type(` ${store().nickname} `);
    expect(answer("btnOK")).toBe(Lang.load(OptionText.NAME_UNCHANGED));
    type("关云短");
    game.tap("btnOK");
    game.run(500);
    expect(game.shows("QUICK_BUY_UI")).toBe(true);
    tap(game.stage, 4, 300);
    game.run(300);

    GoodProxy.instance.addItem(Good.RENAME_CARD, 2, false);
    // This name is refused only after it was sent. Both cards must still be there, which shows
    // that the card is taken after the acceptance and not before.
    type("<b>");
    game.tap("btnOK");
    await game.until(() => game.shows("CONFIRM_UI"), "the refusal");
    expect([GoodProxy.instance.getNum(Good.RENAME_CARD), store().nickname]).toEqual([2, "糜竺"]);
    game.run(300);
    game.tap("btnOK");
    game.run(300);

    game.tap("btnRand");
    type("关云短");
    game.tap("btnOK");
    await game.until(() => !game.shows("RENAME_UI"), "the new name");
    expect([GoodProxy.instance.getNum(Good.RENAME_CARD), textOf(game, "txtName")]).toEqual([1, "关云短"]);
    // The home screen behind the window has to show the new name too, without being opened again.
    expect((Layers.getUI("HomeUI", false) as HomeUI).txtName.text).toBe("关云短");
    // The rename must leave no save waiting.
    expect(SaveMark.instance.willSave).toBe(false);
});

test("another account begins at the title, where nothing of this one is remembered", async () => {
    await openOptions();
    game.run(1000);
    game.tap("btnLogout");
    game.run(800);
    game.tap("btnOK");
    await game.until(() => game.shows("TITLE_UI"), "the title");
    expect([StoreProxy.instance.cache.account, localStorage.getItem(ConstData.KEY_LOGIN)]).toEqual([null, null]);
});
