/** An answer in the quiz; the one with index 0 is right. */
export class AnswerData {
    constructor(
        readonly index: number,
        readonly str: string,
    ) {}
}
