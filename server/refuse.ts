/** Ends a request with a message for the player. Code 100 leads back to the title, 102 keeps the screen locked. */
export class Refusal extends Error {
    constructor(
        message: string,
        readonly code: number,
    ) {
        super(message);
    }
}

export function refuse(message: string, code = 101): never {
    throw new Refusal(message, code);
}
