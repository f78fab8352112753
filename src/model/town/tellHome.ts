import { Lang } from "../../config/Lang";
import type { TextID } from "../../core/texts";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Notice } from "../notify";

/** Leaves good news for the home scene. */
export function tellHome(textID: TextID): void {
    Notice.trouble(TxtUtils.setColor(Lang.getContent(textID), "99ff00"));
}
