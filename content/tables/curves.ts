/** The one measure of strength: the attack of a typical hero of a level. Everything that fights or costs scales on it. */
export const power = (level: number): number => 110 + 6 * level + 0.3 * level * level;

export const LORD_TOP_LEVEL = 170;

/** The level that a floor of the tower is made for. */
export const hellLevel = (floor: number): number => (floor <= 15 ? 1 + 1.6 * (floor - 1) : 23 + 0.88 * (floor - 15));

/** Experience from a level to the next: a hero needs all of it, the lord 55 %. */
export const heroExp = (level: number): number => 100 * level * level + 200;

/** What a day brings without paying. */
export const dailyGold = (level: number): number => 4500 * level;
export const DAILY_PREMIUM = 230;

/** Premium currency for one unit of money. */
export const PREMIUM_PER_YUAN = 10;

/** Two digits that count, so that amounts read well. */
export function round(value: number): number {
    const step = 10 ** Math.max(0, Math.floor(Math.log10(Math.max(1, value))) - 1);
    return Math.round(value / step) * step;
}
