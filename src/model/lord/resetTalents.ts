import { Good } from "../../config/ids/Good";
import { GoodUtils } from "../good/GoodUtils";
import { PackProxy } from "../option/PackProxy";
import { LordProxy } from "./LordProxy";

/** The lord forgets all talents and has their points back; false without the soup for it. */
export function resetTalents(): boolean {
    if (!GoodUtils.checkUse(Good.FORGET_SOUP, 1)) return false;
    const { level, curDot, talent } = LordProxy.instance.vo;
    curDot.setv(level.v);
    for (const learned of talent.list) learned.level.setv(0);
    PackProxy.instance.talent = [];
    return true;
}
