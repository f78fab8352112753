/*
 * Draws icons as nested SVG elements to be placed in a larger picture. `sign` takes the shape from
 * OWN or, through `fromSet`, from an icon set on disk, fills it with a material if it is
 * one-coloured, and wraps it in the filter of `finish`. The result merely refers to its gradients
 * and filter by id; the surrounding picture must include them, as `svg` does through
 * `definitionsOf`. Sets that were read and the counter for ids are kept for the whole run.
 */
import { readFileSync } from "node:fs";
import { define, gradient, type Stops } from "./svg";

/**
 * The fields of an icon set's file that are used here. Width and height of the set hold for icons
 * that have none of their own.
 */
interface IconSet {
    width?: number;
    height?: number;
    icons: Record<string, { body: string; width?: number; height?: number }>;
    aliases?: Record<string, { parent: string }>;
}

/** Gradients for one-coloured icons. The first four are for weapons whose grip is at the lower left and whose blade at the upper right. */
const MATERIALS: Record<string, Stops> = {
    blade: ["#8a4a1e", "#d88a2e@.2", "#ffd45a@.36", "#8496aa@.38", "#dfe9f2@.6", "#ffffff"],
    pole: ["#7a4218", "#c8803a@.5", "#e8a850@.58", "#8496aa@.6", "#dfe9f2@.75", "#ffffff"],
    jblade: ["#8a4a1e", "#ffc83a@.36", "#1a8a62@.38", "#6fe8b0@.65", "#e8fff2"],
    gblade: ["#98160e", "#ee4a2c@.36", "#c8700c@.38", "#ffd24a@.65", "#fffbe0"],
    steel: ["#ffffff", "#b9c9d8@.5", "#6d8298"],
    gold: ["#fff6b0", "#ffc22e@.5", "#c8700c"],
    copper: ["#ffd9a8", "#d8823a@.5", "#8a3f14"],
    jade: ["#d9ffe6", "#4fd89a@.5", "#14805a"],
    red: ["#ffc0a0", "#ee4a2c@.5", "#98160e"],
    blue: ["#cdf2ff", "#3aa6ee@.5", "#1a55a8"],
    purple: ["#f2d2ff", "#b45cee@.5", "#5e22a0"],
    wood: ["#f2c890", "#b4743a@.5", "#6d3a16"],
    white: ["#ffffff", "#fff0d0@.5", "#e0bd84"],
    dark: ["#8a97a8", "#4b5666@.5", "#252d3a"],
};

/**
 * Shared by the coin, the ingot and the purse; it ends in a lighter tone than the material `gold`.
 */
const GOLD = ["#fff3a0", "#ffc02a@.5", "#e08a10"];

/** Icons that neither icon set has, in a box of 64. */
const OWN: Record<string, () => string> = {
    // The dark disc reaches down to 58 and the golden one to 55.5, so the difference shows as a
    // thick lower rim.
    coin: () =>
        `<circle cx="32" cy="32" r="26" fill="#b4640e"/><circle cx="32" cy="30.5" r="25" fill="${gradient(GOLD)}"/>` +
        '<circle cx="32" cy="30.5" r="20" fill="none" stroke="#a85c0a" stroke-width="2.4"/>' +
        '<rect x="24.5" y="23" width="15" height="15" rx="1.5" fill="#7a3c08" stroke="#ffe890" stroke-width="2"/>' +
        '<path d="M11 24Q16 11 30 8" stroke="#fff" stroke-width="3.4" stroke-linecap="round" fill="none" opacity=".8"/>' +
        '<path d="M29 12h6M29 16h6M30 46h4M12 28v5M52 28v5" stroke="#a85c0a" stroke-width="2.4" stroke-linecap="round"/>',
    ingot: () =>
        `<path d="M4 24Q10 22 16 30H48Q54 22 60 24Q62 46 46 50H18Q2 46 4 24Z" fill="${gradient(GOLD)}"/>` +
        '<ellipse cx="32" cy="28" rx="17" ry="11" fill="#ffe27a"/><ellipse cx="32" cy="26" rx="14" ry="8.5" fill="#fff6c0"/>' +
        '<path d="M9 30Q10 43 20 46" stroke="#fff" stroke-width="3" fill="none" stroke-linecap="round" opacity=".8"/>' +
        '<path d="M18 38Q32 46 46 38" stroke="#b8680c" stroke-width="2.4" fill="none"/>',
    // The facets are laid over the first shape and share corners such as 22 28 and 42 28; moving
    // one means changing every facet that touches it, or gaps show the colour below.
    gem: () =>
        '<path d="M16 12H48L60 28L32 56L4 28Z" fill="#1c8ae0"/><path d="M16 12H48L42 28H22Z" fill="#bff2ff"/>' +
        '<path d="M4 28H22L32 56Z" fill="#45b8f5"/><path d="M42 28H60L32 56Z" fill="#0f62b8"/><path d="M22 28H42L32 56Z" fill="#7fdcff"/>' +
        '<path d="M16 12L22 28H4Z" fill="#6fd2ff"/><path d="M48 12L42 28H60Z" fill="#2a9cec"/><path d="M20 15H34L30 25H22Z" fill="#fff" opacity=".7"/>',
    purse: () =>
        '<path d="M22 22Q4 36 10 50Q14 58 32 58Q50 58 54 50Q60 36 42 22Z" fill="#d8452a"/>' +
        '<path d="M22 22Q4 36 10 50Q14 58 32 58Q38 58 42 57Q20 52 26 22Z" fill="#f47a4a"/>' +
        '<path d="M20 8Q26 12 32 7Q38 12 44 8Q46 16 42 22H22Q18 16 20 8Z" fill="#f0623a"/><rect x="19" y="18" width="26" height="6" rx="3" fill="#ffd24a"/>' +
        `<circle cx="33" cy="41" r="11" fill="${gradient(GOLD)}"/><rect x="29.5" y="37.5" width="7" height="7" rx="1" fill="#9a4a0a"/>` +
        '<path d="M15 40Q17 32 23 27" stroke="#fff" stroke-width="3" stroke-linecap="round" fill="none" opacity=".6"/>',
    // Both uses of the jade gradient yield the same id, as `define` shares equal definitions.
    jadeseal: () =>
        `<rect x="14" y="34" width="36" height="20" rx="3" fill="${gradient(MATERIALS.jade)}"/>` +
        `<path d="M22 34Q20 14 32 14Q44 14 42 34Z" fill="${gradient(MATERIALS.jade)}"/><path d="M20 40H44" stroke="#0f5f42" stroke-width="2.4"/>` +
        '<path d="M26 30Q25 20 31 18" stroke="#fff" stroke-width="3" fill="none" stroke-linecap="round" opacity=".8"/>' +
        '<rect x="14" y="50" width="36" height="6" rx="2" fill="#d8301c"/>',
};

/**
 * Parsed sets by name, so that each file is read once.
 */
const sets = new Map<string, IconSet>();
/**
 * Counts the icons taken from sets; it must never be reset during a run, or two icons in one
 * picture could get the same ids.
 */
let uses = 0;

/**
 * An icon in a square box: "noto:peach" is coloured, "game-icons:glaive:jblade" embossed in a material, "own:coin" is drawn here.
 * All get the outline and the shadow of the interface.
 */
export function sign(name: string, x: number, y: number, size: number): string {
    // Without a third part the material is steel. The check applies to coloured icons too, so an
    // unknown material throws even where it would not be used.
    const [set, id, material = "steel"] = name.split(":");
    if (!MATERIALS[material]) throw new Error(`"${name}": there is no material "${material}"`);
    const { body, w, h } = set === "own" ? { body: OWN[id](), w: 64, h: 64 } : fromSet(set, id);
    const embossed = set === "game-icons";
    // The shapes lose their own `currentColor` fill, as it would win over the gradient inherited
    // from the group. Materials named after a blade or pole run from the lower left to the upper
    // right, along the weapon, the others from the upper left down.
    const filled = embossed
        ? `<g fill="${gradient(MATERIALS[material], /blade|pole/.test(material) ? "rise" : "fall")}">${body.replaceAll('fill="currentColor"', "")}</g>`
        : body;
    // A positive margin leaves room around the icon, a negative one enlarges it a little: for a
    // width of 512, -0.01 gives a box from 5.12 that is 501.76 wide. What then sticks out, with
    // outline and shadow, still shows because overflow is visible.
    const margin = set === "noto" ? 0.02 : -0.01;
    const box = `${-w * margin} ${-h * margin} ${w * (1 + 2 * margin)} ${h * (1 + 2 * margin)}`;
    return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="${box}" overflow="visible"><g filter="${finish(w, embossed)}">${filled}</g></svg>`;
}

/**
 * Finds an icon by its id or by an alias, which is followed for one step. The path is relative to
 * the working directory, so the build has to run where node_modules lies.
 */
function fromSet(set: string, id: string): { body: string; w: number; h: number } {
    let all = sets.get(set);
    if (!all) {
        all = JSON.parse(readFileSync(`node_modules/@iconify-json/${set}/icons.json`, "utf8")) as IconSet;
        sets.set(set, all);
    }
    const icon = all.icons[id] ?? all.icons[all.aliases?.[id]?.parent ?? ""];
    if (!icon) throw new Error(`the set "${set}" has no sign "${id}"`);
    // Ids within the icon are made unique, as a picture may hold several icons.
    const mark = `i${uses++}_`;
    // For the eighth icon, `mark` is "i7_", so the id "a" and the references to it become "i7_a".
    // The leading "i" also keeps these ids apart from those of `define`, which begin with "d" and
    // are what `definitionsOf` looks for.
    const body = icon.body
        .replace(/id="([^"]+)"/g, `id="${mark}$1"`)
        .replace(/url\(#([^)]+)\)/g, `url(#${mark}$1)`)
        .replace(/href="#([^"]+)"/g, `href="#${mark}$1"`);
    // The icon's own size comes first, then that of the set, then 16.
    return { body, w: icon.width ?? all.width ?? 16, h: icon.height ?? all.height ?? 16 };
}

/** Outline and shadow, and for one-coloured icons a bevel; lengths are relative to the icon's size. */
function finish(size: number, embossed: boolean): string {
    // A 64th of the icon's width in its own units. For a width of 512 it is 8, so the outline is
    // 13.6 wide and looks as thick as 1.7 on an icon of 64.
    const u = size / 64;
    // The blurred silhouette serves as a height map that is lit from one side. The light is cut to
    // the silhouette, and three quarters of it are added to the icon's colours.
    const bevel = `<feGaussianBlur in="SourceAlpha" stdDeviation="${1.5 * u}" result="height"/>
<feSpecularLighting in="height" surfaceScale="${3.2 * u}" specularConstant=".85" specularExponent="14" lighting-color="#fff" result="light"><feDistantLight azimuth="235" elevation="42"/></feSpecularLighting>
<feComposite in="light" in2="SourceAlpha" operator="in" result="shine"/>
<feComposite in="SourceGraphic" in2="shine" operator="arithmetic" k1="0" k2="1" k3=".75" k4="0" result="body"/>`;
    // Icons of equal width and kind share one filter, as their text is the same. The outline
    // reaches 1.7 units out and the shadow 2.2 further down, 3.9 in all; the filter's area leaves
    // 4 at the sides and 6 below, so neither is cut off.
    return define(
        id => `<filter id="${id}" filterUnits="userSpaceOnUse" x="${-4 * u}" y="${-4 * u}" width="${72 * u}" height="${74 * u}">${embossed ? bevel : ""}
<feMorphology in="SourceAlpha" operator="dilate" radius="${1.7 * u}" result="wide"/><feFlood flood-color="#35150b"/><feComposite in2="wide" operator="in" result="outline"/>
<feOffset in="outline" dy="${2.2 * u}" result="low"/><feFlood flood-color="#000" flood-opacity=".35"/><feComposite in2="low" operator="in" result="shadow"/>
<feMerge><feMergeNode in="shadow"/><feMergeNode in="outline"/><feMergeNode in="${embossed ? "body" : "SourceGraphic"}"/></feMerge></filter>`,
    );
}
