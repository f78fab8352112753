/*
 * Checks that a window left open over midnight ends up showing the same as one opened afterwards.
 * The table holds functions that open a window, and each run uses up what a day allows, opens the
 * window, lets the next day begin and compares two readings of the popup layer. Windows are
 * collected in a shared list, so they can be closed between the two readings and again after each
 * test.
 */
import type { Container } from "pixi.js";
import { afterEach, beforeAll, expect, test } from "vitest";
import { Counter } from "../../src/config/ids/Counter";
import { Npc } from "../../src/config/ids/Npc";
import { Layers } from "../../src/core/Layers";
import type { Fx } from "../../src/engine/fx";
import { Image } from "../../src/engine/Image";
import { Label } from "../../src/engine/Label";
import { openModule, type TownButton } from "../../src/home/modules";
import { WindowSet } from "../../src/home/WindowSet";
import { BirdProxy } from "../../src/model/bird/BirdProxy";
import { FubenNumVO } from "../../src/model/fuben/FubenNumVO";
import { FubenProxy } from "../../src/model/fuben/FubenProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { PetAltarProxy } from "../../src/model/pet/PetAltarProxy";
import { UnionShopProxy } from "../../src/model/union/UnionShopProxy";
import { TimeProxy } from "../../src/net/clock/TimeProxy";
import { NpcFuncPanel } from "../../src/town/street/NpcFuncPanel";
import { newBird } from "../town/bird/keeper";
import { townForAll } from "../worlds/forAll";
import { nextDay } from "../worlds/window";

const game = townForAll(100);
const opened: { destroy(): void }[] = [];

beforeAll(() => void newBird({}));

function closeAll(): void {
    // splice empties the list while handing over its members, so a second call, as after a test
    // that closed its windows itself, destroys nothing twice.
    for (const one of opened.splice(0)) one.destroy();
}
afterEach(closeAll);

/**
 * Returns a function instead of opening at once: the table is built while the file loads, before
 * beforeAll has run.
 */
const module = (name: TownButton) => (): void => {
    const windows = new WindowSet();
    opened.push(windows);
    openModule(name, windows);
};

/**
 * The arguments come as a function for the same reason, so the proxies are asked when the window
 * opens and not when the table is built.
 */
const window =
    (name: string, args: (() => unknown[]) | null = null) =>
    (): void => {
        const windows = new WindowSet();
        opened.push(windows);
        void windows.open(name, args?.());
    };

const npc = (id: Npc) => (): void => {
    const hub = new NpcFuncPanel(id < 200);
    opened.push(hub);
    hub.initilize(LordProxy.instance.vo.npc.getVO(id)!);
};

/** All visible texts, without running times, and pictures, and what is grey. */
function read(node: Container): string[] {
    // A hidden node takes its whole subtree out of the reading, whatever its children say of
    // themselves.
    if (!node.visible) return [];
    // Countdowns differ between the two readings, so a label such as "Ends in 01:59:30" is read as
    // "Ends in time".
    const own = node instanceof Label ? [node.text.replace(/\d+:\d\d(:\d\d)?/g, "time")] : [];
    if (node instanceof Image) own.push(String(node.source));
    if ((node as Fx)._fx) own.push("grey");
    return [...own, ...node.children.flatMap(read)];
}

/** Friday evening; all that the day allows is used up. */
function useUp(): void {
    // Months count from 0, so this is 17 May 2030 at 22:00, and the next day is a Saturday.
    TimeProxy.instance.saveStamp(new Date(2030, 4, 17, 22).getTime());
    for (const id of Object.values(Counter)) {
        const { baseInfo, cur, maxNum } = MarkProxy.instance.row(id);
        // A daily counter whose maximum is 0 gets 1, so that even there the new day has something
        // to reset.
        if (baseInfo.isDaily) cur.setv(maxNum || 1);
    }
    for (const dungeon of FubenProxy.instance.list) if (dungeon instanceof FubenNumVO) dungeon.curNum.setv(dungeon.maxEnterNum);
    for (const { cur, baseInfo } of UnionShopProxy.instance.list) cur.setv(baseInfo.limitNum);
    for (const { curHP } of BirdProxy.instance.list) curHP.setv(0);
}

async function open(window: () => void): Promise<void> {
    window();
    // Something readable may appear before the window can be used, so the lock is waited for
    // separately, and the run after that lets movements finish.
    await game.until(() => read(Layers.popLayer).length > 0, "the window");
    await game.until(() => !Layers.isLocked, "the window to stand");
    game.run(1500);
}

test.each([
    ...(["btnMansion", "btnWanted", "btnMall", "btnWork", "btnShop"] as const).map(name => ({ name, window: module(name) })),
    ...Object.entries(Npc).map(([name, id]) => ({ name, window: npc(id) })),
    ...["DjtEnterPanel", "SzqrEnterPanel", "SldEnterPanel", "SlyjEnterPanel", "JxtEnterPanel", "BlcEnterPanel", "ClslEnterPanel"].map(
        name => ({
            name,
            window: window(name),
        }),
    ),
    ...["DuelBoxPanel", "DuelShopPanel", "GoldAddPanel", "EnergyAddPanel", "UnionShopPanel"].map(name => ({ name, window: window(name) })),
    { name: "PetAltarDetailPanel", window: window("PetAltarDetailPanel", () => [PetAltarProxy.instance.list[0]]) },
    { name: "BirdChoosePanel", window: window("BirdChoosePanel", () => [BirdProxy.instance.list]) },
])("$name shows the new day when it stays open over midnight", async ({ window }) => {
    useUp();
    await open(window);
    nextDay();
    game.run(1500);
    const shown = read(Layers.popLayer);
    // The reading covers the whole popup layer, so the old window has to go before the fresh one
    // is opened, or both would be in the second list.
    closeAll();
    await open(window);
    expect(shown).toEqual(read(Layers.popLayer));
});
