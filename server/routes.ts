import { accountRoutes, doorRoutes } from "./accounts";
import { arenaRoutes } from "./arena";
import { birdRoutes } from "./birds";
import { boardRoutes } from "./boards";
import { bossRoutes } from "./boss";
import type { Routes, SlowRoutes } from "./Context";
import { chatRoutes } from "./chat";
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
export const SLOW: SlowRoutes = { ...accountRoutes, ...staffLogin };
export const OPEN: Routes = { ...doorRoutes, ...loginRoutes };
/** With the token of a player. */
export const PLAYER: Routes = {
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
    ...memberRoutes,
    ...warRoutes,
    ...recordRoutes,
};
/** With the token of a staff member. */
export const STAFF: Routes = { ...staffRoutes, ...statisticsRoutes };
