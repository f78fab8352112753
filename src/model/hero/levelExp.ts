/** The experience from a hero's level to the next. */
export function levelExp(level: number): number {
    return level < 50 ? 100 * level * level + 200 : 1000 * level * level - 2_250_000;
}
