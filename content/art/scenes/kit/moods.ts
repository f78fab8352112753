/*
 * Holds the colours that the drawing functions ask for by role, such as ground, leaf or mist, so
 * that one drawing serves many scenes. Five base palettes come first, and further ones spread a
 * base and replace what differs. A later entry wins over the spread, and what is not replaced,
 * flags included, comes through from the base. Spreading copies only the outer object, so an
 * inherited list is the very same array in both palettes and must not be changed in place.
 */
import type { Stops } from "../../svg";

/** Colours of a tree's leaves: lit, plain and in shadow. */
export type Crown = [light: string, own: string, dark: string];

export type TreeKind = "round" | "grand" | "pine" | "willow" | "bamboo" | "palm" | "bare" | "poplar";

/** The palette of a season or a place, so that the same drawings give another scene. */
export interface Mood {
    /**
     * Stops run from top to bottom of the sky; a stop may carry its place after @, as in
     * #bfe9f2@.6.
     */
    sky: Stops;
    /**
     * Has to be a bare colour: light appends its own opacity, as in /.95, and also uses it as it
     * is for the disc.
     */
    sun: string;
    /** Mountains from far to near. */
    far: [string, string, string];
    /**
     * Also bare, since the sky appends /0 and other strengths to it. It tints the foot of the
     * mountains and the underside of clouds without colours of their own.
     */
    mist: string;
    hill: Stops;
    /** Lit ground, its own colour, its darker patches. */
    ground: [string, string, string];
    /** Trodden earth: lit, own, edge. */
    road: [string, string, string];
    /**
     * The meadow takes the middle colour for tufts and for a wash, so that one has to be #rrggbb.
     * The dark one makes the grass lip round bare earth.
     */
    leaf: Crown;
    /** Trees in blossom or autumn dress. */
    bloom: Crown;
    /**
     * May be empty, as in winter; the meadow then grows grass alone.
     */
    flowers: string[];
    rock: Stops;
    /**
     * Three stops from lit to deep. A river on the map takes them apart and strips the place from
     * the middle one only, so the first and last have to be bare colours.
     */
    water: Stops;
    trees: TreeKind[];
    /** Clouds, lit and below; white unless given. */
    cloud?: [top: string, low: string];
    /**
     * Whitens the caps of the mountains and turns the meadow's finest patches from leaf colour to
     * a pale blue.
     */
    snow?: boolean;
    /**
     * Adds stars to the sky and dim spots to the disc, which make it a moon. A palette that
     * spreads a night one gets this too, unless it sets false.
     */
    night?: boolean;
}

/**
 * Shared by the palettes that do not name their own rock; a change here shows in all of them.
 */
const STONE: Stops = ["#f2ece0", "#b9ab98@.5", "#7d6f62"];
const RIVER: Stops = ["#9be4f4", "#4cb2e0@.5", "#3592cc"];

/**
 * The root of the other palettes, directly or through another one, so a new colour here can reach
 * scenes far from spring. It sets no cloud, and its clouds are therefore white over mist.
 */
const spring: Mood = {
    sky: ["#6cc0ea", "#bfe9f2@.6", "#fdf3dc"],
    sun: "#fff6d0",
    far: ["#9ac8d4", "#77aebb", "#55949a"],
    mist: "#f4fbf2",
    hill: ["#a6d67a", "#79b850"],
    ground: ["#c0e583", "#9ad25a", "#6fb040"],
    road: ["#f6e3b4", "#e2c488", "#b08a50"],
    leaf: ["#b4e468", "#74b63c", "#3f7f2a"],
    bloom: ["#ffd0de", "#f98fb2", "#cf5585"],
    flowers: ["#ff9ac0", "#ffffff", "#ffd23a"],
    rock: STONE,
    water: RIVER,
    trees: ["round", "pine", "willow"],
};

/**
 * Keeps the sun, rock and water of spring; pass, evening and jungle build on this one in turn.
 */
const summer: Mood = {
    ...spring,
    sky: ["#3ba5e6", "#9fdcf6@.6", "#e9faf3"],
    far: ["#8fc0da", "#669fbe", "#45868f"],
    mist: "#eafaf6",
    hill: ["#86cf5e", "#4fa13c"],
    ground: ["#a9de66", "#7cc548", "#549b32"],
    road: ["#f0d8a2", "#dab678", "#a47c44"],
    leaf: ["#a2de58", "#5cae34", "#2d722a"],
    bloom: ["#b2e868", "#66b83a", "#32802c"],
    flowers: ["#ffffff", "#ffd23a", "#7ab8ff"],
    trees: ["round", "pine", "bamboo"],
};

/**
 * Only the rock still comes from spring. The warm cloud colours pass on to palettes that spread
 * this one, unless they bring their own.
 */
const autumn: Mood = {
    ...spring,
    cloud: ["#fffaf0", "#fbd8b0"],
    sky: ["#f09a50", "#fbd090@.55", "#fff0cf"],
    sun: "#fff0c0",
    far: ["#d8ad92", "#b58679", "#8e6367"],
    mist: "#fff1d6",
    hill: ["#e3bd58", "#b98c36"],
    ground: ["#efd27c", "#d9ad4c", "#ac7e30"],
    road: ["#f8e6be", "#dfbc84", "#a87c4a"],
    leaf: ["#e8cc50", "#bb8e2a", "#7c5a1c"],
    bloom: ["#ffc25a", "#f07c28", "#b43c16"],
    flowers: ["#ff8a3a", "#ffe08a", "#d84a1e"],
    water: ["#bfe0dc", "#6aaeb8@.5", "#4a8a9c"],
    trees: ["round", "pine", "round"],
};

/**
 * With white mist and no cloud entry, clouds come out white above and below.
 */
const winter: Mood = {
    ...spring,
    sky: ["#84abd2", "#c2d9ea@.6", "#f3f6f8"],
    sun: "#ffffff",
    far: ["#b9ccde", "#98b4cb", "#7796b1"],
    mist: "#ffffff",
    hill: ["#ffffff", "#cfdfec"],
    ground: ["#ffffff", "#e6f0f7", "#b4cce0"],
    road: ["#efe8dc", "#d3c8b8", "#9a9aa4"],
    leaf: ["#f2fafc", "#86aaa6", "#46736e"],
    bloom: ["#ffffff", "#dcebf5", "#9fbcd2"],
    flowers: [],
    rock: ["#ffffff", "#c4d2de@.5", "#7f90a4"],
    water: ["#e4f6fc", "#a4d4e8@.5", "#7db6d4"],
    trees: ["pine", "pine", "bare"],
    snow: true,
};

/**
 * Replaces every colour of spring, so changes there do not reach it.
 */
const night: Mood = {
    ...spring,
    sky: ["#151a4a", "#40357e@.55", "#a8628e"],
    sun: "#fff0c8",
    far: ["#5f579e", "#463f82", "#322d62"],
    mist: "#9a78b4",
    hill: ["#4d6a78", "#2c4458"],
    ground: ["#6f9484", "#4a706c", "#2e4c58"],
    road: ["#b4a4a8", "#8a7a8a", "#54485e"],
    leaf: ["#6aa092", "#3d6a70", "#203e4c"],
    bloom: ["#98a4dc", "#5966a4", "#2c3464"],
    flowers: ["#b4a0ff", "#8ad0ff"],
    rock: ["#b8b4d0", "#6e6a94@.5", "#3c3862"],
    water: ["#7a8ed4", "#3a4a94@.5", "#232c66"],
    cloud: ["#a294cc", "#6a5c9e"],
    trees: ["pine", "willow", "pine"],
    night: true,
};

/**
 * Palettes by name. What an entry leaves out comes from its base: yellow keeps the road and water
 * of autumn, and ashes the water of night. Both ashes and shades also inherit night: true and so
 * get stars and a spotted disc. heaven has white ground but no snow, so its mountains keep their
 * green caps. satisfies checks each entry against Mood without widening the keys to string.
 */
export const MOODS = {
    spring,
    summer,
    autumn,
    winter,
    night,
    /** A sky full of yellow charms. */
    yellow: {
        ...autumn,
        cloud: ["#fff6c8", "#e8be58"],
        sky: ["#c98a12", "#f2c63c@.55", "#fff0a8"],
        sun: "#fffbd0",
        far: ["#d8b45c", "#b48c46", "#84663c"],
        mist: "#fff2b8",
        hill: ["#d8c25a", "#9a8a38"],
        ground: ["#dccf78", "#bba84e", "#857a36"],
        leaf: ["#c4c050", "#86882e", "#525a24"],
        bloom: ["#ffe27a", "#e0a82c", "#94661a"],
        flowers: ["#ffd23a", "#fff2b0"],
        trees: ["pine", "bare", "round"],
    },
    /** After the fire: ash on the ground, smoke above, embers between. */
    ashes: {
        ...night,
        cloud: ["#7c5456", "#4a323c"],
        sky: ["#3c2430", "#94452f@.55", "#f2934a"],
        sun: "#ffcf8a",
        far: ["#93604f", "#6c4545", "#4a3038"],
        mist: "#d88a5c",
        hill: ["#6c5450", "#44343a"],
        ground: ["#a08a7e", "#7d685f", "#54443f"],
        road: ["#c8ae98", "#a48a78", "#5c4840"],
        leaf: ["#8a7a58", "#5c5040", "#332a28"],
        bloom: ["#c8684a", "#7a3c30", "#44241f"],
        flowers: ["#ff9a3a", "#ffd06a"],
        rock: ["#c4b4a8", "#84746c@.5", "#4a3e3c"],
        trees: ["bare", "bare", "pine"],
    },
    /** Bare stone in clear light. */
    pass: {
        ...summer,
        sky: ["#5aa6d8", "#b8dcea@.6", "#f8efd8"],
        far: ["#a9bcc4", "#8a9a9e", "#6f7878"],
        hill: ["#b8b48a", "#8a8660"],
        ground: ["#dccca4", "#c2ab7c", "#94805a"],
        road: ["#f2e4c0", "#dcc498", "#a08660"],
        trees: ["pine", "pine", "round"],
    },
    evening: {
        ...summer,
        cloud: ["#fff0dc", "#f4b4a0"],
        sky: ["#5a5aa8", "#f08a74@.55", "#ffe0a0"],
        sun: "#fff0b8",
        far: ["#a888b4", "#866c9c", "#64567e"],
        mist: "#ffd8b4",
        hill: ["#a8b05a", "#6e7c40"],
        ground: ["#cfd070", "#9caa4e", "#68803c"],
        road: ["#f4dcae", "#d4b07c", "#94704c"],
        leaf: ["#bcc85a", "#748c38", "#3e5a30"],
        water: ["#ffd8a8", "#d88a94@.5", "#8a6aa4"],
        trees: ["round", "willow", "bamboo"],
    },
    jungle: {
        ...summer,
        sky: ["#3aa89c", "#a4e0c0@.6", "#f4fbd8"],
        far: ["#8ac4b0", "#5c9e8a", "#3a7a66"],
        mist: "#e4fae0",
        hill: ["#5ab052", "#2c7c3c"],
        ground: ["#9cd060", "#68ac42", "#3e7e34"],
        road: ["#e8cc94", "#c49c64", "#865e38"],
        leaf: ["#9ee05c", "#3f9c3c", "#1c5e34"],
        bloom: ["#ffb070", "#ee5a4a", "#a82a40"],
        flowers: ["#ff5a6a", "#ffb03a", "#d86aff"],
        trees: ["palm", "bamboo", "palm"],
    },
    /** The land of the dead is not dark but pale. */
    shades: {
        ...night,
        cloud: ["#7ab8b4", "#3c6c78"],
        sky: ["#0f2438", "#275a68@.55", "#7fc4ae"],
        sun: "#dcfff0",
        far: ["#4f8488", "#356470", "#234856"],
        mist: "#a4e4d0",
        hill: ["#3e6a70", "#244854"],
        ground: ["#86aca8", "#5c8288", "#385a68"],
        road: ["#c0cec4", "#90a4a4", "#50686e"],
        leaf: ["#7ab4a0", "#44787c", "#244a56"],
        bloom: ["#ff8a8a", "#d23a4e", "#7a1c3a"],
        flowers: ["#ff4a5a", "#ff7a6a"],
        rock: ["#c4dcd8", "#7a98a0@.5", "#425e6c"],
        water: ["#8ae8c8", "#3a9a94@.5", "#1e5a68"],
        trees: ["bare", "willow", "bare"],
    },
    /** Above the clouds. */
    heaven: {
        ...spring,
        sky: ["#7a8cf0", "#f4b8e0@.55", "#fff4d0"],
        far: ["#b8b4ec", "#98a0e0", "#7e8cd0"],
        mist: "#fff4fa",
        hill: ["#ffffff", "#e0d4f4"],
        ground: ["#ffffff", "#f6eefa", "#ccc4ec"],
        road: ["#fff4d8", "#f4dca8", "#c8a884"],
        leaf: ["#b8f0c0", "#6ac49c", "#3a8a84"],
        trees: ["pine", "round", "pine"],
    },
} satisfies Record<string, Mood>;

/**
 * Follows the keys above, so a new palette is a valid name at once and a misspelt one fails to
 * compile.
 */
export type MoodName = keyof typeof MOODS;
