/** Easing of the movement towards a keyframe. */
export type Ease = keyof typeof EASES;

export const EASES = {
    linear: (t: number): number => t,
    smooth: (t: number): number => t * t * (3 - 2 * t),
    in: (t: number): number => t * t * t,
    out: (t: number): number => 1 - (1 - t) ** 3,
};

/** A keyframe at a time from 0 to 1; values that it leaves out are interpolated between the frames around it. */
export type Key<P> = [at: number, values: Partial<P>, ease?: Ease];

export function between<P extends object>(keys: Key<P>[], time: number, start: P): P {
    const result = { ...start };
    for (const name of new Set(keys.flatMap(([, values]) => Object.keys(values))) as Set<keyof P>) {
        let [from, value] = [0, start[name] as number];
        result[name] = value as P[keyof P];
        for (const [at, values, ease = "smooth"] of keys) {
            const next = values[name] as number | undefined;
            if (next === undefined) continue;
            if (at > time) {
                result[name] = (value + (next - value) * EASES[ease]((time - from) / (at - from))) as P[keyof P];
                break;
            }
            [from, value] = [at, next];
            result[name] = next as P[keyof P];
        }
    }
    return result;
}
