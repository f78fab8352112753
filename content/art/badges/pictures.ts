/*
 * Turns a key made of words into a round button or a plain sign.
 */
import { round } from "../interface/buttons";
import type { Picture } from "../interface/picture";
import { sign } from "../signs";

/** Draws what its key describes, see jobs.ts. */
export function badge(key: string): Picture {
    // A SIGN key has three words, so `face` holds the sign's name and `name` is undefined.
    const [kind, size, face, name] = key.split(" ");
    const w = Number(size);
    return kind === "ROUND"
        ? round(name, face as Parameters<typeof round>[1], w)
        : { w, h: w, draw: () => sign(face, w * 0.05, w * 0.04, w * 0.9) };
}
