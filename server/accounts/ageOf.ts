import type { Settings } from "../Settings";

/** From this age on the game may be played, as its announcements say. */
const YOUNGEST = 12;

/** Whether an account may enter; its age is 0 until the player has proved it. */
export const isOldEnough = ({ certification }: Settings, age: number): boolean => !certification || age >= YOUNGEST;

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** The age that an identity number states, at least 1; 0 for a number that cannot exist. */
export function ageOf(number: string, now: number): number {
    const [, year, month, day] = /^\d{6}(\d{4})(\d\d)(\d\d)\d{3}[\dXx]$/.exec(number)?.map(Number) ?? [];
    if (!year) return 0;
    const sum = WEIGHTS.reduce((total, weight, i) => total + weight * Number(number[i]), 0);
    if ("10X98765432"[sum % 11] !== number[17].toUpperCase()) return 0;
    const born = new Date(year, month - 1, day);
    const today = new Date(now);
    if (born.getMonth() !== month - 1 || born.getDate() !== day || born > today || year < 1900) return 0;
    const before = today.getMonth() * 31 + today.getDate() < born.getMonth() * 31 + born.getDate();
    return Math.max(1, today.getFullYear() - year - (before ? 1 : 0));
}
