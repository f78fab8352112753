import type { Tables } from "../../src/config/Tables";
import { EFFECTS } from "../sound/effects/all";
import { checkTrack } from "../sound/music/checkTrack";
import { TRACKS } from "../sound/music/tracks/all";
import { Book } from "./Book";
import { sourcesOf } from "./sourcesOf";

/** Strings that look like the name of a sound, and whatever is passed to be played. */
const NAME = /"((?:AUDIO|BGM|SKILL|HIT|DEAD)[_-][A-Z\d_-]*[A-Z\d])"|(?:\b(?:audio|music)\.play\(|\bsound_\w+ = )"([^"]+)"/g;

/** Missing sounds that rows or code name, and wrong notes in the music. Names of skins may look like names of sounds. */
export function checkSounds(tables: Partial<Tables>, skins: object, folder = "src"): string[] {
    const book = new Book(tables);
    const made = { ...EFFECTS, ...TRACKS };
    for (const row of book.tables.role_skin)
        for (const name of [row.hit_sound, row.dead_sound])
            if (name && !(name in made)) book.fault("role_skin", row, "", `no sound ${name}`);
    for (const row of book.tables.bullet)
        if (row.hit_sound && !(row.hit_sound in made)) book.fault("bullet", row, "hit_sound", `no sound ${row.hit_sound}`);
    for (const [file, text] of sourcesOf(folder))
        for (const [, named, played] of text.matchAll(NAME)) {
            const name = named ?? played;
            if (!/_(png|jpg|json)$/.test(name) && !(name in made) && !(name in skins))
                book.faults.push(`sound ${name}: ${file} plays it, and nobody makes it`);
        }
    for (const [key, track] of Object.entries(TRACKS)) book.faults.push(...checkTrack(track).map(fault => `${key}: ${fault}`));
    return [...new Set(book.faults)];
}
