import type { Job } from "../../jobs";
import { PICTURES } from "./pictures";

/** The phone of the lord, from its case to the keys of its dialler. */
export const jobs = (): Job[] => Object.keys(PICTURES).map(key => ({ family: "art/phone", key, groups: ["phone"], arg: null }));
