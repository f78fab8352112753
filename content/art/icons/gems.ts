/** The materials of the gems by the attribute that they add, and the cuts of their ten grades. */
const MATERIALS: Record<number, string> = { 4: "red", 3: "jade", 5: "copper", 10: "gold", 6: "blue", 7: "white", 11: "purple" };
const CUTS = [
    "minerals",
    "gold-nuggets",
    "crystal-growth",
    "topaz",
    "amethyst",
    "saphir",
    "emerald",
    "fire-gem",
    "cut-diamond",
    "dragon-orb",
];

/** Gems by good id: 2000 + 10 x attribute + grade. */
export const GEM_SIGNS: Record<number, string> = Object.fromEntries(
    Object.entries(MATERIALS).flatMap(([attribute, material]) =>
        CUTS.map((cut, grade) => [2000 + 10 * Number(attribute) + grade, `game-icons:${cut}:${material}`]),
    ),
);
