/*
 * Looks up a job's scene by key and passes it to drawn or outlined.
 */
import type { Job, Made } from "../../jobs";
import { drawn, outlined } from "../interface/drawn";
import { SCENES } from "./pictures";

export const make = (job: Job): Promise<Made[]> => drawn(job.key, SCENES[job.key]);
export const outline = (job: Job): Made[] => outlined(job.key, SCENES[job.key]);
