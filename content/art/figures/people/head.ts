/*
 * Assembles a head as two strings, one for behind the body and one for over it. The hat is made
 * first, since both ways through head() need it. A creature then supplies its own head, while a
 * human one is stacked from skull, face, beard, ear and hair. The hat ends the front layer in both
 * cases.
 */
import { shade } from "../draw/colour";
import { member } from "../draw/member";
import { patch, solid, stroke } from "../draw/svg";
import { BEARDS } from "./beards";
import { CREATURES } from "./creatures";
import { type Expression, face } from "./face";
import { hairBehind, hairOver } from "./hair";
import { HATS } from "./hats";
import { GOLD, HAIR, type PersonLook, skinOf } from "./look";

/** Parts of a figure by depth: behind the body, and over it. */
export interface Layers {
    back?: string;
    front: string;
}

const SKULL =
    "M-37 -4C-39 -32 -18 -42 4 -42C28 -42 40 -26 39 -4C40 8 38 19 29 28C22 35 14 37 6 36C-8 36 -20 32 -28 22C-34 14 -37 6 -37 -4Z";
/** Hats that leave no room for a top knot. */
const CLOSED = ["helm", "wing", "cap", "scarf", "guan", "official", "crown", "gold", "feather", "tiara", "kettle", "straw", "fur"];
const POINTED_EARS = ["green", "blue", "crimson", "violet"];

/** A head around the origin, about 80 units in size. */
export function head(look: PersonLook, expression: Expression, sway: number): Required<Layers> {
    const skin = skinOf(look);
    const { hair = "top", hairColour = HAIR, beard, hat } = look;
    // Trim falls back to the edge colour and gold for the hat only; hairOver() below gets the
    // person's trim as it is, even undefined.
    const crown = hat
        ? member(
              HATS,
              hat,
          )({
              colour: look.hatColour ?? look.main,
              trim: look.trim ?? look.edge ?? GOLD,
              plume: look.plume ?? "#d8362f",
              ornate: look.plume !== undefined,
              sway,
          })
        : null;
    // A creature replaces face, beard, ear and hair, so the expression has no effect on it, and
    // sway moves only its hat.
    if (look.creature) {
        const creature = member(
            CREATURES,
            look.creature,
        )({
            colour: skin,
            trim: look.trim ?? "#efe3c2",
            iris: look.iris ?? "#ffd23c",
            hair: hairColour,
        });
        // Behind a creature the hat's back part comes first and is covered by the creature's;
        // behind a human head it covers the hair.
        return { back: (crown?.back ?? "") + (creature.back ?? ""), front: creature.front + (crown?.front ?? "") };
    }
    const bareTop = hair === "bald" && !hat;
    return {
        back: hairBehind(hair, hairColour, sway) + (crown?.back ?? ""),
        front:
            solid(SKULL, skin, "soft") +
            (bareTop ? "" : patch(BROW_SHADOW, shade(skin, 0.8), 0.85)) +
            face(look, expression) +
            (beard ? member(BEARDS, beard)(look.beardColour ?? hairColour, sway) : "") +
            ear(look, skin) +
            hairOver(hair, hairColour, look.trim, CLOSED.includes(hat ?? "")) +
            (crown?.front ?? ""),
    };
}

/** What hair and hat throw on the forehead. */
const BROW_SHADOW = "M-30 -14C-6 -14 20 -16 39 -8L38 0C20 -10 -2 -9 -12 0C-15 8 -16 16 -20 22L-32 14Z";

function ear(look: PersonLook, skin: string): string {
    // Tested before long hair, so these ears show even where hair would hide a round one. Only the
    // skin's name counts: the same green given as a colour gets round ears.
    if (POINTED_EARS.includes(look.skin ?? "")) return solid("M-20 0C-36 -14 -48 -14 -54 -10C-48 0 -38 14 -20 14Z", skin, "soft");
    if (look.hair === "long") return "";
    return solid("M-22 2C-29 -3 -32 6 -28 13C-25 19 -19 18 -18 13Z", skin, "soft") + stroke("M-24.5 6q-1.5 4 2 7", shade(skin, 1.6));
}
