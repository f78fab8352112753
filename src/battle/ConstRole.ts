/** Camps, states, stuns and moments of the units in a battle. */
export const ConstRole = {
    /** The player's side, which faces right. */
    CAMP_FRIEND: 0,
    CAMP_ENEMY: 1,

    /** A building that sleeps. */
    AI_GRAY: "AI_GRAY",
    AI_IDLE: "AI_IDLE",
    AI_STAND: "AI_STAND",
    /** On the way to its target. */
    AI_TRACK: "AI_TRACK",
    AI_PATROL: "AI_PATROL",
    /** On the way to where an enemy was seen. */
    AI_LOOKAT: "AI_LOOKAT",
    AI_ATTACK: "AI_ATTACK",
    AI_DEAD: "AI_DEAD",
    /** Walks in along its entry path. */
    AI_OUT: "AI_OUT",
    AI_WIN: "AI_WIN",
    /** In panic. */
    AI_ESCAPE: "AI_ESCAPE",
    /** Turned into an animal. */
    AI_ANIMAL: "AI_ANIMAL",
    /** Neither acts nor can be targeted. */
    AI_VOID: "AI_VOID",
    AI_BACK: "AI_BACK",
    /** On the fixed path of the path defence. */
    AI_TD_PATH: "AI_TD_PATH",

    STATUS_NO_SEARCH: ["AI_OUT", "AI_VOID"] as readonly string[],
    /** Left only when forced. */
    STATUS_NO_CHANGE: ["AI_ESCAPE", "AI_ANIMAL", "AI_VOID"] as readonly string[],

    RIGOR_STONE: "RIGOR_STONE",
    RIGOR_STUN: "RIGOR_STUN",
    RIGOR_PALSY: "RIGOR_PALSY",
    RIGOR_ICE: "RIGOR_ICE",
    RIGOR_SLEEP: "RIGOR_SLEEP",

    /** The moments at which skills and buffs act. */
    DURING_INIT: 1,
    DURING_ATK_FRONT: 2,
    DURING_ATK_LATER: 3,
    DURING_HURT_FRONT: 4,
    DURING_HURT_LATER: 5,
    DURING_DEAD: 6,
    DURING_MISS: 7,
} as const;

type Values = (typeof ConstRole)[keyof typeof ConstRole];
export type RoleStatus = Extract<Values, `AI_${string}`>;
export type RigorKind = Extract<Values, `RIGOR_${string}`>;
