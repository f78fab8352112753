/** Something that moves with the frames. */
export interface IRender {
    update(): void;
}
