import type { SkinNode } from "../../src/engine/Theme";
import { keysOf } from "../gather";
import { BESIDE } from "../skins/kit";
import { sourcesOf } from "./sourcesOf";

const LONGEST_BUTTON = 6;
/** Buttons by which a window can always be left. */
const WAYS_OUT = /^btn(Close|Cancel|Back|Keep|Deny|Free|Next)$/;
/** Windows that the player cannot leave without doing what they ask for. */
const MUST = new Set(["CONFIRM_UI", "BACKSTAGE_UI", "HOT_UPDATE_UI", "NAME_CREATE_UI", "GM_LOGIN_UI"]);

/** How a view names its skin. */
const VIEW = /\bsuper\(\s*"([A-Z][A-Z\d_]+)"/g;

/** Views without a skin, missing pictures, buttons with too long a text, and windows that do not show how to close them. */
export function checkSkins(skins: Record<string, SkinNode>, resources: ReadonlySet<string>, folder = "src"): string[] {
    const bare = sourcesOf(folder).flatMap(([file, source]) =>
        Array.from(source.matchAll(VIEW), ([, name]) => (skins[name] ? [] : [`skin ${name}: ${file} wants it, and there is none`])).flat(),
    );
    const wrong = Object.entries(skins).flatMap(([name, skin]) => [
        ...new Set(keysOf(skin).flatMap(key => (resources.has(key) ? [] : [`skin ${name}: the file ${key} is missing`]))),
        ...(isWindow(skin) && !MUST.has(name) && !hasWayOut(skin) ? [`skin ${name}: nothing shows the way out`] : []),
        ...buttonsOf(skin).flatMap(text => (text.length > LONGEST_BUTTON ? [`skin ${name}: the button "${text}" is too long`] : [])),
    ]);
    return [...bare, ...wrong];
}

function buttonsOf(node: SkinNode): string[] {
    const own = node.is === "button" && node.text ? [node.text] : [];
    return [...own, ...(node.children ?? []).flatMap(buttonsOf)];
}

const some = (node: SkinNode, test: (part: SkinNode) => boolean): boolean =>
    test(node) || !!node.children?.some(child => some(child, test));

const isWindow = (skin: SkinNode): boolean =>
    keysOf(skin).includes("TITLE_BOARD_png") && keysOf(skin).some(key => key.startsWith("FRAME_"));

const hasWayOut = (skin: SkinNode): boolean =>
    some(skin, part => WAYS_OUT.test(part.name ?? "") || (part.is === "label" && part.text === BESIDE));
