import { Lang } from "../../config/Lang";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Notice } from "../notify";

/** Leaves good news for the home scene. */
export function tellHome(textID: number): void {
    Notice.trouble(TxtUtils.setColor(Lang.getContent(textID), "99ff00"));
}
