import type { LangRow } from "../../src/config/Lang";

const rows = <T>(all: Record<number, T>, join: (text: T) => string): LangRow[] =>
    Object.entries(all).map(([id, text]) => ({ id: Number(id), content: join(text) }));

/** Texts by id, with an array for several lines. ###0, ###1 ... are placeholders for values. */
export const texts = (all: Record<number, string | string[]>): LangRow[] => rows(all, text => [text].flat().join("<br>"));

/** Lists of names and sayings by id. */
export const lists = (all: Record<number, string[]>): LangRow[] => rows(all, entries => entries.join("&"));
