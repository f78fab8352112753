import { Lang } from "../../config/Lang";
import { LordProxy } from "../lord/LordProxy";
import { Notice } from "../notify";
import { UnlockProxy } from "./UnlockProxy";

const YELLOW = "ffff00";
const CHAT_LEVEL = 15;
const FARWAR_LEVEL = 40;

/** Gates that ask for more than a feature's own unlock. */
export class UnlockManager {
    static isPayOpen(tip = false): boolean {
        const open = UnlockProxy.instance.isOpen(15);
        if (!open && tip) Notice.popText(Lang.load(742, YELLOW, UnlockProxy.instance.getVO(15)!.baseInfo.openID));
        return open;
    }

    static isChatOpen(tip = false): boolean {
        return hasLevel(CHAT_LEVEL, tip ? 687 : null);
    }

    static isFarwarOpen(tip = false): boolean {
        return hasLevel(FARWAR_LEVEL, tip ? 722 : null);
    }
}

function hasLevel(level: number, refusal: number | null): boolean {
    const open = LordProxy.instance.vo.level.v >= level;
    if (!open && refusal) Notice.popText(Lang.load(refusal, YELLOW, level));
    return open;
}
