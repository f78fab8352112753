import { texts } from "../../core/texts";

/** Texts of the bird house. */
export const BirdText = texts({
    CATCH_HELP: 200,
    BAITS: 201,
    ESCAPED: 204,
    CATCH_CHANCE: 205,
    FIGHT_WON: 208,
    FIGHT_LOST: 209,
    ASK_FIGHT_HURT: 210,
    CHOOSE_BIRD: 211,
    HOUSE_FULL: 213,
    GROWTH: 215,
    ASK_COOK: 249,
    LEVEL_AND_QUALITY: 250,
    EXHAUSTED: 369,
    NONE_TO_COOK: 370,
    LEVEL_FULL: 413,
    NOT_HUNGRY: 414,
    POWER: 675,
});
