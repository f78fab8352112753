/** A date and time on the player's own calendar. */
export class TimeData {
    private readonly date: Date;

    /** Reads "2026-05-10 12:00:00" as local time; some browsers parse that only with slashes. */
    static parse(text: string): number {
        return Date.parse(text.replaceAll("-", "/"));
    }

    constructor(stamp = 0) {
        this.date = new Date(stamp);
    }

    /** Milliseconds since 1970. */
    get stamp(): number {
        return this.date.getTime();
    }
    set stamp(value: number) {
        this.date.setTime(value);
    }

    get year(): number {
        return this.date.getFullYear();
    }
    get month(): number {
        return this.date.getMonth() + 1;
    }
    get day(): number {
        return this.date.getDate();
    }
    /** 0 is Sunday. */
    get week(): number {
        return this.date.getDay();
    }
    get hour(): number {
        return this.date.getHours();
    }
    get minute(): number {
        return this.date.getMinutes();
    }

    /** Milliseconds. */
    get untilTomorrow(): number {
        return new Date(this.date).setHours(24, 0, 0, 0) - this.stamp;
    }

    toString(): string {
        return `${this.year}-${this.month}-${this.day}`;
    }
}
