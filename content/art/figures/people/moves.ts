/*
 * Computes the pose of a figure at a time from 0 to 1 for each kind of clip. Every clip starts
 * from stance(), which layers the resting pose, the move set, the weapon, the second hand and the
 * saddle. Standing, running and cheering then add waves to it, while attacking and falling pass
 * key poses to between(). Later spreads override earlier ones, so their order carries meaning.
 */
import { between, EASES, type Key } from "../keys";
import type { PersonLook } from "./look";
import { type MoveSet, type Pose, REST } from "./pose";
import { SHIELDS } from "./shields";
import { WEAPONS } from "./weapons";

interface Attack {
    /**
     * Number of frames in the clip, on which blow depends: 7 of 14 is halfway, close to the
     * slash's strike key at 0.54. If one changes, check the other and the key times.
     */
    pictures: number;
    /** The frame on which the hit lands. */
    blow: number;
    /** When the blade is fast enough to leave a trail. */
    strike?: [from: number, to: number];
    /**
     * Only what differs from REST. A weapon's own stance can still override it, and attacks begin
     * and end in the result.
     */
    stance: Partial<Pose>;
    /** Wind up, hold, strike, follow through; the way back to the stance is added. */
    keys: Key<Pose>[];
}

/**
 * A lunge, with the near foot behind and the far foot in front. Keys spread it last, so it wins
 * over a foot position written earlier in the same key.
 */
const FORWARD = { nearX: -18, farX: 22 };

/**
 * Key times rise within each set and end by 0.84 at the latest, which leaves the rest of the clip
 * for the way back to the stance. A key names only the values it sets. Keys placed 0.01 or 0.02
 * apart act as switches: the arrow appears between 0.12 and 0.13 and leaves between 0.59 and 0.61,
 * together with the pull on the string.
 */
export const ATTACKS: Record<MoveSet, Attack> = {
    slash: {
        pictures: 14,
        blow: 7,
        strike: [0.42, 0.58],
        stance: { handX: 17, handY: -12, aim: -30, offX: 27, offY: -14 },
        keys: [
            [0.28, { handX: -30, handY: -46, aim: -160, lean: -11, nod: 4, x: -5, sway: -3, shout: 0 }, "out"],
            [0.4, { handX: -32, handY: -48, aim: -172, lean: -13, x: -6, shout: 1, farX: 15, farY: -6 }],
            [0.54, { handX: 34, handY: -18, aim: 22, lean: 15, nod: -5, x: 10, sway: 7, farY: -1, ...FORWARD }, "in"],
            [0.68, { handX: 30, handY: -8, aim: 50, lean: 17, x: 11, sway: 4, shout: 1, ...FORWARD }, "out"],
            [0.78, { shout: 0 }, "linear"],
        ],
    },
    chop: {
        pictures: 16,
        blow: 8,
        strike: [0.42, 0.58],
        stance: { handX: -10, handY: -12, aim: -22, hold: 27 },
        keys: [
            [0.3, { handX: -20, handY: -46, aim: -142, hold: 13, lean: -13, nod: 5, x: -6, sway: -3, shout: 0 }, "out"],
            [0.42, { handX: -22, handY: -50, aim: -156, hold: 11, lean: -16, x: -7, shout: 1, farY: -7, farX: 16 }],
            [0.53, { handX: 12, handY: -18, aim: 14, hold: 24, lean: 15, nod: -6, x: 11, sway: 8, farY: -1, ...FORWARD }, "in"],
            [0.7, { handX: 8, handY: -8, aim: 36, hold: 22, lean: 18, x: 12, sway: 4, shout: 1, ...FORWARD }, "out"],
            [0.8, { shout: 0 }, "linear"],
        ],
    },
    thrust: {
        pictures: 12,
        blow: 6,
        strike: [0.38, 0.54],
        stance: { handX: -12, handY: -14, aim: -14, hold: 28 },
        keys: [
            [0.3, { handX: -36, handY: -20, aim: -6, hold: 36, lean: -9, nod: 3, x: -8, sway: -3 }, "out"],
            [0.38, { handX: -38, handY: -20, aim: -5, x: -9, shout: 1, farY: -5 }],
            [0.54, { handX: 16, handY: -21, aim: -13, hold: 20, lean: 14, nod: -5, x: 15, sway: 8, farY: -1, nearX: -22, farX: 27 }, "in"],
            [0.7, { handX: 14, aim: -12, x: 14, lean: 12, sway: 4, shout: 1 }],
            [0.8, { shout: 0 }, "linear"],
        ],
    },
    shoot: {
        pictures: 14,
        blow: 8,
        stance: { offX: 44, offY: -15, handX: 10, handY: -12, aim: 0, grip: 0 },
        keys: [
            [0, { arrow: 0 }],
            [0.12, { arrow: 0, handX: 4, handY: -22 }],
            [0.13, { arrow: 1, offX: 44, offY: -25, handX: 28, handY: -25 }],
            [0.42, { handX: 0, handY: -29, offX: 49, offY: -29, pull: 1, lean: -7, x: -3, nod: 3, farX: 17, nearX: -17 }, "out"],
            [0.59, { handX: -3, handY: -29, offX: 49, offY: -29, pull: 1, arrow: 1, lean: -9 }],
            [0.61, { arrow: 0, pull: 0, handX: -20, handY: -36, x: -1, sway: -4 }, "linear"],
            [0.75, { lean: 3, handX: -25, handY: -34, x: 2 }, "out"],
        ],
    },
    cast: {
        pictures: 14,
        blow: 8,
        strike: [0.46, 0.6],
        stance: { handX: 30, handY: -6, aim: -24, offX: 18, offY: -8 },
        keys: [
            [0.32, { handX: -22, handY: -46, aim: -128, lean: -8, offX: 30, offY: -28, sway: -3, x: -2 }, "out"],
            [0.44, { handX: -24, handY: -48, aim: -136, shout: 1 }],
            [0.58, { handX: 38, handY: -26, aim: -12, lean: 9, offX: 4, offY: -12, sway: 6, x: 5 }, "in"],
            [0.76, { handX: 36, handY: -22, aim: 6, shout: 1 }, "out"],
            [0.84, { shout: 0 }, "linear"],
        ],
    },
    aim: {
        pictures: 14,
        blow: 8,
        stance: { handX: 9, handY: -10, aim: -12, hold: 22 },
        keys: [
            [0.3, { handX: 15, handY: -21, aim: 2, lean: -3, nod: 5, nearX: -17, farX: 17 }, "out"],
            [0.56, { handX: 14, handY: -22, lean: -4 }],
            [0.62, { handX: 3, handY: -24, aim: -6, lean: -11, x: -6, sway: -5, nod: -3 }, "out"],
            [0.8, { handX: 8, handY: -18, lean: -3, x: -2, sway: 2 }],
        ],
    },
    puff: {
        pictures: 14,
        blow: 8,
        stance: { handX: 2, handY: -14, aim: -34, hold: 20 },
        keys: [
            [0.34, { handX: 21, handY: -57, aim: 4, lean: -12, nod: -6, x: -4 }, "out"],
            [0.5, { handX: 20, handY: -58, lean: -14, x: -5 }],
            [0.58, { handX: 24, handY: -57, aim: 0, lean: 8, nod: 5, x: 4, sway: 5, shout: 0 }, "in"],
            [0.74, { handX: 24, handY: -56, lean: 9 }],
        ],
    },
};

/**
 * The weapon's entry decides. Without moves there, a bow shoots and anything else slashes, so each
 * look gets a move set.
 */
export const moveSet = (look: PersonLook): MoveSet => WEAPONS[look.weapon ?? ""]?.moves ?? (look.weapon === "bow" ? "shoot" : "slash");

/** How this person stands ready: the move set's stance, changed by weapon, second hand and saddle. */
function stance(look: PersonLook): Pose {
    const moves = moveSet(look);
    // A new object for each call, so the assignments below cannot alter the shared tables.
    const pose: Pose = { ...REST, ...ATTACKS[moves].stance, ...WEAPONS[look.weapon ?? ""]?.stance };
    // A second weapon also moves the main hand, to keep the two apart. Anything else held there is
    // carried like a shield, and only the off hand changes.
    if (look.off) Object.assign(pose, WEAPONS[look.off] ? TWO_WEAPONS : { offX: 33, offY: -13 });
    if (!look.mount) return pose;
    // weapons must clear the horse's head
    if (moves === "slash") Object.assign(pose, { handX: -27, handY: -20, aim: -116 });
    // These are offsets, so a weapon's own stance is kept: the plain chop stance goes from handY
    // -12 and aim -22 to -2 and -5. The slash above sets fixed values instead and thereby also
    // replaces the main hand of a pair of weapons.
    if (moves === "thrust" || moves === "chop") Object.assign(pose, { handY: pose.handY + 10, aim: pose.aim + 17 });
    return pose;
}

const TWO_WEAPONS = { offX: 38, offY: -20, offAim: -64, handX: 6, handY: -6, aim: 14 };
const TURN = Math.PI * 2;

/** Idle animation. Only even functions of time, so that half of the frames are equal and shared. */
export function standing(look: PersonLook, time: number): Pose {
    const pose = stance(look);
    // Runs from 0 at time 0 to 1 at 0.5 and back; times 0.25 and 0.75 both give 0.5. Everything
    // that moves below is built from this one value, and a sine term added there would make the
    // mirrored frames differ.
    const breath = (1 - Math.cos(time * TURN)) / 2;
    return {
        ...pose,
        drop: 1.9 * breath,
        lean: 0.8 * breath,
        nod: -1.2 * breath,
        handY: pose.handY + 1.2 * breath,
        offY: pose.offY + 1.2 * breath,
        aim: pose.aim - 3 * breath,
        sway: 3 * breath - 1,
        neck: 3 * breath,
    };
}

export function running(look: PersonLook, time: number): Pose {
    const pose = stance(look);
    // Arms swing once per cycle, but beat runs twice, since a cycle holds two steps.
    const [swing, beat] = [Math.cos(time * TURN), Math.sin(time * TURN * 2)];
    const stride = look.build === "giant" || look.build === "fat" ? 17 : 21;
    // Half a cycle apart, so one foot is in the air while the other is on the ground.
    const near = step(time + 0.5, stride);
    const far = step(time, stride);
    // The body is lowest, with drop at 1, when the feet are furthest apart, and rises to -4 as
    // they pass. The offsets of -2 and 2 keep the feet from coinciding at that moment.
    return {
        ...pose,
        drop: 1 - 5 * Math.abs(Math.sin(time * TURN)),
        lean: 10,
        nod: -5,
        ...{ nearX: near.x - 2, nearY: near.y, nearTurn: near.turn, farX: far.x + 2, farY: far.y - 1, farTurn: far.turn },
        handX: pose.handX + 3 * swing,
        handY: pose.handY + 1.5 * beat,
        offX: pose.offX - 3 * swing,
        aim: pose.aim + 3 * beat + 2,
        sway: 6 + 2.4 * Math.sin(time * TURN * 2 + 1),
        phase: time,
        gallop: 1,
        neck: 4 * beat,
    };
}

/** A foot on the ground goes back; in the air it comes forward. */
function step(time: number, stride: number): { x: number; y: number; turn: number } {
    // The first half of the cycle is the flight from -stride to +stride, the second the way back
    // on the ground, where up is cut to 0. At 0.25 the foot is under the body, 15 units high.
    const [x, up] = [-Math.cos(time * TURN) * stride, Math.max(0, Math.sin(time * TURN))];
    // Toes point down while the foot lifts, and up shortly before it lands: 30 degrees at time
    // 0.25, about -8.5 at 0.375.
    return { x, y: -15 * up, turn: 30 * up * (x < stride * 0.3 ? 1 : -0.4) };
}

export function attacking(look: PersonLook, time: number): Pose {
    const start = stance(look);
    const moves = moveSet(look);
    const { keys } = ATTACKS[moves];
    const names = new Set(keys.flatMap(([, values]) => Object.keys(values))) as Set<keyof Pose>;
    // The closing key returns each value that some key has touched to its stance, so the clip can
    // join the standing pose without a jump. Values that no key names need no entry.
    const back = Object.fromEntries(Array.from(names, name => [name, start[name]]));
    const pose = between([...keys, [1, back]], time, start);
    if (!look.mount) return pose;
    // Thrust keys are written for someone on foot, so a rider's hand is lowered while they apply.
    // The mounted stance already contains its own offset, hence the lift is 0 at both ends of the
    // clip and 1 from 0.3 to 0.7.
    const lift = moves === "thrust" ? Math.min(1, time / 0.3, (1 - time) / 0.3) : 0;
    // The horse rears only while the rider leans back: a lean of -9 gives about 0.56, and a
    // forward lean gives 0.
    return { ...pose, handY: pose.handY + 10 * lift, aim: pose.aim + 15 * lift, rear: Math.max(0, -pose.lean / 16), x: pose.x * 0.7 };
}

/** Two hops with the weapon up. */
export function cheering(look: PersonLook, time: number): Pose {
    const hop = Math.abs(Math.sin(time * TURN));
    // Full once hop reaches about 0.77, so the weapon is up before the top of the jump and stays
    // there until the figure is well on its way down.
    const up = EASES.out(Math.min(1, hop * 1.3));
    const hand =
        moveSet(look) === "shoot" ? { handX: -34, handY: -44 - 8 * up } : { handX: -35 - 2 * up, handY: -40 - 12 * up, aim: -98 + 5 * up };
    // The stance comes first, and all that follows overrides it. Near the ground, with hop below
    // 0.15, 3 more units of drop bend the knees: 5 at touchdown, against 1 at half height. An
    // archer's hand sets no aim, so the stance's aim stays.
    return {
        ...stance(look),
        y: -15 * hop,
        drop: 2 - 2 * hop + (hop < 0.15 ? 3 : 0),
        ...{ lean: -4, nod: -4, happy: 1, grip: 0 },
        ...hand,
        ...{ offX: 33, offY: -20 - 14 * up, offAim: -70 },
        ...{ nearX: -12 - 3 * hop, farX: 13 + 3 * hop, nearTurn: 18 * hop, farTurn: -10 * hop },
        sway: 5 * Math.cos(time * TURN * 2),
        rear: look.mount ? hop * 0.5 : 0,
        neck: -6 * hop,
    };
}

/** Struck back, down on the back, a small bounce. */
const FALL: Key<Pose>[] = [
    [
        0.14,
        { x: -6, lean: -16, nod: -10, shut: 1, shout: 1, handX: 20, handY: -26, aim: 24, offX: 34, offY: -38, sway: -8, drop: 2, grip: 0 },
        "out",
    ],
    [
        0.52,
        {
            ...{ spin: -74, slideX: 26, slideY: -6, x: -2, y: -10, lean: -8, handX: -6, handY: -24, aim: 70, offX: 20, offY: -44 },
            ...{ farX: 20, farY: -12, nearX: -4, sway: 4 },
        },
        "in",
    ],
    [0.64, { spin: -80, slideX: 34, slideY: -24, y: -16, nod: 4, farTurn: -16 }, "out"],
    [0.76, { spin: -87, slideY: -17, y: -7, sway: 0, nod: 0, shout: 0, handX: -22, handY: -8, offX: 26, offY: -30, aim: 88, farY: -4 }],
    [1, { shut: 1 }],
];

/** A horse never turns over: it rears and sinks, and the rider's head drops. */
const SINK: Key<Pose>[] = [
    [
        0.16,
        { lean: -16, nod: -10, shut: 1, shout: 1, rear: 0.9, x: -5, neck: -14, sway: -6, handY: -30, aim: -40, offX: 34, offY: -36 },
        "out",
    ],
    [0.32, { rear: 0.9, sink: 0 }],
    [0.6, { rear: 0, sink: 31, lean: 16, nod: 12, neck: 22, x: 4, sway: 5, handY: -8, aim: 34, offX: 24, offY: -4 }, "in"],
    [0.7, { sink: 27, neck: 16 }, "out"],
    [0.8, { sink: 31, neck: 26, sway: 0, shout: 0, lean: 20, nod: 16 }],
    [1, { shut: 1 }],
];

/**
 * Riders sink with the horse, others fall on their backs; unlike an attack, no key leads back to
 * the stance. Since y grows downwards, the larger offY is the lower one: a shield that the keys
 * would raise to -44 stops at -14.
 */
export function falling(look: PersonLook, time: number): Pose {
    // On foot the grip starts at 1 and the first key releases it; a rider has let go from the
    // start, as those keys never mention it.
    const pose = between(look.mount ? SINK : FALL, time, { ...stance(look), grip: look.mount ? 0 : 1 });
    // a shield must not cover the face
    return SHIELDS[look.off ?? ""] ? { ...pose, offY: Math.max(pose.offY, -14) } : pose;
}
