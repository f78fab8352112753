import type { StarNeedData } from "../../config/campaign/StarNeedData";
import type { AStarObj } from "./AStarObj";

/** The conditions by the ids of their rows. */
export const STARS = import.meta.glob<Record<string, new (need: StarNeedData) => AStarObj>>("./Star??_Obj.ts", { eager: true });
