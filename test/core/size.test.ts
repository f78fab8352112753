/*
 * Changes the window from 960 to 1200 wide while something is on the stage and compares positions
 * before and after. Map places, the alarm and dungeon fighters have to follow the new width, and
 * the camera must stay within its field. The stage is shared, so its width is set back around each
 * test.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { BattleManager } from "../../src/battle/BattleManager";
import { CampManager } from "../../src/battle/manager/CampManager";
import { ScrollManager } from "../../src/battle/manager/ScrollManager";
import { Layers } from "../../src/core/Layers";
import { Location } from "../../src/core/scene/Location";
import { Stage } from "../../src/engine/Stage";
import { BattleCountPanel } from "../../src/mission/screen/BattleCountPanel";
import { WorldUI } from "../../src/mission/world/WorldUI";
import { AreaProxy } from "../../src/model/campaign/AreaProxy";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import { closeDungeon, openDungeon, send } from "../mode/fuben/dungeon";
import { fieldForAll } from "../worlds/forAll";
import { startPlayer } from "../worlds/player";

const game = fieldForAll();
const [NARROW, WIDE] = [960, 1200];
beforeEach(() => Stage.resize(NARROW, 540));
afterEach(() => Stage.resize(NARROW, 540));

test("the places of a map stay on its ground when the window becomes wider", () => {
    startPlayer(1);
    for (const mission of MissionProxy.instance.list.slice(0, 5)) mission.status.setv(1);
    const map = Layers.frameLayer.addChild(new WorldUI());
    map.initilize(AreaProxy.instance.getVO(1)!);
    // Places are taken in thousandths of the ground's width, so they stay equal when map and towns
    // grow alike: 480 of 960 and 600 of 1200 both give 500.
    const places = (): number[] => map.townList.map(town => Math.round((1000 * town.x) / map.imgBG.width));
    const before = places();
    Stage.resize(WIDE, 540);
    expect([map.imgBG.width, places()]).toEqual([WIDE, before]);
    map.destroy();
});

test("the alarm fills the window, also one that changes meanwhile", () => {
    const alarm = new BattleCountPanel({ setResult() {} });
    alarm.show();
    game.run(500);
    Stage.resize(WIDE, 540);
    const red = game.find("imgRed")!;
    // Turns the left edge of the red picture into the pop layer's coordinates; it has to lie at 0
    // there, whatever offset its parents have.
    expect([Layers.popLayer.toLocal({ x: 0, y: 0 }, red).x, red.width]).toEqual([0, WIDE]);
    alarm.destroy();
});

test("in a dungeon as wide as the window everybody moves apart with it", () => {
    startPlayer(60);
    const battle = openDungeon(Location.SLD);
    send(battle, 3);
    const { layer, rect } = BattleManager.instance;
    const places = (): number[] => CampManager.instance.list.map(({ x }) => Math.round(x));
    const before = places();
    const room = rect.width;
    Stage.resize(WIDE, 540);
    // 1200 / 960 is 1.25, so the room grows by that factor and a fighter at 400 moves to 500.
    expect([layer.bg.children[0].width, rect.width]).toEqual([WIDE, 1.25 * room]);
    expect(places()).toEqual(before.map(x => Math.round(1.25 * x)));
    closeDungeon(battle);
});

test("a wide battlefield cannot be pulled beyond its end on a window that became wider", () => {
    BattleManager.instance.initilize();
    const camera = ScrollManager.instance;
    camera.initilize(2 * NARROW - Layers.sw);
    // The far end on the narrow window: the field is 1920 wide and 960 of it are visible.
    camera.position = -NARROW;
    Stage.resize(WIDE, 540);
    // On the wide window the end is 1200 - 1920 = -720. The resize has to pull the camera back
    // from -960, and setting -960 again must stop at the same place.
    expect(camera.position).toBe(WIDE - 2 * NARROW);
    camera.position = -NARROW;
    expect(camera.position).toBe(WIDE - 2 * NARROW);
    camera.clean();
    BattleManager.instance.clean();
});
