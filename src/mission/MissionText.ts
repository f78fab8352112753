import { texts } from "../core/texts";

/** Texts of the story missions and the world map. */
export const MissionText = texts({
    CHOOSE_FOR_BARRACK: 107,
    HOLD_BACK: 122,
    CHARGE: 123,
    STAR_WON: 142,
    STAR_LOST: 143,
    STAR_MET: 144,
    STAR_FAILED: 145,
    BARRACK_FALLEN: 180,
    TOWER_CLOSED: 257,
    CHOOSE_SWEEP_TEAM: 415,
    GUIDE_BARRACK: 424,
    GUIDE_WOOD: 425,
    GUIDE_ORE: 426,
    GUIDE_TRAIN: 427,
    GUIDE_WAVE: 428,
    COUNTERED_BY: 478,
    BOX_FAILED: 501,
    ASK_CHASE_ROBBERS: 506,
    OPTIONS_HELP: 543,
    OPTION_NAMES: 724,
    ASK_DANGEROUS: 737,
    GUIDE_DRAG: 901,
});
