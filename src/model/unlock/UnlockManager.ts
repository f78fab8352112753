/*
 * Answers whether payment, chat and farwar are open, and on request tells the player why not.
 * Payment depends on the progress in UnlockProxy, the other two on the lord's level through
 * hasLevel.
 */
import { CommonText } from "../../config/CommonText";
import { Feature } from "../../config/ids/Feature";
import { Lang } from "../../config/Lang";
import { must } from "../../config/row";
import type { TextID } from "../../core/texts";
import { Ink } from "../../engine/inks";
import { LordProxy } from "../lord/LordProxy";
import { ModelText } from "../ModelText";
import { Notice } from "../notify";
import { UnlockProxy } from "./UnlockProxy";

const CHAT_LEVEL = 15;
const FARWAR_LEVEL = 40;

/** Features with conditions besides their own unlock. */
export class UnlockManager {
    static isPayOpen(tip = false): boolean {
        // Asked without a tip, so that isOpen does not show its general message besides the one
        // below, which names the floor.
        const open = UnlockProxy.instance.isOpen(Feature.PAYMENT);
        if (!open && tip)
            Notice.popText(
                Lang.load(
                    CommonText.OPENS_AFTER_FLOOR,
                    Ink.accent,
                    must(UnlockProxy.instance.getVO(Feature.PAYMENT), "unlock", Feature.PAYMENT).baseInfo.openID,
                ),
            );
        return open;
    }

    static isChatOpen(tip = false): boolean {
        return hasLevel(CHAT_LEVEL, tip ? ModelText.CHAT_LEVEL : null);
    }

    static isFarwarOpen(tip = false): boolean {
        return hasLevel(FARWAR_LEVEL, tip ? CommonText.FARWAR_LEVEL : null);
    }
}

/**
 * The level itself is enough: chat is refused at 14 and opens at 15. With null as refusal the
 * check stays silent.
 */
function hasLevel(level: number, refusal: TextID | null): boolean {
    const open = LordProxy.instance.vo.level.v >= level;
    if (!open && refusal) Notice.popText(Lang.load(refusal, Ink.accent, level));
    return open;
}
