import { num } from "../../src/config/cells";
import type { BirdExtra } from "../../src/net/api/arena";
import type { Context, Routes } from "../Context";
import { DAY, MINUTE } from "../days";
import { numbers } from "../Rules";
import type { Entry } from "./boards";

const BANNED = 2;

/** The kinds of birds that are banned today, the same for all players. */
export function bannedBirds({ rules, now }: Context): number[] {
    const kinds = rules.rows("bird").map(row => num(row.id));
    const day = Math.floor((now - new Date(now).getTimezoneOffset() * MINUTE) / DAY);
    const step = 1 + (day % (kinds.length - 1));
    return Array.from({ length: Math.min(BANNED, kinds.length - 1) }, (_, i) => kinds[(day + i * step) % kinds.length]);
}

/** The numbers of an entry's bird. */
export const birdOf = (entry: Entry): number[] => numbers((JSON.parse(entry.extra) as BirdExtra)[3]);

export const birdRoutes = {
    /** "0" stands for none. */
    bird_get_ban: ctx => bannedBirds(ctx).join("&") || "0",
} satisfies Partial<Routes>;
