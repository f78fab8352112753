/** A path through the town, as indices of its points. */
export class PathData {
    constructor(
        readonly start: number,
        readonly end: number,
        public paths: readonly number[] = [],
    ) {}
}
