/*
 * Packs goods and a talent in the pack window and takes them into a battle. The window writes its
 * choice into the lists of PackProxy, and the battle fills PackManager from them, so the test
 * compares the one with the other at the end. The rows are searched by their class in the visible
 * tree and tapped at their real position on the stage. Since the window is closed and opened
 * several times, rows are mostly looked up again before use.
 */
import type { Container } from "pixi.js";
import { expect, test } from "vitest";
import { PackManager } from "../../../src/battle/manager/PackManager";
import { GoodUse } from "../../../src/config/ids/Good";
import { EventManager } from "../../../src/core/EventManager";
import { EventName } from "../../../src/core/EventName";
import { Location } from "../../../src/core/scene/Location";
import { SceneManager } from "../../../src/core/scene/SceneManager";
import { PackGoodItem } from "../../../src/home/option/PackGoodItem";
import { PackMenuGoodItem } from "../../../src/home/option/PackMenuGoodItem";
import { PackMenuSkillItem } from "../../../src/home/option/PackMenuSkillItem";
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { PackProxy } from "../../../src/model/option/PackProxy";
import { tap } from "../../touch";
import { townForAll } from "../../worlds/forAll";

const game = townForAll(10);
const pack = (): PackProxy => PackProxy.instance;
/** Six battle goods, one more than fit in. */
const goods = (): number[] =>
    GoodProxy.instance
        .getInfoByType(GoodUse.BATTLE)
        .slice(0, 6)
        .map(({ id }) => id);

async function openPack(): Promise<void> {
    game.tap("btnPack");
    await game.until(() => game.shows("PackUI"), "the pack");
    game.run(400);
}

/**
 * Hidden nodes are skipped with all they contain, and a match is not searched any deeper. The
 * result follows the order of the children, so the first match is the first row.
 */
const find = <T extends Container>(type: new () => T, node: Container = game.stage): T[] =>
    !node.visible ? [] : node instanceof type ? [node] : node.children.flatMap(child => find(type, child));

function touchIn(item: Container, part: Container = item): void {
    // The tap needs stage coordinates, so the middle of the part is converted from its own ones.
    const { x, y } = part.toGlobal({ x: part.width / 2, y: part.height / 2 });
    tap(game.stage, x, y);
    game.run(50);
}

test("the lord packs five goods and a talent, and has them in the next fight", async () => {
    await openPack();
    // Nothing is owned yet, so both hints for an empty list must be there.
    expect([game.find("groupNoGood"), game.find("groupNoSkill")]).not.toContain(null);
    game.tap("btnClose");

    for (const id of goods()) GoodProxy.instance.addItem(id, 3, false);
    const [talent] = LordProxy.instance.vo.talent.list.filter(({ isSkill }) => isSkill);
    talent.level.setv(2);
    await openPack();
    const free = (): PackMenuGoodItem[] => find(PackMenuGoodItem).filter(({ btnOn }) => btnOn.visible);
    touchIn(free()[0], free()[0].btnOn);
    expect(pack().good).toEqual([goods()[0]]);
    const [slot] = find(PackGoodItem);
    // The first number is the argument of the good and the second the amount owned: an argument of
    // 2 would read "2/3".
    expect(slot.txtNum.text).toBe(`${GoodProxy.instance.getInfo(goods()[0])!.getArg(0)}/3`);
    // Three more goods are put straight into the list, and the window is reopened to draw them.
    // That makes four, so one more tap fills the pack.
    pack().good.push(...goods().slice(1, 4));
    game.tap("btnClose");
    await openPack();
    game.drag("groupLeft", 0, -200);
    // Lets waiting promise callbacks run between the drag and the frames that follow.
    await Promise.resolve();
    game.run(1000);
    touchIn(free()[0], free()[0].btnOn);
    // With five goods the pack is full, so the sixth may no longer offer its button.
    expect([pack().good.length, free().length]).toEqual([5, 0]);
    touchIn(slot);
    // Tapping the slot takes the first good out again. The others must keep the order of the
    // config, and a place becomes free.
    expect(pack().good).toEqual(goods().filter((id, i) => i > 0 && pack().good.includes(id)));
    expect(free().length).toBeGreaterThan(0);

    const [skill] = find(PackMenuSkillItem);
    touchIn(skill, skill.btnOn);
    expect(pack().talent).toEqual([talent.baseInfo.id]);

    let dots = 0;
    // The listener is added only now, so the count covers the closing of the window and nothing
    // earlier.
    EventManager.addListener(EventName.REFRESH_RED_DOT, () => dots++);
    game.tap("btnClose");
    expect(dots).toBe(1);

    // A copy, so that the battle is not compared with the very list it was started from.
    const chosen = [...pack().good];
    SceneManager.willSave = false;
    // The battle is not awaited; its goods appearing in PackManager are the sign that it has taken
    // over the pack.
    void SceneManager.instance.createBattle(Location.MISSION, MissionProxy.instance.getVO(105), false, false);
    await game.until(() => PackManager.instance.goods.length > 0, "the fight");
    expect(PackManager.instance.goods.map(({ vo }) => vo.baseInfo.id)).toEqual(chosen);
    expect(PackManager.instance.talents).toHaveLength(1);
});
