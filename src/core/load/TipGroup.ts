/** A group of resources that load together; with parts it joins groups of the resource list. */
export class TipGroup {
    constructor(
        readonly parts: readonly string[] | null,
        readonly name: string,
    ) {}
}
