/*
 * Prepares a known state for the mansion tests and opens the window on it. Everything is written
 * into the proxies before the town is entered, and the new save comes first, because it would undo
 * what was set earlier. The won towns are handed back so that a test can change them while the
 * window is open.
 */
import { MissionProxy } from "../../../src/model/campaign/MissionProxy";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { VassalProxy } from "../../../src/model/hero/VassalProxy";
import { VassalVO } from "../../../src/model/hero/VassalVO";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { TownProxy } from "../../../src/model/town/TownProxy";
import type { TownVO } from "../../../src/model/town/TownVO";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import type { Game } from "../../play";
import { enterTown } from "../../worlds/town";
import { openWindow } from "../../worlds/window";

/** A lord of that level with vassals and won towns, in his mansion. */
export async function openMansion(game: Game, { level = 40, goods = {}, vassals = [], towns = 0 }: Lord = {}): Promise<TownVO[]> {
    StoreProxy.instance.startNew();
    HellProxy.instance.cur.setv(101);
    const lord = LordProxy.instance.vo;
    lord.level.setv(level);
    lord.curDot.setv(level);
    // Emptying the list leaves the given goods alone in it, so tests can expect exact amounts.
    GoodProxy.instance.list.length = 0;
    // Object.entries yields the ids as strings, hence the conversion.
    for (const [id, amount] of Object.entries(goods)) GoodProxy.instance.addItem(Number(id), amount, false);
    VassalProxy.instance.list = vassals.map(([id, loyal]) => {
        const vassal = new VassalVO(id);
        vassal.loyal.setv(loyal);
        return vassal;
    });
    // The towns come from the front of the list in its order; more than it holds gives just the
    // whole list.
    const won = TownProxy.instance.list.slice(0, towns);
    for (const { baseInfo } of won) MissionProxy.instance.getVO(baseInfo.openID)!.addStar(3);
    await enterTown(game);
    await openWindow(game, "btnMansion", "MANSION_UI");
    return won;
}

interface Lord {
    /**
     * Also the number of free talent points, since openMansion writes it to both.
     */
    level?: number;
    /** Amounts by id. */
    goods?: Record<number, number>;
    vassals?: [id: number, loyalty: number][];
    /** How many towns he holds, from the first. */
    towns?: number;
}

/** Heroes of a rarity, by their ids. */
export const heroes = (rare: number): number[] => HeroProxy.instance.configs.filter(row => row.rare === rare).map(({ id }) => id);
