/** Where the blocks of a tower fight stand. */
export const BattleHellParam = {
    /** By the hero's place in the team: three in front, two behind them. */
    friendPos: [
        [289, 243],
        [289, 150],
        [289, 333],
        [84, 196],
        [84, 287],
    ],
    /** By the floor's formation. */
    enemyPos: [
        [1055, 150],
        [1055, 243],
        [1055, 333],
        [1238, 150],
        [1238, 243],
        [1238, 333],
        [1421, 150],
        [1421, 243],
        [1421, 333],
    ],
    /** Pixels from a hero's block to the first column of his soldiers. */
    rectW: 120,
} as const;
