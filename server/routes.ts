import type { Route } from "../src/net/api/Api";
import { accountRoutes, doorRoutes } from "./accounts";
import { arenaRoutes } from "./arena";
import { birdRoutes } from "./birds";
import { boardRoutes } from "./boards";
import { bossRoutes } from "./boss";
import type { Routes, SlowRoutes } from "./Context";
import { chatRoutes } from "./chat";
import { foundingRoutes } from "./founding";
import { friendRoutes } from "./friends";
import { guildRoutes } from "./guilds";
import { mailRoutes } from "./mail";
import { memberRoutes } from "./members";
import { nameRoutes } from "./names";
import { orderRoutes } from "./orders";
import { loginRoutes, saveRoutes } from "./saves";
import { sheepRoutes } from "./sheep";
import { staffLogin, staffRoutes } from "./staff";
import { recordRoutes, statisticsRoutes } from "./statistics";
import { warRoutes } from "./war";

/** Before a session: an account logs in and a save is opened. */
export const SLOW = { ...accountRoutes, ...staffLogin } satisfies Partial<SlowRoutes>;
export const OPEN = { ...doorRoutes, ...loginRoutes } satisfies Partial<Routes>;
/** With the token of a staff member. */
export const STAFF = { ...staffRoutes, ...statisticsRoutes } satisfies Partial<Routes>;
/** With the token of a player: all that is left, so no route of the client is without a rule. */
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
    ...foundingRoutes,
    ...memberRoutes,
    ...warRoutes,
    ...recordRoutes,
};
