/*
 * Looks up a job's picture by its key, then draws or outlines it.
 */
import type { Job, Made } from "../../jobs";
import { drawn, outlined } from "../interface/drawn";
import { PICTURES } from "./pictures";

export const make = (job: Job): Promise<Made[]> => drawn(job.key, PICTURES[job.key]);
export const outline = (job: Job): Made[] => outlined(job.key, PICTURES[job.key]);
