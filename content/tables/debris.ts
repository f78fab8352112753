/** Debris of destroyed units: the numbers of the pictures BOOM_CLIP. Stones also fly where the lord's lightning strikes. */
export const DEBRIS = {
    wood: [1, 2, 3],
    bones: [4, 5, 6],
    coins: [7, 8],
    wool: [9],
    stones: [30, 31, 38],
} as const;

export type Debris = keyof typeof DEBRIS;
