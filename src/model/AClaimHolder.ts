import type { snum } from "../core/snum";
import { readClaims, writeClaims } from "./ClaimVO";
import type { Holder } from "./Holder";

/** Holds rewards that can be claimed once; the save stores the ids of the claimed ones. */
export abstract class AClaimHolder<Row, Claim extends { baseInfo: { id: number }; status: snum }> implements Holder {
    list: Claim[] = [];
    /** The saved value while nothing is claimed. */
    protected readonly untouched: string | null = null;

    constructor(private readonly type: new (row: Row) => Claim) {}

    set configs(rows: Row[]) {
        this.list = rows.map(row => new this.type(row));
    }

    startNew(): void {
        readClaims(this.list);
    }

    set loadData(section: string | null | undefined) {
        readClaims(this.list, section);
    }

    get saveData(): string | null {
        return writeClaims(this.list) || this.untouched;
    }

    getVO(id: number): Claim | null {
        return this.list.find(({ baseInfo }) => baseInfo.id === id) ?? null;
    }
}
