/** The colours of one substance, from its outline to its highlight. */
export interface Tone {
    /**
     * These five have to be written as # and six digits: dyed cuts off the first character and
     * puts the rest behind a mark of its own.
     */
    ink: string;
    deep: string;
    body: string;
    light: string;
    core: string;
}

/**
 * The order of the arguments is from dark to light, matching the bands of lightness in dyed, where
 * anything below 0.34 becomes ink and from 0.92 on core. As they are plain strings, two swapped
 * colours would compile and shade the shapes the wrong way round.
 */
const tone = (ink: string, deep: string, body: string, light: string, core = "#ffffff"): Tone => ({ ink, deep, body, light, core });

export const FIRE = tone("#7a1c12", "#e0421c", "#ff8a1e", "#ffd23e", "#fff7cf");
export const LAVA = tone("#4a1a16", "#8a2a1c", "#f0541c", "#ffb02e", "#fff0a8");
export const GOLD = tone("#6e3a0c", "#d88a18", "#ffc62e", "#ffe98a", "#fffdf0");
/**
 * Four colours here, so the core is the default white; ICE, WATER, HEALTH, STEEL and WIND do the
 * same.
 */
export const THUNDER = tone("#2f2a8a", "#5a6af0", "#8ac4ff", "#e2f4ff");
export const ICE = tone("#1f4f94", "#4a9cea", "#92dcff", "#d8f6ff");
export const WATER = tone("#15508a", "#2f8ed8", "#5cc4f4", "#b8ecff");
export const POISON = tone("#1f4f1c", "#4c9a22", "#92d82e", "#dcff7a", "#fbffe0");
export const HEALTH = tone("#12553f", "#1f9a70", "#4fd8a0", "#b4ffd8");
export const LEAF = tone("#2a5a1c", "#4f9a2c", "#8ed04a", "#d6f59a", "#fdfff0");
export const SHADOW = tone("#231638", "#46286e", "#7c4ac0", "#c08af4", "#f6e6ff");
export const BLOOD = tone("#54101c", "#b01e2c", "#ee3c3c", "#ff9a7a", "#fff0e4");
export const ROSE = tone("#8a2458", "#e0568e", "#ff8ab8", "#ffc8de", "#fff6fa");
export const STONE = tone("#3c3036", "#6e6468", "#a09690", "#cfc6b8", "#f6f2e8");
export const EARTH = tone("#4a2c1a", "#8a5a34", "#c08c54", "#e8c48c", "#fff2d8");
export const DUST = tone("#8a6a48", "#c8a67c", "#e6cfa8", "#f8ecd2", "#fffaf0");
export const SMOKE = tone("#3e3844", "#6a6470", "#98929c", "#cac6cc", "#f4f2f4");
export const STEEL = tone("#3a465c", "#7e90a8", "#b8c8da", "#e8f0f8");
export const WIND = tone("#4f8a84", "#8accc0", "#c4eee2", "#effcf6");
export const BRASS = tone("#4f2a10", "#9a5a20", "#d8923a", "#f6cf80", "#fff6d8");
export const TIMBER = tone("#4a2612", "#8a4f26", "#b9743a", "#e0a868", "#fbe2b8");
