import { texts } from "../../core/texts";

/** Texts of the options. */
export const OptionText = texts({
    FACE_POKED: 252,
    USES_PER_BATTLE: 255,
    PLAYER_NUMBER: 296,
    NAME_UNCHANGED: 297,
    SAVE: 298,
    SAVED: 299,
    ASK_LOG_OUT: 907,
});
