/*
 * Makes one job in the windows group for each altar picture.
 */
import type { Job } from "../../jobs";
import { PICTURES } from "./pictures";

const family = "art/altar";

export const jobs = (): Job[] => Object.keys(PICTURES).map(key => ({ family, key, groups: ["windows"], arg: null }));
