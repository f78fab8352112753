/*
 * Opens the panels in which the player picks heroes, taps their rows and looks at what reaches the
 * callback. BattleChoosePanel collects as many heroes as it is asked for and marks them as taken
 * only when confirmed; SkillHeroChoosePanel gives back a single hero of a running fight at the
 * first tap. Both hold the game paused while they are open. The panel of the current test is kept
 * in a shared variable and destroyed after it.
 */
import { afterEach, expect, test, vi } from "vitest";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { BattleHeroStatus } from "../../../src/battle/role/BattleHeroStatus";
import { BattleChoosePanel } from "../../../src/battle/screen/BattleChoosePanel";
import type { BattleChooseUI } from "../../../src/battle/screen/BattleChooseUI";
import { SkillHeroChoosePanel } from "../../../src/battle/screen/SkillHeroChoosePanel";
import { CommonText } from "../../../src/config/CommonText";
import { row } from "../../../src/config/row";
import { GameCore } from "../../../src/core/GameCore";
import { RoleShowPanel } from "../../../src/mission/screen/RoleShowPanel";
import { HeroGameVO } from "../../../src/model/hero/HeroGameVO";
import { LordVO } from "../../../src/model/lord/LordVO";
import { tap as tapAt } from "../../touch";
import { fieldForAll } from "../../worlds/forAll";
import { closeBar, openBar } from "./practice";

const game = fieldForAll();

let panel: BattleChoosePanel | SkillHeroChoosePanel;
afterEach(() => panel.destroy());

/** Opens the choice of this many heroes; they are identified by their ids. */
function open(amount: number, force = false): { list: BattleHeroStatus[]; chosen: () => unknown; tap(index: number): void } {
    const list = [601, 602, 603, 604, 605].map(id => new BattleHeroStatus(new HeroGameVO(id, new LordVO())));
    // The first two are made unavailable, so that the panel has something to move behind the free
    // heroes.
    list[0].status.setv(1);
    list[1].status.setv(2);
    const callback = vi.fn();
    const chooser = new BattleChoosePanel(callback, null, force);
    panel = chooser;
    chooser.initilize(list, amount, CommonText.CHOOSE_FIGHTERS);
    game.run(600);
    // The rows are 79 apart and the first lies at 150, so index 2 is tapped at 308.
    const tap = (index: number): void => tapAt(game.stage, 300, 150 + 79 * index);
    // Gives undefined as long as the callback has not been called.
    return { list, chosen: () => callback.mock.calls[0]?.[0], tap };
}

test("heroes come in the order in which they were tapped, no more than asked for, and only the free", () => {
    const { list, chosen, tap } = open(2);
    // The panel sorts the given array itself, so from here on an index means the row on the
    // screen. The free heroes come first, and the two that cannot be had stand at 3 and 4.
    expect(list.map(({ status }) => status.v)).toEqual([0, 0, 0, 2, 1]);
    expect([GameCore.render.pause, (panel.UI as BattleChooseUI<BattleHeroStatus>).btnOK.enabled]).toEqual([true, false]);
    tap(2);
    tap(0);
    // Two are chosen already, so the third tap only brings up a message.
    tap(1);
    expect(list.map(({ isChoose }) => isChoose)).toEqual([true, false, true, false, false]);
    expect(game.shows("TIP_KUANG_UI")).toBe(true);
    // A second tap gives up the hero and frees a place for index 1. Index 3 is not free and
    // changes nothing, so 0 and 1 remain, in the order of their taps.
    tap(2);
    tap(1);
    tap(3);
    expect((panel.UI as BattleChooseUI<BattleHeroStatus>).txtTip.text).toContain("（2/2）");
    game.tap("btnOK");
    expect(chosen()).toEqual([list[0], list[1]]);
    // Confirming sets the status of the two chosen heroes to 1 and ends the pause.
    expect([list.map(({ status }) => status.v), GameCore.render.pause]).toEqual([[1, 1, 0, 2, 1], false]);
});

test("of one hero the choice moves; cancelling changes nothing", () => {
    const { list, chosen, tap } = open(1);
    tap(0);
    tap(1);
    // When one hero is asked for, another tap on him does not give him up, unlike in a choice of
    // several.
    tap(1);
    expect(list.map(({ isChoose }) => isChoose)).toEqual([false, true, false, false, false]);
    game.tap("btnCancel");
    expect([chosen(), list[1].status.v, GameCore.render.pause]).toEqual([undefined, 0, false]);
});

test("an enemy who is introduced meanwhile does not end the rest", () => {
    open(1);
    const other = new RoleShowPanel();
    other.initilize(row("role", 239));
    game.run(1500);
    expect(game.shows("ROLE_SHOW_UI")).toBe(true);
    game.tap("btnClose");
    other.destroy();
    // The other panel has closed, but the choice below it is still open and has to keep its pause.
    expect(GameCore.render.pause).toBe(true);
    game.tap("btnCancel");
    expect(GameCore.render.pause).toBe(false);
});

test("one touch fills the free places with the strongest, who need not be the rarest", () => {
    const { list, chosen, tap } = open(2);
    // Raises the strength of the third row far above the rest. The row tapped by hand keeps its
    // place, and the button fills only the one still free.
    list[2].br.setv(1_000_000);
    tap(1);
    game.tap("btnBest");
    game.tap("btnOK");
    expect(chosen()).toEqual([list[1], list[2]]);
});

test("a forced choice has no way round it", () => {
    open(1, true);
    // Taps beside the panel, which would dismiss a choice that is not forced.
    tapAt(game.stage, 4, 4);
    expect([game.shows("BATTLE_CHOOSE_UI"), game.shows("btnCancel")]).toEqual([true, false]);
});

test("an item asks for its hero; a tap beside them takes it back", () => {
    const opened = openBar("hero:601,602,603&enemy:231");
    const chooser = new SkillHeroChoosePanel();
    panel = chooser;
    const given = vi.fn();
    const ask = (): void => {
        chooser.initilize(given);
        game.run(500);
    };
    ask();
    // Lands beside the heroes: the panel closes and the pause ends without a call. The same panel
    // must then open a second time.
    tapAt(game.stage, 20, 520);
    expect([given.mock.calls.length, GameCore.render.pause, panel.isOpen]).toEqual([0, false, false]);
    ask();
    tapAt(game.stage, 480, 260);
    expect(given.mock.calls).toEqual([[CampManager.instance.friendHero[1]]]);
    expect(GameCore.render.pause).toBe(false);
    // The hook after each test destroys the panel only, so the battle has to be closed here.
    closeBar(opened);
});
