/*
 * Produces the resources of a title job, by the table that `arg` names; whatever is not a notice,
 * a picture or flying is looked up in LIVE. `make` draws, whereas `outline` leaves the clips
 * undrawn and works from their lengths.
 */
import type { Job, Made } from "../../jobs";
import { clipAtlas, clipFiles, clipOutline } from "../atlas";
import { drawn, outlined } from "../interface/drawn";
import { LIVE } from "./live";
import { NOTICES } from "./notices";
import { FLYING } from "./particles";
import { PICTURES } from "./pictures";

const notice = (key: string): Made => ({
    file: `${key}.txt`,
    data: Buffer.from(NOTICES[key]),
    entry: { key, type: "text" },
});

/**
 * Flying things have two resources, these settings and a picture, told apart by the endings
 * `_json` and `_png`.
 */
const settings = (key: string): Made => ({
    file: `ui/${key}.json`,
    data: Buffer.from(JSON.stringify(FLYING[key].settings)),
    entry: { key: `${key}_json`, type: "json" },
});

export async function make({ key, arg }: Job): Promise<Made[]> {
    if (arg === "notice") return [notice(key)];
    if (arg === "picture") return drawn(key, PICTURES[key]);
    if (arg === "flying") return [settings(key), ...(await drawn(`${key}_png`, FLYING[key]))];
    const { clips, density } = LIVE[key];
    const { atlas, image, w, h } = await clipAtlas(clips(), density);
    return clipFiles("ui", key, atlas, image, w, h);
}

export function outline({ key, arg }: Job): Made[] {
    if (arg === "notice") return [notice(key)];
    if (arg === "picture") return outlined(key, PICTURES[key]);
    if (arg === "flying") return [settings(key), ...outlined(`${key}_png`, FLYING[key])];
    // Uses the written lengths, so a wrong one would make the outline differ from what `make`
    // yields.
    return clipOutline("ui", key, LIVE[key].lengths);
}
