/*
 * Joins the recipes of five groups into one table of effects by key.
 */
import type { Effects } from "./Effect";
import { BATTLE } from "./recipes/battle";
import { INTERFACE } from "./recipes/interface";
import { NATURE } from "./recipes/nature";
import { NEWS } from "./recipes/news";
import { SPELLS } from "./recipes/spells";

/**
 * If two groups share a key, the later one replaces the earlier.
 */
export const EFFECTS: Effects = { ...INTERFACE, ...NEWS, ...NATURE, ...BATTLE, ...SPELLS };
