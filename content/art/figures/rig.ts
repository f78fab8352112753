import type { Action, Timing } from "./actions";
import { type BeastLook, BLOW, beastTiming, quadruped, type Species } from "./beasts/beast";
import { BIRD_BLOW, bird } from "./beasts/bird";
import { dragon, snake } from "./beasts/serpents";
import { SPECIES } from "./beasts/species";
import { WONDERS } from "./beasts/wonders";
import { isPerson, type Look } from "./look";
import { THING_BLOW, THINGS, thing, thingTiming } from "./objects/thing";
import { ATTACKS, moveSet } from "./people/moves";
import { person, personTiming } from "./people/person";

/** Draws and times the actions of one kind of figure: person, beast or object. */
export interface Rig {
    timing(action: Action): Timing;
    /** The frame of the attack on which the hit lands. */
    blow: number;
    /** The figure standing on the origin, at a time of the action from 0 to 1. */
    draw(action: Action, time: number, contour: number): string;
    /** Middle and half size of a beast's head as it stands. */
    face?: [x: number, y: number, reach: number];
}

interface Beast {
    draw: (look: BeastLook, action: Action, time: number, contour: number) => string;
    face: [x: number, y: number, reach: number];
}

const onLegs = (species: Species): Beast => ({
    draw: (...moment) => quadruped(species, ...moment),
    face: [species.head[0] + 8, species.head[1] - 3, species.skull ?? 52],
});
const winged: Beast = { draw: bird, face: [18, -70, 50] };

const BEASTS: Record<string, Beast> = {
    ...Object.fromEntries(Object.entries({ ...SPECIES, ...WONDERS }).map(([kind, species]) => [kind, onLegs(species)])),
    ...{ hawk: winged, rooster: winged, owl: winged, crane: winged, phoenix: winged },
    dragon: { draw: dragon, face: [42, -78, 60] },
    snake: { draw: snake, face: [4, -70, 50] },
};

export function rigOf(look: Look): Rig {
    if (isPerson(look))
        return {
            timing: action => personTiming(look, action),
            blow: ATTACKS[moveSet(look)].blow,
            draw: (action, time, contour) => person(look, action === "gray" ? "stand" : action, time, contour),
        };
    const beast = BEASTS[look.kind];
    if (beast)
        return {
            timing: beastTiming,
            blow: beast === winged ? BIRD_BLOW : BLOW,
            draw: (action, time, contour) => beast.draw(look, action, time, contour),
            face: beast.face,
        };
    if (!THINGS[look.kind]) throw new Error(`no figure of kind "${look.kind}"`);
    return { timing: thingTiming, blow: THING_BLOW, draw: (action, time, contour) => thing(look, action, time, contour) };
}
