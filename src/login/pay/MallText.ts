import { texts } from "../../core/texts";

/** Texts of the mall. */
export const MallText = texts({
    CARD_CLOSED: 310,
    CARD_DAYS_LEFT: 313,
    CARD_FOR_EVER: 314,
    DOUBLE_OPEN: 482,
    DOUBLE_USED: 483,
    PAID_SUM: 562,
    GROW_NEEDS: 593,
    BUY_GROW_FIRST: 594,
    PAID_TODAY: 640,
});
