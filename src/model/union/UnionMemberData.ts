import { TimeData } from "../../core/utils/TimeData";
import type { UnionMemberRecord } from "../../net/api/union";

/** A member of the lord's union. */
export class UnionMemberData {
    uid = 0;
    nickname = "";
    /** 1 leader, 2 deputy, 3 member. */
    level = 3;
    merit = 0;
    battlerate = 0;
    /** When he was last seen, in milliseconds. */
    time = 0;
    extra: unknown[] | null = null;

    constructor(record: UnionMemberRecord) {
        this.update(record);
    }

    update({ uid, nickname, level, merit, battlerate, time, extra }: UnionMemberRecord): void {
        Object.assign(this, { uid, nickname, level, merit, battlerate, time: TimeData.parse(time) });
        if (extra) this.extra = JSON.parse(extra);
    }

    get isLeader(): boolean {
        return this.level === 1;
    }

    get isTwo(): boolean {
        return this.level === 2;
    }

    get isNormal(): boolean {
        return this.level === 3;
    }

    get hasExtra(): boolean {
        return this.extra !== null;
    }

    /** The highest comes first. */
    get sortIndex(): number {
        return (10 - this.level) * (this.merit + 1);
    }
}
