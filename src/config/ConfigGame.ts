import { once, single } from "../engine/single";
import type { RewardVO } from "../model/good/RewardVO";
import type { CoordInforVO } from "./campaign/CoordInforVO";
import type { PhoneEnemyInforVO } from "./campaign/PhoneEnemyInforVO";
import type { RobInforVO } from "./campaign/RobInforVO";
import { flag } from "./cells";
import type { DialogData } from "./DialogData";
import type { BodyInforVO } from "./goods/BodyInforVO";
import type { DropInforVO } from "./goods/DropInforVO";
import type { ForgeArgInforVO } from "./goods/ForgeArgInforVO";
import type { ForgeInforVO } from "./goods/ForgeInforVO";
import type { Grail_Level_Arg_Infor_VO } from "./goods/Grail_Level_Arg_Infor_VO";
import type { QualityInforVO } from "./goods/QualityInforVO";
import type { RoleInforVO } from "./hero/RoleInforVO";
import type { SkillInforVO } from "./hero/SkillInforVO";
import type { TrainInforVO } from "./hero/TrainInforVO";
import type { Dialog } from "./ids/Dialog";
import type { Drop, Reward } from "./ids/Reward";
import type { Role } from "./ids/Role";
import type { Skill } from "./ids/Skill";
import { newRow } from "./newRow";
import type { Vip_Func_Infor_VO } from "./pay/Vip_Func_Infor_VO";
import type { VipInforVORow } from "./pay/VipInforVO";
import type { ConfigDict, Rows, TABLES, Tables } from "./Tables";
import type { DonateInforVO } from "./union/DonateInforVO";

/** The names of the tables that have ids. */
export type Listed<All = ConfigDict> = { [table in keyof All]: All[table] extends { id: number }[] ? table : never }[keyof All];

/** The store of configuration tables: filled once at the start, then only read. */
export class ConfigGame {
    static get instance(): ConfigGame {
        return single(ConfigGame);
    }

    readonly dict = {} as ConfigDict;
    armyTrain: TrainInforVO[] = [];
    body: BodyInforVO[] = [];
    bodyForge: ForgeInforVO[] = [];
    bodyQuality: QualityInforVO[] = [];
    donates: DonateInforVO[] = [];
    forgeArg: ForgeArgInforVO[] = [];
    grailLvArg: Grail_Level_Arg_Infor_VO[] = [];
    phoneEnemies: PhoneEnemyInforVO[] = [];
    rob: RobInforVO[] = [];
    vipFunc: Vip_Func_Infor_VO[] = [];
    /** Every table by its key in the document. */
    private readonly tables = {} as Rows;

    /** The first row of each key, by table; made when a table is first asked. */
    private readonly found = new WeakMap<object, Map<number, unknown>>();

    constructor() {
        once(ConfigGame, "instance only");
    }

    /** Builds all tables; an invalid row throws an error that names it. */
    async initilize(document: Tables): Promise<void> {
        // A late import, as the row classes and the holders import this module themselves.
        const { TABLES } = await import("./Tables");
        this.fill(TABLES, document);
    }

    fill(tables: typeof TABLES, document: Tables): void {
        for (const [key, table] of Object.entries(tables)) {
            const rows = document[key as keyof Tables];
            if (!Array.isArray(rows)) throw new Error(`table "${key}" is missing`);
            try {
                Object.assign(this.tables, { [key]: table.save(rows as never[]) });
            } catch (error) {
                throw new Error(`table "${key}": ${(error as Error).message}`, { cause: error });
            }
        }
    }

    create<Row extends object, VO>(rows: readonly Row[], type: new (row: Row) => VO): VO[] {
        return rows.map((row, index) => newRow(row, index, type));
    }

    /** Only the VIP levels that are open. */
    createVip<VO>(rows: readonly VipInforVORow[], type: new (row: VipInforVORow) => VO): VO[] {
        return rows.filter(row => flag(row.open)).map((row, index) => newRow(row, index, type));
    }

    /** Looks in any table, by its key in the document; `row` asks for what must exist. */
    find<Table extends Listed<Rows>>(table: Table, id: number | string): Rows[Table][number] | null {
        const rows = (this.tables[table] ?? []) as (Rows[Table][number] & { id: number })[];
        return this.first(rows, Number(id), row => row.id);
    }

    getInfo<Table extends Listed>(id: number | string, table: Table): ConfigDict[Table][number] | null {
        const rows = this.dict[table] as (ConfigDict[Table][number] & { id: number })[] | undefined;
        if (rows) return this.first(rows, Number(id), row => row.id);
        console.log(`未找到配置表：${table}`);
        return null;
    }

    getRoleInfo(id: Role | string): RoleInforVO | null {
        return this.getInfo(id, "role");
    }

    getSkillInfo(id: Skill | string): SkillInforVO | null {
        return this.getInfo(id, "skill");
    }

    getDialog(id: Dialog | string): DialogData[] | null {
        return this.getInfo(id, "dialog")?.list ?? null;
    }

    getCoordList(type: number): CoordInforVO[] {
        return this.dict.coord.filter(place => place.type === type);
    }

    getDrop(id: Drop | string): DropInforVO | null {
        return this.getInfo(id, "drop");
    }

    getReward(id: Reward | string): RewardVO[] | null {
        return this.getInfo(id, "reward")?.list ?? null;
    }

    getForgeArg(id: number, level: number): ForgeArgInforVO | null {
        return this.first(this.forgeArg, pair(id, level), row => pair(row.id, row.level));
    }

    getGrailLvArg(id: number, per: number): Grail_Level_Arg_Infor_VO | null {
        return this.first(this.grailLvArg, pair(id, per), row => pair(row.id, row.per));
    }

    /** Looks a row up by an index that is built on first use; of rows with the same key the first one counts. */
    private first<Row>(rows: readonly Row[], key: number, keyOf: (row: Row) => number): Row | null {
        let keys = this.found.get(rows);
        if (!keys) {
            keys = new Map();
            for (const row of rows) if (!keys.has(keyOf(row))) keys.set(keyOf(row), row);
            this.found.set(rows, keys);
        }
        return (keys.get(key) as Row | undefined) ?? null;
    }
}

function pair(id: number, second: number): number {
    return id * 100_000 + second;
}
