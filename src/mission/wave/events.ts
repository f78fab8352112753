import type { MissionEventObj } from "./MissionEventObj";

/** The events by the ids of their rows; one without a class is only told. */
export const EVENTS = import.meta.glob<Record<string, new () => MissionEventObj>>("./MissionEvent???_Obj.ts", { eager: true });
