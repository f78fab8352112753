/** A way through the town by the numbers of its points. */
export class PathData {
    constructor(
        readonly start: number,
        readonly end: number,
        public paths: readonly number[] = [],
    ) {}
}
