/** A neighbour with its squared distance. */
export class KeyValuePair<T> {
    constructor(
        readonly key: number,
        readonly value: T,
    ) {}
}
