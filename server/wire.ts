import type { IncomingMessage } from "node:http";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";
import type { Reply } from "./World";

const LONGEST = 8 << 20;
const PERCENT = 0x25;
const FIELD = "data=";

/** The request's one form field: Base64 of a JSON text. */
export async function readEnvelope(request: IncomingMessage): Promise<unknown> {
    const pieces: Buffer[] = [];
    let size = 0;
    for await (const piece of request) {
        size += piece.length;
        // the rest of a body that is too large is read and dropped, so that the refusal arrives
        if (size <= LONGEST) pieces.push(piece);
        else if (size > 8 * LONGEST) request.destroy();
        else pieces.length = 0;
    }
    if (size > LONGEST) refuse(TEXTS.tooLarge);
    const text = undoPercent(Buffer.concat(pieces, size));
    if (!text.startsWith(FIELD)) refuse(TEXTS.request);
    try {
        return JSON.parse(Buffer.from(text.slice(FIELD.length), "base64").toString());
    } catch {
        return refuse(TEXTS.request);
    }
}

export const encodeReply = (reply: Reply): string => Buffer.from(JSON.stringify(reply)).toString("base64");

/** Undoes the percent signs in place: a save document has thousands of them. */
function undoPercent(body: Buffer): string {
    let end = body.indexOf(PERCENT);
    if (end < 0) return body.toString("latin1");
    for (let i = end; i < body.length; i++) {
        if (body[i] === PERCENT) {
            body[end++] = hex(body[i + 1]) * 16 + hex(body[i + 2]);
            i += 2;
        } else body[end++] = body[i];
    }
    return body.toString("latin1", 0, end);
}

const hex = (code: number): number => (code > 0x40 ? (code & 0xf) + 9 : code & 0xf);
