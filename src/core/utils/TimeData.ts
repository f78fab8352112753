const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** A date and time on the server's calendar, whose days and hours hold for all players. */
export class TimeData {
    /** Minutes by which the server's calendar is ahead of UTC; null as long as the device's own is right. */
    private static zone: number | null = null;

    /** `stamp`: milliseconds since 1970. */
    constructor(public stamp = 0) {}

    /** Takes over the server's time zone. A device in the same one keeps its own calendar, which also knows daylight saving time. */
    static setZone(zone: number, now: number): void {
        TimeData.zone = zone === deviceZone(now) ? null : zone;
    }

    /** Reads a date of the server, such as "2026-05-10 12:00:00". */
    static parse(text: string): number {
        const [year, month, day, hour = 0, minute = 0, second = 0] = (text.match(/\d+/g) ?? []).map(Number);
        const date = Date.UTC(year, month - 1, day, hour, minute, second);
        return date - TimeData.ahead(date - TimeData.ahead(date));
    }

    /** Milliseconds by which the calendar is ahead of UTC at a time. */
    private static ahead(stamp: number): number {
        return MINUTE * (TimeData.zone ?? deviceZone(stamp));
    }

    /** Its UTC fields are those of the calendar. */
    private get date(): Date {
        return new Date(this.stamp + TimeData.ahead(this.stamp));
    }

    get year(): number {
        return this.date.getUTCFullYear();
    }
    get month(): number {
        return this.date.getUTCMonth() + 1;
    }
    get day(): number {
        return this.date.getUTCDate();
    }
    /** 0 is Sunday. */
    get week(): number {
        return this.date.getUTCDay();
    }
    get hour(): number {
        return this.date.getUTCHours();
    }
    get minute(): number {
        return this.date.getUTCMinutes();
    }

    /** The whole days since 1970. */
    get days(): number {
        return Math.floor(this.date.getTime() / DAY);
    }

    /** Milliseconds. */
    get untilTomorrow(): number {
        return DAY - (this.date.getTime() % DAY);
    }

    toString(): string {
        return `${this.year}-${this.month}-${this.day}`;
    }
}

const deviceZone = (stamp: number): number => -new Date(stamp).getTimezoneOffset();
