import type { Job } from "../../jobs";

/** What stands for the game on a home screen. */
export const jobs = (): Job[] => [{ family: "art/icon", key: "icon", groups: [], arg: null }];
