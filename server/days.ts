export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const two = (n: number) => String(n).padStart(2, "0");

/** Dates in the time zone of the server, whose calendar holds for all players. */
export function dayText(time: number): string {
    const date = new Date(time);
    return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

export function dateText(time: number): string {
    const date = new Date(time);
    return `${dayText(time)} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
}

/** Minutes by which the calendar is ahead of UTC. */
export const zoneOf = (time: number): number => -new Date(time).getTimezoneOffset();

export const hourOf = (time: number): number => new Date(time).getHours();

/** Minutes since midnight. */
export function minuteOf(time: number): number {
    const date = new Date(time);
    return date.getHours() * 60 + date.getMinutes();
}
