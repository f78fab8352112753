import type { Tables } from "../../src/config/Tables";
import type { ClipAtlas } from "../../src/engine/ResourceList";
import { Book } from "./Book";
import { sourcesOf } from "./sourcesOf";

type Read = (key: string) => ClipAtlas | null;

/** Buffs whose class chooses the clip itself. */
const OWN_SKIN = /\bskin = "|createSkin\(/;
/** Names of hit effects in the code. */
const SPARK = /(?:setHit|getHitSeq)\("(\w+)"/g;
/** The frame on which a fighting bird hits. */
const PECK = 7;

/** Missing clips, and clips that end before the frame of their hit, so that the unit or skill would never do damage. */
export function checkClips(tables: Partial<Tables>, read: Read, folder = "src/skill"): string[] {
    const book = new Book(tables);
    const faultOf = (key: string, clip: string | null, blows: number[]): string | null => {
        const atlas = read(`${key}_json`);
        if (!atlas) return null;
        const name = clip ?? Object.keys(atlas.clips)[0];
        const length = atlas.clips[name]?.length;
        if (!length) return `${key} has no clip "${name}"`;
        const last = Math.max(...blows);
        return last < length ? null : `clip "${name}" of ${key} has ${length} frames, so frame ${last} never strikes`;
    };
    const note = (table: "role_skin" | "bird" | "buff" | "bullet", row: { id: number }, key: string, clip: string, blows = [0]): void => {
        const fault = faultOf(key, clip, blows);
        if (fault) book.fault(table, row, "", fault);
    };
    for (const row of book.tables.role_skin) note("role_skin", row, `ROLE_SKIN${row.id}`, "attack0", [row.frame ?? 0]);
    for (const row of book.tables.bird) note("bird", row, `BIRD_SKIN${row.id}`, "attack", [PECK]);
    const sources = sourcesOf(folder);
    const ownSkins = new Set(sources.flatMap(([file, text]) => (OWN_SKIN.test(text) ? Number(/uff(\d+)_\w+\.ts$/.exec(file)?.[1]) : [])));
    for (const row of book.tables.buff)
        if (row.skin && !ownSkins.has(row.id)) note("buff", row, "SEQ_BUFF", `skin${row.animate || row.id}`);
    for (const row of book.tables.bullet) for (const clip of ["fly", "hit"]) note("bullet", row, `BULLET_SKIN${row.id}`, clip);
    for (const { file, key, clip, blows } of sources.flatMap(plays)) {
        const fault = read(`${key}_json`) ? faultOf(key, clip, blows) : `nobody draws ${key}`;
        if (fault) book.faults.push(`${file}: ${fault}`);
    }
    for (const [file, text] of sources)
        for (const [, clip] of text.matchAll(SPARK)) {
            const fault = faultOf("SEQ_HIT", clip, [0]);
            if (fault) book.faults.push(`${file}: ${fault}`);
        }
    return book.faults;
}

interface Play {
    file: string;
    key: string;
    /** Null for the first clip of the atlas. */
    clip: string | null;
    blows: number[];
}

/** The clips that a skill's class plays from the skill's atlas, and the frames on which they hit. */
function plays([file, source]: [string, string]): Play[] {
    const id = /Skill(\d+)_\w+\.ts$/.exec(file)?.[1];
    if (!id) return [];
    const play = (clip: string | null, blows = "0"): Play => ({ file, key: `SKILL${id}`, clip, blows: blows.split(",").map(Number) });
    return [
        ...Array.from(source.matchAll(/createSeq\((?:null|this\.clip\("(\w+)"\)),[^[;]*\[([\d, ]*)\]/g), ([, clip, blows]) =>
            play(clip ?? null, blows),
        ),
        ...Array.from(source.matchAll(/announce\((\d+)\)/g), ([, blow]) => play(null, blow)),
        ...Array.from(source.matchAll(/(?:this|clips\?)\.clip\("(\w+)"\)/g), ([, clip]) => play(clip)),
    ];
}
