/*
 * Draws or outlines the picture that `badge` reads from the job's key itself.
 */
import type { Job, Made } from "../../jobs";
import { drawn, outlined } from "../interface/drawn";
import { badge } from "./pictures";

export const make = (job: Job): Promise<Made[]> => drawn(job.key, badge(job.key));
export const outline = (job: Job): Made[] => outlined(job.key, badge(job.key));
