import type { IncomingMessage } from "node:http";
import type { Reply } from "../src/net/api/Api";
import { parseJson } from "./read";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

/** Largest body in bytes without and with a session. */
const STRANGERS = 16 << 10;
const PLAYERS = 512 << 10;
/** Bytes of a refused body that are read, so that the client receives the reply, before the connection is closed. */
const DROPPED = 32 << 20;
const MOST_PIECES = 100;
const PERCENT = 0x25;
const FIELD = "data=";

/** Refuses unless the owner of the token may send a large body now; returns a callback for the end of the upload. */
export type StartUpload = (token: string) => () => void;

/** Parses the form field in the body of a request, Base64 of a JSON text. */
export function readEnvelope(body: Buffer): unknown {
    const text = undoPercent(body);
    if (!text.startsWith(FIELD)) refuse(TEXTS.request);
    return parseJson(Buffer.from(text.slice(FIELD.length), "base64").toString());
}

/** `startUpload` is called with the token at the start of the body if it is large. */
export async function readBody(request: IncomingMessage, startUpload: StartUpload): Promise<Buffer> {
    let pieces: Buffer[] = [];
    let size = 0;
    let end = () => {};
    let refusal: unknown = null;
    try {
        for await (const piece of request) {
            size += piece.length;
            if (!refusal) pieces.push(piece);
            // many small buffers take more memory than their contents
            if (pieces.length > MOST_PIECES) pieces = [Buffer.concat(pieces)];
            try {
                if (size > STRANGERS && size - piece.length <= STRANGERS) end = startUpload(tokenOf(pieces) || refuse(TEXTS.tooLarge));
                if (size > PLAYERS) refuse(TEXTS.tooLarge);
            } catch (error) {
                // the rest is read and dropped, or the client would not receive the reply
                refusal ??= error;
                pieces = [];
            }
            if (size > DROPPED) {
                request.destroy();
                break;
            }
        }
    } finally {
        end();
    }
    if (refusal) throw refusal;
    return Buffer.concat(pieces, size);
}

export const encodeReply = (reply: Reply): string => Buffer.from(JSON.stringify(reply)).toString("base64");

/** The session token, which is the first field of the JSON text. */
function tokenOf(pieces: Buffer[]): string {
    const start = undoPercent(Buffer.from(Buffer.concat(pieces).subarray(0, 300))).slice(FIELD.length);
    return /^\{"token":"([\w-]+)"/.exec(Buffer.from(start, "base64").toString("latin1"))?.[1] ?? "";
}

/** Decodes percent encoding in place, as a save document has thousands of such bytes. */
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
