/** Two numbers of which the first counts before the second. */
export class FloatPair {
    constructor(
        readonly a: number,
        readonly b: number,
    ) {}

    isLess(other: FloatPair): boolean {
        return this.a < other.a || (this.a === other.a && this.b < other.b);
    }
}
