import { ReplyCode } from "../src/net/api/ReplyCode";

/** Ends a request with a message for the player. */
export class Refusal extends Error {
    constructor(
        message: string,
        readonly code: number,
    ) {
        super(message);
    }
}

export function refuse(message: string, code: number = ReplyCode.REFUSED): never {
    throw new Refusal(message, code);
}
