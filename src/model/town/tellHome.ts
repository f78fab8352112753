import { Lang } from "../../config/Lang";
import type { TextID } from "../../core/texts";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { Notice } from "../notify";

/** Leaves good news for the home scene. */
export function tellHome(textID: TextID): void {
    Notice.trouble(TxtUtils.setColor(Lang.getContent(textID), Ink.good));
}
