import { texts } from "../../core/texts";

/** Texts of the guild. */
export const UnionText = texts({
    POWER_HELP: 565,
    LEVEL: 566,
    FOUNDED: 568,
    CARD: 571,
    LAST_SEEN: 572,
    ASK_FIRE_DEPUTY: 573,
    ASK_HIRE_DEPUTY: 574,
    DEPUTIES_FULL: 575,
    ASK_KICK: 576,
    MEMBERS_FULL: 577,
    ASK_CEDE: 578,
    NO_NOTICE: 579,
    CEDED: 580,
    ALONE: 581,
    NOTICE_CHANGED: 582,
    DISMISSED: 583,
    LEFT: 584,
    DONATIONS_LEFT: 585,
    NO_DONATIONS_LEFT: 586,
    DONATED_LEVEL_UP: 587,
    DONATED: 588,
    LEARN_LEVEL: 589,
    LEARN: 590,
    UPGRADE: 591,
});
