/** What a gathering step brought the player, as GATHERING tells it. */
export interface Gathered {
    readonly isWood: boolean;
    readonly value: number;
}
