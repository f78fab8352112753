/*
 * Checks how ConfigGame takes in the tables of the game's configuration and how rows are found in
 * them again. `document` makes a full set out of the few tables that a test names. Loading goes
 * through `initilize`, which must reject broken data and say where it lies. The store and the
 * proxies are singletons, so they are forgotten after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ConfigGame } from "../../src/config/ConfigGame";
import type { EquipInforVORow } from "../../src/config/goods/EquipInforVO";
import type { GoodInforVORow } from "../../src/config/goods/GoodInforVO";
import { GatherPoint } from "../../src/config/ids/Material";
import type { VipInforVORow } from "../../src/config/pay/VipInforVO";
import { row } from "../../src/config/row";
import type { Tables } from "../../src/config/Tables";
import { forgetAll } from "../../src/engine/single";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { VipProxy } from "../../src/model/pay/VipProxy";

const activity = (id: number) => ({ id, name: "", start: "2030/01/01", end: "2030/01/02", label: `label${id}` });

/** A configuration with all tables, most of them empty. */
function document(tables: Partial<Tables>): Tables {
    // The activities come before the spread, so a test can still replace them with a table of its
    // own.
    const rows = { activity_time: [1, 2, 3, 5, 6].map(activity), ...tables } as Tables;
    // Asks whether the key is there, not whether it has a value: a table given as undefined stays
    // undefined and counts as missing, while one that is not named reads as an empty list.
    return new Proxy(rows, { get: (all, key: keyof Tables) => (key in all ? all[key] : []) });
}

const gather = (id: number, total: number) => ({ id, total, type: 1 });

afterEach(forgetAll);

test("the store finds rows by id, the first of two, and keeps its tables whole", async () => {
    const store = ConfigGame.instance;
    await store.initilize(
        document({
            battle_gather: [gather(12, 1), gather(12, 2)],
            battle_coord: [{ type: 1, posx: 5, posy: 6 }],
            reward: [{ id: 3, list: "1001&5" }],
            body_forge_arg: [{ id: 4, level: 2, ratio: 1.5, extra: 10 }],
            vip: [{ id: 1, open: 0 } as VipInforVORow],
        }),
    );
    // Both rows have the id 12 and the first, with total 1, is kept. The id may be given as text.
    expect(store.getInfo("12", "gather")?.total).toBe(1);
    expect(store.getInfo(13, "gather")).toBeNull();
    expect(row("battle_gather", GatherPoint.LESSON_ORE).total).toBe(1);
    // Unlike getInfo, which returns null, `row` throws for an unknown id.
    expect(() => row("battle_gather", 13)).toThrow('no row 13 in table "battle_gather"');
    expect(store.getReward(3)?.map(reward => reward.amount)).toEqual([5]);
    // Forge rows are found by id and level together, so the same id at level 3 finds nothing.
    expect([store.getForgeArg(4, 2)?.extra, store.getForgeArg(4, 3)]).toEqual([10, null]);
    // The one row is not open, so the list leaves it out.
    expect(VipProxy.instance.list).toEqual([]);
    // The caller gets a list of its own: popping from it leaves the store's entry in place. A type
    // without rows gives an empty list, not null.
    store.getCoordList(1).pop();
    expect([store.getCoordList(1).length, store.getCoordList(2).length]).toEqual([1, 0]);
});

test("an unknown table is told and finds nothing", () => {
    const log = vi.spyOn(console, "log").mockReturnValue();
    // The cast gets a name past the compiler that is no table.
    expect(ConfigGame.instance.getInfo(1, "nothing" as "role")).toBeNull();
    expect(log).toHaveBeenCalledWith("未找到配置表：nothing");
    log.mockRestore();
});

test("goods stand before equipment in the bag's one list of rows", async () => {
    await ConfigGame.instance.initilize(
        document({ good: [{ id: 7, name: "草" } as GoodInforVORow], equip: [{ id: 7, name: "刀", att_list: "4|1&2" } as EquipInforVORow] }),
    );
    // Both rows have the id 7, and the one from the goods is found.
    expect(GoodProxy.instance.getInfo(7)?.name).toBe("草");
});

// The message counts rows from 1 and adds the id where the row has one, which the row of
// "mission_rob" does not.
test.each([
    {
        fault: "a cell is missing",
        tables: { mission_rob: [{ att_list: "1&2", drop: 1 }] },
        place: /table "mission_rob": row 1, column "wave_list"/,
    },
    {
        fault: "a map is no JSON",
        tables: { fuben_fjz: [{ id: 5, gather_list: "", arg_list: "", wave_list: "1H1", layout: "{" }] },
        place: /table "fuben_fjz": row 1 \(id 5\), column "layout"/,
    },
    { fault: "a table is missing", tables: { drop: undefined }, place: /table "drop" is missing/ },
])("the start stops when $fault", async ({ tables, place }) => {
    await expect(ConfigGame.instance.initilize(document(tables as Partial<Tables>))).rejects.toThrow(place);
});
