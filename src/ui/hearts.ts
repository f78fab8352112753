import { TxtUtils } from "../core/utils/TxtUtils";

/** A row of red hearts, for styled text. */
export const hearts = (count = 1): string => TxtUtils.setColor("💗".repeat(count), "ff6688");
