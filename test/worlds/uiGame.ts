import { readFileSync } from "node:fs";
import type { Tables } from "../../src/config/Tables";
import type { Label } from "../../src/engine/Label";
import type { SkinNode } from "../../src/engine/Theme";
import { bare, type Game } from "../play";
import { tap } from "../touch";
import { startModel } from "./model";

const skins = Object.assign(
    {},
    ...Object.values(import.meta.glob<Record<string, SkinNode>>("../../content/skins/core/*.ts", { eager: true })),
);

/** Engine and core with a new player's state and the common views; each text is its own id. */
export async function uiGame(tables: Partial<Tables> = {}): Promise<Game> {
    const game = bare(skins, JSON.parse(readFileSync("public/resource/default.res.json", "utf8")));
    const lang = [214, 285, 286, 548].map(id => ({ id, content: `${id}:###0,###1,###2` }));
    await startModel({ fresh: false, tables: { ...tables, lang: [...(tables.lang ?? []), ...lang] } });
    return game;
}

/** The text of the topmost label of that name. */
export const textOf = (game: Game, name: string): string | undefined => (game.find(name) as Label | null)?.text;

/** Taps beside all windows. */
export const tapMask = (game: Game): void => tap(game.stage, 4, 536);
