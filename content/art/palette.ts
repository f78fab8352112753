/** The one outline colour of the interface. */
export const INK = "#2a100b";

export const BRONZE = ["#fff3b8", "#f2c250@.28", "#b9701f@.62", "#7a4212@.82", "#d99a3a"];
export const LACQUER = ["#c8402a", "#9c2a1c@.3", "#741a14@.75", "#5a120f"];
export const WOOD = ["#b9713a", "#8f4f26@.35", "#6d3818"];
export const PAPER = ["#fff6df", "#fbe9c3@.5", "#f1d6a0"];
export const JADE = ["#b9ffd6", "#45c892@.45", "#1b8a62"];
export const SILK = ["#3d86a8", "#235a7a@.5", "#16405c"];
export const DARK = ["#3a1a12", "#532a1a"];

/** Edge colours of the qualities 0 to 5, and the ground inside them. */
export const QUALITY = ["#ffffff", "#99ff00", "#00ffff", "#ff99ff", "#ffcc00", "#ff6600"];
export const QUALITY_GROUND = [
    ["#f4efe4", "#b9a98c"],
    ["#d4f59a", "#5c9c1e"],
    ["#b4f6f4", "#1f8fa0"],
    ["#ffd6f6", "#b84fae"],
    ["#ffeb9a", "#c88a12"],
    ["#ffc08a", "#c8480e"],
];
