/**
 * The battles by the codes that start them. A new one also needs its class in `MODES` of SceneBattle, or nothing
 * compiles. The short names of the dungeons are explained in `config/ids/Dungeon`.
 */
export const Location = {
    /** A mission of the story. */
    MISSION: 1,
    /** The tower of a finished area. */
    TOWER: 2,
    /** Against another lord's two teams. */
    DUEL: 3,
    /** Robbers in a town that the lord governs. */
    ROB: 4,
    /** The boss against whom all players fight together. */
    BOSS: 5,
    /** A stage of the guild's war. */
    FARWAR: 6,
    /** A floor of the tower of hell. */
    HELL: 7,
    /** A stage of the spirits' realm. */
    REALM: 8,
    /** One hero after the other against another lord's. */
    SOLO: 9,
    DJT: 100,
    YHTX: 101,
    FJZ: 102,
    DXC: 103,
    SLD: 104,
    SLYJ: 105,
    JXT: 106,
    JBC: 107,
    BLC: 108,
    LFZD: 109,
    CLSL: 110,
    /** The room behind a secret number of the phone. */
    SECRET_ROOM: 200,
    /** The hunt for sheep. */
    SHEEP: 201,
    /** Chests that run away. */
    BAO_XIANG_GUAI: 202,
    /** The guard of the gate to the realm; no screen starts it. */
    UNLOCK_DOOR: 300,
} as const;

export type Location = (typeof Location)[keyof typeof Location];
