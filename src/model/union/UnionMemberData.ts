/*
 * Keeps one guild member's state, filled by `update` both at creation and whenever a newer record
 * arrives, so the same object lives on.
 */
import { TimeData } from "../../core/utils/TimeData";
import { UnionRank } from "../../net/api/UnionRank";
import type { UnionMemberRecord } from "../../net/api/union";

/** A member of the lord's guild. */
export class UnionMemberData {
    uid = 0;
    nickname = "";
    /** A `UnionRank`. */
    level: number = UnionRank.MEMBER;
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
        // A record without `extra` leaves the details received earlier in place.
        if (extra) this.extra = JSON.parse(extra);
    }

    get isLeader(): boolean {
        return this.level === UnionRank.LEADER;
    }

    get isTwo(): boolean {
        return this.level === UnionRank.DEPUTY;
    }

    get isNormal(): boolean {
        return this.level === UnionRank.MEMBER;
    }

    get hasExtra(): boolean {
        return this.extra !== null;
    }

    /** The highest comes first. */
    get sortIndex(): number {
        // A lower `level` number weighs more, and the added 1 lets rank count even at zero merit.
        // Merit can outweigh rank: level 1 with merit 4 gives 9 * 5 = 45, level 2 with merit 9
        // gives 8 * 10 = 80.
        return (10 - this.level) * (this.merit + 1);
    }
}
