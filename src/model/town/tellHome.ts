import { Lang } from "../../config/Lang";
import type { TextID } from "../../core/texts";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { Notice } from "../notify";

/** Adds a message that the home scene shows. */
export function tellHome(textID: TextID): void {
    Notice.trouble(TxtUtils.setColor(Lang.getContent(textID), Ink.good));
}
