/*
 * Makes equipment in the smithy and checks what it costs, what comes out and which recipes are
 * closed to the lord. The smithy is opened once for both tests, so the second works with the bag
 * and the page that the first leaves behind. Materials are given straight to the bag, and the
 * outcome is read from the equipment list.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { CommonText } from "../../../src/config/CommonText";
import { Good } from "../../../src/config/ids/Good";
import { Lang } from "../../../src/config/Lang";
import { Random } from "../../../src/engine/Random";
import { EquipMakeItem } from "../../../src/home/equip/EquipMakeItem";
import { EquipText } from "../../../src/home/equip/EquipText";
import { EquipProxy } from "../../../src/model/equip/EquipProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { Game } from "../../play";
import { give, own } from "../../worlds/goods";
import { enterTown } from "../../worlds/town";
import { textOf } from "../../worlds/uiGame";
import { all, answer, openSlots, openSmith, press, settle, touchOn } from "./smith";

let game: Game;
beforeAll(async () => {
    game = await openSmith();
    await openSlots();
    await enterTown(game, { type: "SHOW_MODULE", data: "btnMake" });
    await game.until(() => game.shows("EQUIP_MAKE_UI"), "the smithy");
});
afterAll(() => {
    vi.restoreAllMocks();
    game.close();
});

const recipe = (index: number): void => touchOn(all(EquipMakeItem)[index]);

test("materials become a piece, a fine one with the fire; a full bag is told before anything is paid", async () => {
    const { list } = EquipProxy.instance;
    expect(game.find("btnOK")).toBeNull();
    recipe(0);
    const { equipInfo, needList } = all(EquipMakeItem)[0].data;
    // There are no materials yet, so nothing may be made. The long run afterwards lets the message
    // pass.
    press("btnOK");
    expect(list).toHaveLength(0);
    game.run(4000);
    // Three portions are given for two pieces, so that one remains and can show that a full bag
    // costs nothing.
    for (const need of needList) give(need.id, 3 * need.amount);
    give(Good.HEAVENLY_FIRE, 1);
    // Both pieces are made with the same draw, so the step from quality 1 to 3 comes from the fire
    // and not from luck.
    const luck = vi.spyOn(Random, "next").mockReturnValue(0);
    press("btnOK");
    await settle();
    press("btnOK");
    press("btnAdd");
    press("btnOK");
    await settle();
    luck.mockRestore();
    press("btnOK");
    expect(list.map(equip => [equip.equipInfo, equip.quality])).toEqual([
        [equipInfo, 1],
        [equipInfo, 3],
    ]);
    expect([own(Good.HEAVENLY_FIRE), own(needList[0].id)]).toEqual([0, needList[0].amount]);

    // The same piece is entered again and again, since here just the length of the list matters.
    while (list.length < EquipProxy.instance.maxNum) list.push(list[0]);
    expect(answer("btnOK")).toBe(Lang.load(CommonText.EQUIP_BAG_FULL));
    expect(own(needList[0].id)).toBe(needList[0].amount);
});

test("recipes wait for the lord's level, and a chosen one stays while another tab is read", async () => {
    LordProxy.instance.vo.level.setv(5);
    press("btnTab1");
    recipe(0);
    const name = textOf(game, "txtName");
    press("btnTab2");
    expect([textOf(game, "txtName"), game.find("btnOK") !== null]).toEqual([name, true]);
    recipe(6);
    press("btnTab1");
    const [first] = all(EquipMakeItem);
    // The cell gets a label so that drag can find it by name; pulling it up brings later recipes
    // into view.
    first.label = "first";
    game.drag("first", 0, -380);
    await settle();
    game.run(1000);
    // After the scroll a locked recipe may stand above the list, where a tap would miss it, so one
    // below y = 150 is taken.
    const locked = all(EquipMakeItem).find(item => item.imgLock.visible && item.getGlobalPosition().y > 150)!;
    const { limitLevel } = locked.data.equipInfo;
    touchOn(locked);
    expect([game.find("btnOK") === null, textOf(game, "txtLock")]).toEqual([true, Lang.load(EquipText.MAKE_LEVEL, null, limitLevel)]);
});
