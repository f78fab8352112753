/*
 * Lets server code run the client's game logic on the server's tables. Each rules document gets
 * its own set of singletons, filled on first use and held weakly, so it can go with the document.
 */
import { ConfigGame } from "../../src/config/ConfigGame";
import { TABLES, type Tables } from "../../src/config/Tables";
import { apart, type Objects } from "../../src/engine/single";
import type { Rules } from "../Rules";

const games = new WeakMap<object, Objects>();

/** Runs `work` with the client's singletons, filled with the server's tables. */
export function playByRules<T>(rules: Rules, work: () => T): T {
    const objects = games.get(rules.document) ?? open(rules);
    return apart(objects, work);
}

function open({ document }: Rules): Objects {
    const objects: Objects = new Map();
    // A table that the document lacks reads as an empty list.
    const whole = new Proxy(document, { get: (all, name) => Reflect.get(all, name) ?? [] }) as Tables;
    apart(objects, () => ConfigGame.instance.fill(TABLES, whole));
    games.set(document, objects);
    return objects;
}
