import { TxtUtils } from "../core/utils/TxtUtils";
import { Ink } from "../engine/inks";

/** A row of red hearts, for styled text. */
export const hearts = (count = 1): string => TxtUtils.setColor("💗".repeat(count), Ink.heart);
