import type { Job } from "../../jobs";

/** The icon of the installed web app. */
export const jobs = (): Job[] => [{ family: "art/icon", key: "icon", groups: [], arg: null }];
