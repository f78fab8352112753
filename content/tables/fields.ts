/** The battlefields; the number is that of the picture, such as BATTLE_BG1_jpg. */
export const FIELDS = {
    /** green country road, spring */
    road: 1,
    /** the same under a yellow sky, charms on poles */
    yellowSky: 2,
    /** deck of a ship, sea around */
    sea: 3,
    /** burnt town, smoke */
    ashes: 4,
    /** stone pass between rocks */
    pass: 5,
    /** dike with willows, river behind */
    willows: 6,
    /** autumn camp, carts and grain */
    camp: 7,
    /** glade in a wood, straw huts */
    glade: 8,
    /** red cliffs, chained ships */
    cliffs: 9,
    /** rice fields, evening */
    rice: 10,
    /** snow before a pass */
    snow: 11,
    /** bamboo and plank roads */
    bamboo: 12,
    /** jungle, huts on poles */
    jungle: 13,
    /** land of the dead, pale lamps */
    shades: 14,
    /** the tower: lanterns, office shelves and stone walls */
    towerHall: 15,
    /** deeper: red rock, lava */
    towerFire: 16,
    /** deepest: violet crystal */
    towerDepth: 17,
    /** the realm's channels: snow of a television, stage palace, roofs at night, clouds, a street of today */
    static: 18,
    palace: 19,
    roofs: 20,
    clouds: 21,
    street: 22,
} as const;

export type Field = keyof typeof FIELDS;
