import { Feature } from "../../config/ids/Feature";
import type { Hero } from "../../config/ids/Hero";
import { Lang } from "../../config/Lang";
import { Ink } from "../../engine/inks";
import { ModelText } from "../ModelText";
import { UnlockProxy } from "../unlock/UnlockProxy";
import { VassalProxy } from "./VassalProxy";

/** A text that says which new heroes became vassals, and what unlocks the mansion; empty when there are none. */
export function vassalNews(newcomers: readonly Hero[]): string {
    if (!newcomers.some(id => VassalProxy.instance.isExist(id))) return "";
    const mansion = UnlockProxy.instance.getVO(Feature.MANSION);
    const way = mansion && !mansion.isOpen ? Lang.load(ModelText.MANSION_OPENS, Ink.accent, mansion.baseInfo.openID) : "";
    return Lang.load(ModelText.VASSALS_SERVE) + way;
}
