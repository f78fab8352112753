/*
 * Creates one state object per configured dungeon and passes the start of a game, saving, loading
 * and the daily refresh on to them. The configs must be set first, as the other steps work on the
 * list built from them. Records carry the dungeon's id in their first field and are matched by it,
 * so the order of rows or of saved records does not matter.
 */
import type { FubenInforVO } from "../../config/campaign/FubenInforVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { once, single } from "../../engine/single";
import type { Holder } from "../Holder";
import { LordProxy } from "../lord/LordProxy";
import { BLC_FubenVO } from "./BLC_FubenVO";
import { CLSL_FubenVO } from "./CLSL_FubenVO";
import { DJT_FubenVO } from "./DJT_FubenVO";
import { DXC_FubenVO } from "./DXC_FubenVO";
import { FJZ_FubenVO } from "./FJZ_FubenVO";
import type { FubenRecord, FubenVO } from "./FubenVO";
import { JBC_FubenVO } from "./JBC_FubenVO";
import { JXT_FubenVO } from "./JXT_FubenVO";
import { LFZD_FubenVO } from "./LFZD_FubenVO";
import { SLD_FubenVO } from "./SLD_FubenVO";
import { SLYJ_FubenVO } from "./SLYJ_FubenVO";
import { SZQR_FubenVO } from "./SZQR_FubenVO";
import { YHTX_FubenVO } from "./YHTX_FubenVO";

/** A function, as some of these classes import this file and are still undefined while it loads (circular import). */
const dungeons = () =>
    ({
        [Dungeon.DJT]: DJT_FubenVO,
        [Dungeon.SZQR]: SZQR_FubenVO,
        [Dungeon.YHTX]: YHTX_FubenVO,
        [Dungeon.FJZ]: FJZ_FubenVO,
        [Dungeon.DXC]: DXC_FubenVO,
        [Dungeon.SLD]: SLD_FubenVO,
        [Dungeon.SLYJ]: SLYJ_FubenVO,
        [Dungeon.JXT]: JXT_FubenVO,
        [Dungeon.JBC]: JBC_FubenVO,
        [Dungeon.BLC]: BLC_FubenVO,
        [Dungeon.LFZD]: LFZD_FubenVO,
        [Dungeon.CLSL]: CLSL_FubenVO,
    }) satisfies Record<Dungeon, new (info: FubenInforVO) => FubenVO>;

/**
 * Keeps the link between id and class, so that getVO returns the exact class for a known id
 * without a cast.
 */
type Dungeons = ReturnType<typeof dungeons>;

/** The player's state in all dungeons. */
export class FubenProxy implements Holder {
    static get instance(): FubenProxy {
        return single(FubenProxy);
    }

    list: FubenVO[] = [];

    constructor() {
        once(FubenProxy);
    }

    set configs(rows: FubenInforVO[]) {
        const classes = dungeons();
        // A row whose id has no class above makes this throw, so a new dungeon needs an entry
        // there too.
        this.list = rows.map(row => new classes[row.id as Dungeon](row));
    }

    startNew(): void {
        for (const dungeon of this.list) dungeon.startNew();
    }

    set loadData(section: FubenRecord[] | null | undefined) {
        // Dungeons without a record, and all of them when the section is missing, must not keep
        // the state they had before.
        this.startNew();
        for (const record of section ?? []) {
            const dungeon = this.list.find(one => one.baseInfo.id === record[0]);
            if (dungeon) dungeon.loadData = record;
        }
    }

    /** Locked dungeons are not saved, and start anew. */
    get saveData(): FubenRecord[] | null {
        // Dungeons whose saveData is null are left out as well, so no empty records reach the
        // save.
        const records = this.list.flatMap(dungeon => (dungeon.isOpen && dungeon.saveData ? [dungeon.saveData] : []));
        return records.length ? records : null;
    }

    dailyRefresh(): void {
        for (const dungeon of this.list) dungeon.dailyRefresh();
    }

    /**
     * For ids known at compile time the result is typed as never null, which relies on the configs
     * having a row for them.
     */
    getVO<ID extends keyof Dungeons>(id: ID): InstanceType<Dungeons[ID]>;
    getVO(id: number): FubenVO | null;
    getVO(id: number): FubenVO | null {
        return this.list.find(dungeon => dungeon.baseInfo.id === id) ?? null;
    }

    /** Whether the heroes' challenge can be swept. */
    get is_jdt_sd_open(): boolean {
        return LordProxy.instance.vo.level.v >= 80;
    }
}
