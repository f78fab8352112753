import { TxtUtils } from "../core/utils/TxtUtils";
import { Ink } from "../engine/inks";
import { patronExp } from "../model/campaign/battleExp";

/** The additional experience by the VIP privilege; empty without it. */
export function patronText(exp: number): string {
    const more = patronExp(exp);
    return more > 0 ? TxtUtils.setColor(`（+${more}）`, Ink.good) : "";
}
