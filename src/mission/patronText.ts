import { TxtUtils } from "../core/utils/TxtUtils";
import { Ink } from "../engine/inks";
import { patronExp } from "../model/campaign/battleExp";

/** What patrons get on top of this experience; nothing for others. */
export function patronText(exp: number): string {
    const more = patronExp(exp);
    return more > 0 ? TxtUtils.setColor(`（+${more}）`, Ink.good) : "";
}
