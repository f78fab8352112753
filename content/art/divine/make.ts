/*
 * Looks up a job's key among the common pictures and the signatures, then draws or outlines it.
 */
import type { Job, Made } from "../../jobs";
import { drawn, outlined } from "../interface/drawn";
import { NAMES, PICTURES } from "./pictures";

const ALL = { ...PICTURES, ...NAMES };

export const make = (job: Job): Promise<Made[]> => drawn(job.key, ALL[job.key]);
export const outline = (job: Job): Made[] => outlined(job.key, ALL[job.key]);
