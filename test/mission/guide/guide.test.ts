/*
 * Follows the arrows and dialogues that lead a player through town, map and windows, mostly by
 * tapping where the arrow points and checking what opens. A guide is a list of command strings,
 * started at once by guide or handed to the town on entering it. One game and its proxies serve
 * the whole run, so tests set the progress they need before they enter a scene. Looking for the
 * arrow also moves the clock, by 700 ms a call, so the order of checks matters.
 */
import { type Container, EventBoundary } from "pixi.js";
import { expect, test, vi } from "vitest";
import { Good } from "../../../src/config/ids/Good";
import { Hero } from "../../../src/config/ids/Hero";
import { UnlockInforVO } from "../../../src/config/progress/UnlockInforVO";
import type { LayoutEUI } from "../../../src/core/panel/LayoutEUI";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import type { Label } from "../../../src/engine/Label";
import type { HeroBodyUI } from "../../../src/home/equip/HeroBodyUI";
import type { HomeUI } from "../../../src/home/HomeUI";
import { Guide_Put_Equip_Obj } from "../../../src/mission/guide/Guide_Put_Equip_Obj";
import { GuideManager } from "../../../src/mission/guide/GuideManager";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { GoodUtils } from "../../../src/model/good/GoodUtils";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { PackProxy } from "../../../src/model/option/PackProxy";
import { TaskProxy } from "../../../src/model/task/TaskProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { TroubleFrame } from "../../../src/ui/frames/TroubleFrame";
import { touch } from "../../touch";
import { townForAll } from "../../worlds/forAll";
import { startPlayer } from "../../worlds/player";
import { enterTown } from "../../worlds/town";
import { enterMap, openMap } from "../world/map";
import { arrow, listen, tapTip, tip } from "./arrow";

const game = townForAll(60);

/**
 * Commands are joined by semicolons and their fields by &, so neither sign can be used inside a
 * field.
 */
const script = (commands: string[]): UnlockInforVO => new UnlockInforVO({ id: 1, name: "新功能", des: "", cmd_list: commands.join(";") });
const guide = (...commands: string[]): void => GuideManager.instance.create(script(commands));

/**
 * Climbs from the node to the root and counts the node itself. A hit test returns the innermost
 * object, often a picture or label inside the button, so comparing it directly would fail. Nothing
 * hit gives false.
 */
function within(node: Container | null, part: Container): boolean {
    for (let one = node; one; one = one.parent) if (one === part) return true;
    return false;
}

test("every new feature's arrow points at its button in town", () => {
    const wrong: string[] = [];
    const steps = UnlockProxy.instance.list.flatMap(({ baseInfo }) => baseInfo.cmdArr!.filter(command => command.startsWith("0&HomeUI")));
    // Features may share a step; the set tries each different one once.
    for (const step of new Set(steps)) {
        guide(step);
        const { x, y } = tip(game);
        // Somebody may just walk by.
        for (const { body } of (game.find("HomeUI") as HomeUI).walker.list) body.visible = false;
        touch(game.stage, "pointermove", x, y);
        // The fourth field names the button: "0&WorldUI&0&btnWorld&groupWorld&40&-35&90" gives
        // btnWorld.
        const button = (game.find("HomeUI") as LayoutEUI & Record<string, Container>)[step.split("&")[3]];
        if (!within(new EventBoundary(game.stage).hitTest(x, y), button)) wrong.push(`${step} at ${Math.round(x)}, ${Math.round(y)}`);
    }
    // Misses are collected and compared with an empty list, so a failure names each wrong arrow
    // with its place and not just the first.
    expect(wrong).toEqual([]);
});

test.each([
    { floor: 2, deed: "a general is fed", isDone: () => LordProxy.instance.vo.hero.list[0].level.v > 1 },
    { floor: 4, deed: "his troops are trained", isDone: () => HeroProxy.instance.hasTrained },
    { floor: 5, deed: "something is packed", isDone: () => PackProxy.instance.good.length > 0 },
])("the arrows after floor $floor lead on until $deed", async ({ floor, isDone }) => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(floor + 1);
    LordProxy.instance.vo.level.setv(5);
    HeroProxy.instance.addEmploy(Hero.FIRST);
    LordProxy.instance.vo.hero.list[0].curDot.setv(1);
    // Ample supplies, so that no deed fails for want of goods.
    for (const good of [Good.GOLD, Good.JAR, Good.TRAIN_ORDER, Good.RATION]) GoodProxy.instance.addItem(good, 9999, false);
    const steps = UnlockProxy.instance.getInfoWithHell(floor)!.cmdArr!;
    // Keeps the last step that starts in town and what follows it. Flags of false, true, true,
    // false give index 2, so the first two steps are dropped.
    const way = steps.slice(steps.map(step => step.startsWith("0&HomeUI")).lastIndexOf(true));
    await enterTown(game, { type: "GUIDE", data: script(way) });
    const placeOf = (): Container | null => arrow(game)?.parent ?? null;
    for (let place: Container | null = null; !isDone(); ) {
        // Waits for an arrow with another parent than the last one, as a tap on the old place
        // would not lead on. The first round has null as its old place and takes whichever arrow
        // comes.
        await game.until(() => ![null, place].includes(placeOf()), "the next arrow");
        place = placeOf();
        tapTip(game);
    }
    expect(arrow(game) === null).toBe(true);
});

test.each([
    { case: "its present", taken: 0, place: "btnUnlock" },
    { case: "its street, if the present was taken before", taken: 1, place: "btnTavern" },
])("the bird catcher's arrow first leads to $case", async ({ taken, place }) => {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(14);
    // Marks the presents of all features alike, so the row alone decides whether the arrow stops
    // at the present or goes straight to the street.
    for (const { status } of UnlockProxy.instance.list) status.setv(taken);
    // Leaves out commands of other kinds, such as dialogues, so that an arrow comes first.
    const way = UnlockProxy.instance.getInfoWithHell(13)!.cmdArr!.filter(step => step.startsWith("0"));
    await enterTown(game, { type: "GUIDE", data: script(way) });
    const { x, y } = tip(game);
    touch(game.stage, "pointermove", x, y);
    expect(within(new EventBoundary(game.stage).hitTest(x, y), game.find(place)!)).toBe(true);
});

test("who has followed a feature's arrow and only looked round is led on in the town", async () => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    HellProxy.instance.cur.setv(5);
    // Just the steps for the barracks button remain, so the arrow seen after closing the window
    // has to come from the town and not from a later step.
    const way = UnlockProxy.instance.getInfoWithHell(4)!.cmdArr!.filter(step => step.includes("btnBarrack"));
    await enterTown(game, { type: "GUIDE", data: script(way) });
    await game.until(() => arrow(game) !== null, "the arrow");
    tapTip(game);
    await game.until(() => game.shows("HeroUI"), "the barracks");
    game.run(1000);
    game.tap("btnClose");
    expect(arrow(game)).not.toBeNull();
});

test.each([
    { button: "btnOption", view: "OPTION_UI" },
    { button: "btnHonor", view: "HONOR_UI" },
])("the newcomer's arrow comes back when he has closed $view, to which it doesn't lead", async ({ button, view }) => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    HellProxy.instance.cur.setv(5);
    // No script is passed, so the arrow that appears is the town's own one for a newcomer.
    await enterTown(game);
    await game.until(() => arrow(game) !== null, "the arrow");
    // still locked
    game.tap("btnShop");
    game.run(1000);
    expect(arrow(game)).not.toBeNull();
    game.tap(button);
    await game.until(() => game.shows(view), view);
    // One frame is enough here, as arrow itself waits another 700 ms before it looks.
    game.run(16);
    expect(arrow(game)).toBeNull();
    game.run(1000);
    game.tap("btnClose");
    game.run(1000);
    expect(arrow(game)).not.toBeNull();
});

test.each([
    { news: 4, next: "what the tower has opened" },
    { news: 0, next: "the newcomer's arrow" },
])("the notice of what happened overnight is followed by $next", async ({ news }) => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    HellProxy.instance.cur.setv(5);
    HellProxy.instance.news.setv(news);
    // The tip has to be waiting before the town is entered, as the notice is expected there
    // without further action.
    TroubleFrame.addTip("镖车到了");
    await enterTown(game);
    game.run(1400);
    // The windows are read before the arrow, whose search lets 700 ms pass. After the tap on the
    // close button, the dialogue must therefore be there at once, while the arrow has time to
    // come.
    const shown = (): boolean[] => [game.shows("TROUBLE_NOTICE_UI"), game.shows("DIALOG_UI"), arrow(game) !== null];
    expect(shown()).toEqual([true, false, false]);
    game.tap("btnClose");
    expect(shown()).toEqual([false, news > 0, news === 0]);
});

test("the smith's lesson is given on a general who wears something, though a stronger one stands first", async () => {
    const heroes = startPlayer(20, 2);
    const [weaker, stronger] = heroes;
    for (const slot of stronger.body.list) slot.equip = null;
    // Twice the other's rating puts the bare general first. If the weaker one has 100, he gets
    // 200, and a guide that simply took the first would choose him.
    stronger.br.setv(2 * weaker.br.v);
    await enterTown(game, { type: "GUIDE", data: script(["4", "0&HeroUI&1&selectBody&groupRight&-30&40&0"]) });
    game.tap("btnBarrack");
    await game.until(() => game.shows("HeroUI") && arrow(game) !== null, "the arrow");
    tapTip(game);
    await game.until(() => game.shows("HeroBodyUI"), "his gear");
    const page = game.find("HeroBodyUI") as HeroBodyUI;
    expect(page.vo).toBe(weaker);
    // refining lies below the window's edge
    guide("0&HeroBodyUI&1&btnRefine&btnRefine&42&-25&90");
    const { x, y } = tip(game);
    touch(game.stage, "pointermove", x, y);
    // The button can only be hit here if the page has been moved to bring it into view.
    expect(within(new EventBoundary(game.stage).hitTest(x, y), page.btnRefine)).toBe(true);
    // Ends the guide by hand, as its last step is never tapped and the arrow would otherwise stay
    // for the next test.
    GuideManager.instance.clean();
});

test("what the arrow shows is what the player taps, window after window", async () => {
    // Builds the won missions 101 to 108, each with the value 3.
    await openMap(game, Object.fromEntries(Array.from({ length: 8 }, (_, i) => [101 + i, 3])));
    expect([game.shows("DIALOG_UI"), arrow(game)]).toEqual([true, null]);
    listen(game);
    tapTip(game);
    expect(game.shows("WORLD_MAP_UI")).toBe(true);
    tapTip(game);
    await game.until(() => !game.shows("WORLD_MAP_UI"), "the area's ground");
    // The second tap has moved the player on to area 2, and with that the guide is at its end.
    expect([AreaProxy.instance.curWorld.baseInfo.id, arrow(game)]).toEqual([2, null]);
});

test.each([
    { case: "the town, as soon as its turn has come", floor: 2, won: 0, view: "MISSION_ENTER_UI" },
    { case: "the way home, as the tower comes first", floor: 2, won: 101, view: "HomeUI" },
    { case: "the next town, when the tower has had its turn", floor: 3, won: 101, view: "MISSION_ENTER_UI" },
])("on the map the newcomer's arrow shows $case", async ({ floor, won, view }) => {
    await openMap(game, won ? { [won]: 3 } : {});
    // The floor is changed after the map was opened, so the map is entered once more to have the
    // arrow chosen by the new progress.
    HellProxy.instance.cur.setv(floor);
    await enterMap(game);
    tapTip(game);
    await game.until(() => game.shows(view), view);
});

test("of two open towns the arrow shows the one that the newcomer's task names", async () => {
    await openMap(game, { 101: 3, 102: 3, 103: 3, 104: 3 });
    HellProxy.instance.cur.setv(6);
    // Looks the task up by its target, mission 105, and loads it by id, so the test doesn't depend
    // on the numbering of tasks.
    TaskProxy.instance.loadData = String(TaskProxy.instance.configs.find(({ funcArg }) => funcArg === 105)!.id);
    await enterMap(game);
    tapTip(game);
    await game.until(() => game.shows("MISSION_ENTER_UI"), "the way in");
    // Both open towns would show the same kind of window, so the name in it tells which one was
    // tapped.
    expect((game.find("txtName") as Label).text).toBe(MissionProxy.instance.getVO(105)!.baseInfo.name);
});

test("the arrow leads back to a window that is closed by mistake", async () => {
    await openMap(game);
    guide("0&WorldUI&0&btnWorld&groupWorld&40&-35&90", "0&WorldMapUI&1&selectItem&null&735&55&45");
    tapTip(game);
    // Closing the map leaves its step undone, so the arrow has to go back to the button of the
    // step before. The next tap opens the map again, and the one after it finishes the guide.
    game.tap("btnClose");
    tapTip(game);
    expect(game.shows("WORLD_MAP_UI")).toBe(true);
    tapTip(game);
    expect([game.shows("WORLD_MAP_UI"), arrow(game)]).toEqual([false, null]);
});

test("a step whose part does not exist is left out", async () => {
    await openMap(game);
    guide("0&WorldUI&0&btnNone&groupNone&0&0&0", "0&WorldUI&0&btnWorld&groupWorld&40&-35&90");
    // The first tap already opens the map, so the guide has passed over the unknown button without
    // waiting for it.
    tapTip(game);
    expect(game.shows("WORLD_MAP_UI")).toBe(true);
});

test("a guide that ends takes its dialogue along and never goes on", async () => {
    await openMap(game);
    guide("1&1002", "0&WorldUI&0&btnWorld&groupWorld&40&-35&90");
    expect(game.shows("DIALOG_UI")).toBe(true);
    GuideManager.instance.clean();
    // The map step was still to come; no arrow after another 700 ms shows that it was dropped with
    // the dialogue.
    expect([game.shows("DIALOG_UI"), arrow(game)]).toEqual([false, null]);
});

test("a won floor leads home when it opens something, else back to the tower", () => {
    // The scene change is replaced by a promise that is already fulfilled, so the calls are
    // recorded and the shared game stays where it is.
    const switches = vi.spyOn(SceneManager.instance, "create").mockResolvedValue();
    GuideManager.instance.checkHell(5);
    GuideManager.instance.checkHell(31);
    const { calls } = switches.mock;
    switches.mockRestore();
    // Compares just the fields given here, so the opened feature is known by its openID and its
    // other data may change freely. Floor 5 opens something, floor 31 does not and passes null.
    expect(calls).toMatchObject([
        ["home", { type: "GUIDE", data: { openID: 5 } }, true],
        ["hell", null, true],
    ]);
});

test("the first guide dresses a general and ends before the tower", async () => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    // One piece for each of the seven slots, with the ids 7000, 7100 and so on up to 7600.
    for (let slot = 0; slot < 7; slot++)
        EquipProxy.instance.list.push(GoodUtils.createEquip(EquipProxy.instance.getInfo(7000 + 100 * slot)!));
    await enterTown(game, { type: "GUIDE", data: new Guide_Put_Equip_Obj() });
    game.run(300);
    listen(game);
    const hero = LordProxy.instance.vo.hero.list[0];
    const worn = (): number => hero.body.list.filter(({ equip }) => equip).length;
    for (const view of ["HeroUI", "HeroBodyUI"]) {
        tapTip(game);
        await game.until(() => game.shows(view), view);
        // Lets the window settle before the next tap, which goes by position.
        game.run(700);
    }
    // A single tap puts on all seven pieces; the next two close the gear window and then the
    // barracks.
    tapTip(game);
    expect(worn()).toBe(7);
    tapTip(game);
    expect([game.shows("HeroBodyUI"), game.shows("HeroUI")]).toEqual([false, true]);
    tapTip(game);
    expect(game.shows("HeroUI")).toBe(false);
    const { x, y } = tip(game);
    touch(game.stage, "pointermove", x, y);
    // The last arrow is looked at but not tapped, as the guide ends at the tower's door.
    expect(within(new EventBoundary(game.stage).hitTest(x, y), game.find("btnHell")!)).toBe(true);
});
