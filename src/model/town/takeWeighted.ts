/** Takes out the first entry at which the weights reach the drawn number; null when they never do. */
export function takeWeighted<T>(pool: T[], drawn: number, weightOf: (entry: T) => number): T | null {
    let sum = 0;
    const index = pool.findIndex(entry => {
        sum += weightOf(entry);
        return sum >= drawn;
    });
    return index < 0 ? null : pool.splice(index, 1)[0];
}
