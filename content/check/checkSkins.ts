import type { SkinNode } from "../../src/engine/Theme";
import { keysOf } from "../gather";

const LONGEST_BUTTON = 6;

/** Pictures that skins show and nobody makes, and button texts that run over. */
export function checkSkins(skins: Record<string, SkinNode>, resources: ReadonlySet<string>): string[] {
    return Object.entries(skins).flatMap(([name, skin]) => [
        ...new Set(keysOf(skin).flatMap(key => (resources.has(key) ? [] : [`skin ${name}: the file ${key} is missing`]))),
        ...buttonsOf(skin).flatMap(text => (text.length > LONGEST_BUTTON ? [`skin ${name}: the button "${text}" is too long`] : [])),
    ]);
}

function buttonsOf(node: SkinNode): string[] {
    const own = node.is === "button" && node.text ? [node.text] : [];
    return [...own, ...(node.children ?? []).flatMap(buttonsOf)];
}
