import type { Action, Timing } from "./actions";
import { type BeastLook, BLOW, beastTiming, quadruped, type Species } from "./beasts/beast";
import { BIRD_BLOW, bird } from "./beasts/bird";
import { dragon, snake } from "./beasts/serpents";
import { SPECIES } from "./beasts/species";
import { WONDERS } from "./beasts/wonders";
import type { Look } from "./look";
import { THING_BLOW, THINGS, type ThingLook, thing, thingTiming } from "./objects/thing";
import { ATTACKS, moveSet } from "./people/moves";
import { person, personTiming } from "./people/person";

/** All that makes a figure move, whatever it is made of. */
export interface Rig {
    timing(action: Action): Timing;
    /** The picture of the attack on which the blow lands. */
    blow: number;
    /** The figure on its ground point, the time of the action running from 0 to 1. */
    draw(action: Action, time: number, contour: number): string;
}

type BeastDrawing = (look: BeastLook, action: Action, time: number, contour: number) => string;

const onLegs =
    (species: Species): BeastDrawing =>
    (...moment) =>
        quadruped(species, ...moment);

const BEASTS: Record<string, BeastDrawing> = {
    ...Object.fromEntries(Object.entries({ ...SPECIES, ...WONDERS }).map(([kind, species]) => [kind, onLegs(species)])),
    ...{ hawk: bird, rooster: bird, owl: bird, crane: bird, phoenix: bird, dragon, snake },
};

export function rigOf(look: Look): Rig {
    if (look.kind === "person") {
        const who = look as Extract<Look, { kind: "person" }>;
        return {
            timing: action => personTiming(who, action),
            blow: ATTACKS[moveSet(who)].blow,
            draw: (action, time, contour) => person(who, action === "gray" ? "stand" : action, time, contour),
        };
    }
    const beast = BEASTS[look.kind];
    if (beast)
        return {
            timing: beastTiming,
            blow: beast === bird ? BIRD_BLOW : BLOW,
            draw: (action, time, contour) => beast(look as BeastLook, action, time, contour),
        };
    if (!THINGS[look.kind]) throw new Error(`no figure of kind "${look.kind}"`);
    return { timing: thingTiming, blow: THING_BLOW, draw: (action, time, contour) => thing(look as ThingLook, action, time, contour) };
}
