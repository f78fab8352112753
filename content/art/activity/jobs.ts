/*
 * Makes one job in the activity group for each key of PICTURES.
 */
import type { Job } from "../../jobs";
import { PICTURES } from "./pictures";

export const jobs = (): Job[] => Object.keys(PICTURES).map(key => ({ family: "art/activity", key, groups: ["activity"], arg: null }));
