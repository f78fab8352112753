import type { IncomingMessage } from "node:http";
import type { Reply } from "../src/net/api/Api";
import { parseJson } from "./read";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

/** Whoever has not logged in says little. */
const STRANGERS = 16 << 10;
const PLAYERS = 2 << 20;
/** A reader's patience for what he drops. */
const DROPPED = 32 << 20;
const MOST_PIECES = 1000;
const PERCENT = 0x25;
const FIELD = "data=";

/** Refuses unless the owner of the token may send a large body now; gives what is to be called once it has come. */
export type StartUpload = (token: string) => () => void;

/** The request's one form field: Base64 of a JSON text. `startUpload` is asked once, by the token at its start, when there is much to read. */
export async function readEnvelope(request: IncomingMessage, startUpload: StartUpload): Promise<unknown> {
    const text = undoPercent(await readBody(request, startUpload));
    if (!text.startsWith(FIELD)) refuse(TEXTS.request);
    return parseJson(Buffer.from(text.slice(FIELD.length), "base64").toString());
}

async function readBody(request: IncomingMessage, startUpload: StartUpload): Promise<Buffer> {
    let pieces: Buffer[] = [];
    let size = 0;
    let end = () => {};
    let refusal: unknown = null;
    try {
        for await (const piece of request) {
            size += piece.length;
            if (!refusal) pieces.push(piece);
            // many small pieces take more memory than what they hold
            if (pieces.length > MOST_PIECES) pieces = [Buffer.concat(pieces)];
            try {
                if (size > STRANGERS && size - piece.length <= STRANGERS) end = startUpload(tokenOf(pieces) || refuse(TEXTS.tooLarge));
                if (size > PLAYERS) refuse(TEXTS.tooLarge);
            } catch (error) {
                // the rest is read and dropped, so that the answer arrives
                refusal ??= error;
                pieces = [];
            }
            if (size > DROPPED) request.destroy();
        }
    } finally {
        end();
    }
    if (refusal) throw refusal;
    return Buffer.concat(pieces, size);
}

export const encodeReply = (reply: Reply): string => Buffer.from(JSON.stringify(reply)).toString("base64");

/** The client writes it first. */
function tokenOf(pieces: Buffer[]): string {
    const start = undoPercent(Buffer.from(Buffer.concat(pieces).subarray(0, 300))).slice(FIELD.length);
    return /^\{"token":"([\w-]+)"/.exec(Buffer.from(start, "base64").toString("latin1"))?.[1] ?? "";
}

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
