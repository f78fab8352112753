import type { MissionEventObj } from "./MissionEventObj";

/** The event classes by the ids of their rows; an event without a class is only announced. */
export const EVENTS = import.meta.glob<Record<string, new () => MissionEventObj>>("./MissionEvent???_Obj.ts", { eager: true });
