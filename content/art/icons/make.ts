/*
 * Looks up a job's picture by its key and passes it to the shared helpers.
 */
import type { Job, Made } from "../../jobs";
import { drawn, outlined } from "../interface/drawn";
import { ICONS } from "./pictures";

export const make = (job: Job): Promise<Made[]> => drawn(job.key, ICONS[job.key]);
export const outline = (job: Job): Made[] => outlined(job.key, ICONS[job.key]);
