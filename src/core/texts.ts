import { type ID, ids } from "./ids";

/** The number of a text that players read. */
export type TextID = ID<"lang">;

/** Names the texts that a screen says. */
export const texts = <Name extends string>(names: Record<Name, number>): Readonly<Record<Name, TextID>> => ids("lang", names);
