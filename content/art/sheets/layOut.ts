import type { PictureInfo, SheetPicture } from "../../../src/engine/ResourceList";
import type { Kept } from "../../cache";
import type { Job } from "../../jobs";

/** Pixels for one stage unit, the side of a sheet in stage units, and the padding for each picture's repeated edge. */
export const SCALE = 2;
const SIDE = 512;
const GAP = 2;

export interface Sheet {
    w: number;
    h: number;
    /** Compressed without loss. */
    clean: boolean;
    pictures: Record<string, SheetPicture & { path: string }>;
}

/** Packs small pictures of the same groups into sprite sheets; stretched ones without loss, as artefacts would become stripes. */
export function layOut(groups: string[], pictures: Kept[]): Job[] {
    const stretched = pictures.filter(({ entry }) => entry?.type === "image" && entry.slice);
    const plain = pictures.filter(picture => !stretched.includes(picture));
    const name = groups.join("_");
    return [...fill(`SHEET_${name}`, false, plain), ...fill(`SHEET_${name}_CLEAN`, true, stretched)].map(([key, arg]) => ({
        family: "art/sheets",
        key,
        groups,
        arg,
    }));
}

/** Row by row, the highest pictures first. */
function fill(name: string, clean: boolean, pictures: Kept[]): [key: string, sheet: Sheet][] {
    const sizes = pictures.map(({ entry, path }) => ({ key: entry!.key, path, info: entry as unknown as PictureInfo }));
    sizes.sort((a, b) => b.info.h - a.info.h || b.info.w - a.info.w || (a.key < b.key ? -1 : 1));
    const sheets: Sheet[] = [];
    let x = SIDE;
    let y = SIDE;
    let row = 0;
    for (const { key, path, info } of sizes) {
        const w = Math.ceil(info.w) + GAP;
        const h = Math.ceil(info.h) + GAP;
        if (x + w > SIDE) {
            x = 0;
            y += row;
            row = h;
        }
        if (y + h > SIDE) {
            sheets.push({ w: 0, h: 0, clean, pictures: {} });
            x = y = 0;
            row = h;
        }
        const sheet = sheets.at(-1)!;
        sheet.pictures[key] = { x: x + GAP / 2, y: y + GAP / 2, w: info.w, h: info.h, ...(info.slice && { slice: info.slice }), path };
        x += w;
        sheet.w = Math.max(sheet.w, x);
        sheet.h = Math.max(sheet.h, y + h);
    }
    return sheets.map((sheet, i) => [`${name}${i}`, sheet]);
}
