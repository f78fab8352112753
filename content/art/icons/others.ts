/** Icons of the attributes 3 to 15, for training and pet souls. */
export const ATTRIBUTE_SIGNS: Record<number, string> = {
    3: "noto:red-heart blood",
    4: "noto:crossed-swords fire",
    5: "game-icons:round-shield:gold steel",
    6: "game-icons:magic-shield:white water",
    7: "game-icons:winged-leg:white wind",
    8: "game-icons:bullseye:red earth",
    9: "game-icons:fast-arrow:gold wind",
    10: "game-icons:saber-slash:white blood",
    11: "game-icons:sparkles:gold storm",
    12: "game-icons:stone-wall:gold earth",
    13: "game-icons:shield-reflect:white holy",
    14: "game-icons:running-shoe:gold leaf",
    15: "game-icons:star-swirl:gold night",
};

/** Talents: attack, health and the two defences of strong, quick and clever heroes (red, green, blue); ore, wood and morale. */
export const TALENT_SIGNS: Record<number, string> = {
    ...Object.fromEntries(
        ["fire", "leaf", "water"].flatMap((element, main) =>
            ["crossed-swords:white", "hearts:gold", "round-shield:steel", "magic-shield:gold"].map((sign, i) => [
                main * 4 + i + 1,
                `game-icons:${sign} ${element}`,
            ]),
        ),
    ),
    13: "game-icons:war-pick:steel earth",
    14: "game-icons:wood-axe:steel leaf",
    15: "game-icons:hunting-horn:gold fire",
};

/** Buttons of the activities in the town. */
export const ACTIVITY_SIGNS: Record<number, string> = {
    1: "game-icons:cartwheel:gold",
    2: "noto:red-envelope",
    3: "game-icons:perspective-dice-six-faces-random:red",
    4: "noto:firecracker",
    5: "noto:wrapped-gift",
    6: "game-icons:pagoda:gold",
    100: "noto:eagle",
    200: "noto:trophy",
};

/** Apps of the phone: gift codes, sign-in, seven days, mail, dialling, handbook, sheep, enemies. */
export const PHONE_SIGNS: Record<number, [sign: string, ground: [string, string]]> = {
    1: ["noto:wrapped-gift", ["#ffb0a0", "#e2452c"]],
    2: ["noto:memo", ["#ffe9a8", "#f0a028"]],
    3: ["noto:crown", ["#ffd0f0", "#b84fae"]],
    100: ["noto:envelope", ["#b8ecff", "#2a86c8"]],
    101: ["noto:telephone-receiver", ["#d0f5a0", "#4ba31c"]],
    102: ["noto:books", ["#f2d2a8", "#a8642a"]],
    103: ["noto:ewe", ["#d8f5c0", "#6aa838"]],
    104: ["noto:ogre", ["#d8c8f0", "#5e3a9a"]],
};

/** What the carts of the escorts carry, from the first name to the last. */
export const CARGO_SIGNS = [
    "game-icons:grain:gold",
    "game-icons:rolled-cloth:red",
    "noto:herb",
    "noto:fish",
    "game-icons:wood-pile:wood",
    "noto:teapot",
    "game-icons:crossed-swords:steel",
    "noto:amphora",
    "game-icons:porcelain-vase:blue",
    "noto:red-paper-lantern",
    "noto:books",
    "noto:melon",
    "game-icons:powder-bag:white",
    "game-icons:dumpling-bao:white",
    "noto:gem-stone",
    "noto:crown",
];

/** Errands of the neighbours: the place and the thing in hand. */
export const ERRAND_SIGNS = [
    ["noto:house", "noto:hammer"],
    ["noto:envelope", "noto:hiking-boot"],
    ["noto:cat", "noto:fish"],
    ["noto:sheaf-of-rice", "noto:basket"],
    ["noto:pot-of-food", "noto:herb"],
    ["game-icons:anvil:steel", "noto:fire"],
    ["noto:fishing-pole", "noto:fish"],
    ["noto:books", "noto:memo"],
    ["noto:horse-face", "noto:carrot"],
    ["noto:amphora", "noto:sake"],
    ["noto:red-paper-lantern", "noto:ladder"],
    ["noto:loudspeaker", "noto:scroll"],
];

/** Packs of ingots, from a handful to a heap. */
export const PACK_SIGNS = [1, 2, 3, 4, 5, 6, 7, 8];
