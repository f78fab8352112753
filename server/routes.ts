/*
 * Merges the handlers of all areas into four tables according to the session a route needs. The
 * type of PLAYER is what remains of Route after the keys of the other three, so a new route
 * without a handler fails to compile. That depends on satisfies, which checks a table without
 * widening its type. Where two spread tables share a key, the later one wins.
 */
import type { Route } from "../src/net/api/Api";
import { accountRoutes, doorRoutes } from "./accounts/accounts";
import { nameRoutes } from "./accounts/names";
import { arenaRoutes } from "./boards/arena";
import { birdRoutes } from "./boards/birds";
import { boardRoutes } from "./boards/boards";
import { bossRoutes } from "./boards/boss";
import { sheepRoutes } from "./boards/sheep";
import type { Routes, SlowRoutes } from "./Context";
import { foundingRoutes } from "./guilds/founding";
import { guildRoutes } from "./guilds/guilds";
import { listingRoutes } from "./guilds/listing";
import { memberRoutes } from "./guilds/members";
import { warRoutes } from "./guilds/war";
import { mailRoutes } from "./saves/mail";
import { orderRoutes } from "./saves/orders";
import { loginRoutes, saveRoutes } from "./saves/saves";
import { staffLogin, staffRoutes } from "./staff/staff";
import { recordRoutes, statisticsRoutes } from "./staff/statistics";
import { chatRoutes } from "./talk/chat";
import { friendRoutes } from "./talk/friends";

/** Without a session: logins. */
export const SLOW = { ...accountRoutes, ...staffLogin } satisfies Partial<SlowRoutes>;
/**
 * Needs no player session: loginstore, for one, checks the visitor's ticket and opens the session
 * itself.
 */
export const OPEN = { ...doorRoutes, ...loginRoutes } satisfies Partial<Routes>;
/** With the session of a staff member. */
export const STAFF = { ...staffRoutes, ...statisticsRoutes } satisfies Partial<Routes>;
/** With the session of a player: all other routes; the type reports those without a handler. */
export const PLAYER: Pick<Routes, Exclude<Route, keyof typeof SLOW | keyof typeof OPEN | keyof typeof STAFF>> = {
    ...nameRoutes,
    ...saveRoutes,
    ...mailRoutes,
    ...orderRoutes,
    ...boardRoutes,
    ...arenaRoutes,
    ...bossRoutes,
    ...sheepRoutes,
    ...birdRoutes,
    ...friendRoutes,
    ...chatRoutes,
    ...guildRoutes,
    ...listingRoutes,
    ...foundingRoutes,
    ...memberRoutes,
    ...warRoutes,
    ...recordRoutes,
};
