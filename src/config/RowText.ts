import { texts } from "../core/texts";

/** Texts by which rows of tables describe themselves. */
export const RowText = texts({
    MORALE: 218,
    COOLDOWN: 219,
    RANGE: 220,
    TARGET: 221,
    HURT: 222,
    IGNORES_PHYSICAL_DEFENCE: 224,
    CANNOT_MISS: 225,
    WIDTH: 227,
    IGNORES_MAGIC_DEFENCE: 232,
    COLLECT_HEROES: 248,
    SUIT_PIECES: 304,
    EQUIP_LEVEL: 494,
    RANDOM_ATTRIBUTES: 495,
    RANDOM_MOST: 496,
    ANY_HERO: 549,
    ENEMY_FLOOR: 757,
    FURTHER_NOTICE: 943,
});
