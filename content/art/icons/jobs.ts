import type { Job } from "../../jobs";
import { ICONS } from "./pictures";

export const jobs = (): Job[] => Object.keys(ICONS).map(key => ({ family: "art/icons", key, groups: ["home"], arg: null }));
