/*
 * Lists a job for each key of the four tables, with the table's name as `arg`, by which `make` and
 * `outline` choose their way.
 */
import type { Job } from "../../jobs";
import { LIVE } from "./live";
import { NOTICES } from "./notices";
import { FLYING } from "./particles";
import { PICTURES } from "./pictures";

/**
 * The first match wins, so a LOGO key is preloaded whatever else it contains.
 */
const groupOf = (key: string): string => (key.startsWith("LOGO") ? "preload" : key.includes("PROLOGUE") ? "prologue" : "title");

/** The prologue's pictures are only loaded for a new player. */
export const jobs = (): Job[] =>
    Object.entries({ picture: PICTURES, live: LIVE, flying: FLYING, notice: NOTICES }).flatMap(([arg, all]) =>
        Object.keys(all).map(key => ({ family: "art/title", key, groups: [groupOf(key)], arg })),
    );
