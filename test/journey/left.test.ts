/*
 * Checks what a player keeps when he closes the page at an awkward moment: right after a victory,
 * on the board of a won floor, or in the middle of a quiz. Each test brings the shared game to
 * that moment, calls `closePage` and looks at the state loaded afterwards. The first test
 * registers the player and the later ones go on with him, so their order matters.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Dungeon } from "../../src/config/ids/Dungeon";
import { Mission } from "../../src/config/ids/Mission";
import { Location } from "../../src/core/scene/Location";
import { SceneID } from "../../src/core/scene/SceneID";
import { SceneManager } from "../../src/core/scene/SceneManager";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { TaskProxy } from "../../src/model/task/TaskProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../src/model/unlock/UnlockProxy";
import { saveWhenLeft } from "../../src/net/store/saveWhenLeft";
import { openHub, visit } from "../lobby/fuben/hub";
import { type Game, play } from "../play";
import { battleOf } from "../worlds/onlineTown";
import { tapMask, textOf } from "../worlds/uiGame";
import { arrive, follow, press, register } from "./walk";

let game: Game;
beforeAll(async () => {
    game = await play();
});
afterAll(() => game.close());

/** The player closes the page and opens it again. */
async function closePage(): Promise<void> {
    // An EventTarget with `hidden` set takes the place of the document. It must be there before
    // `saveWhenLeft` is called and until the event is dispatched; the real globals come back right
    // after.
    const page = Object.assign(new EventTarget(), { hidden: true });
    vi.stubGlobal("document", page);
    saveWhenLeft();
    page.dispatchEvent(new Event("visibilitychange"));
    vi.unstubAllGlobals();
    // Reloading while a request is pending could load the state from before the last save.
    await game.until(() => !game.browser.pending, "the last save");
    await game.reload();
    await press(game, "btnEnter");
    await arrive(game, "HomeUI");
}

test("who closes the page as the last enemy falls has won, and his captive waits", async () => {
    await register(game, "player03", "周扛刀");
    HellProxy.instance.cur.setv(2);
    // A function, so that the row is looked up again after the reload instead of being kept from
    // before it.
    const mission = (): boolean => MissionProxy.instance.row(Mission.FIRST).isComplete;
    await SceneManager.instance.createBattle(Location.MISSION, MissionProxy.instance.row(Mission.FIRST), true, false);
    await follow(game, "BATTLE_GATHER_UI");
    // The victory is set directly, and the page closes before any result window is dealt with.
    battleOf().setResult(true);
    await closePage();
    expect([mission(), TaskProxy.instance.nextStep?.funcArg]).toEqual([true, Mission.FIRST]);
    await press(game, "btnWorld");
    await arrive(game, "BATTLE_CAPTURE_UI");
});

test("who closes the page on the board of a won floor hears next time what it opened, once", async () => {
    // The floor set here is the one whose unlock is looked up below, so both numbers must change
    // together.
    HellProxy.instance.cur.setv(8);
    HellProxy.instance.teamList = LordProxy.instance.vo.hero.list.map(({ roleInfo }) => roleInfo.id);
    await SceneManager.instance.createBattle(Location.HELL, HellProxy.instance.curInfo, true, false);
    battleOf().setResult(true);
    await closePage();
    await arrive(game, "DIALOG_UI");
    await follow(game, "UNLOCK_SHOW_UI");
    expect(textOf(game, "txtName")).toBe(UnlockProxy.instance.getInfoWithHell(8)!.name);
    tapMask(game);
    // Entering the town a second time shows that the news is not told again.
    await SceneManager.instance.jump(SceneID.HOME);
    game.run(1000);
    expect(game.shows("DIALOG_UI")).toBe(false);
});

test("who closes the page during the quiz has used his entry", async () => {
    await openHub(game);
    await visit(game, Dungeon.SZQR, "SZQR_ENTER_UI");
    game.tap("btnEnter");
    game.run(300);
    expect(game.shows("SZQR_GAME_UI")).toBe(true);
    await closePage();
    // The quiz was opened but not finished, so the entry must have been counted at the start and
    // saved.
    expect(FubenProxy.instance.getVO(Dungeon.SZQR).leftEnterNum).toBe(0);
});
