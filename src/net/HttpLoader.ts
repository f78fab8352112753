import { ConstData } from "../core/ConstData";
import { TimeData } from "../core/utils/TimeData";
import { single } from "../engine/single";
import { Notice } from "../model/notify";
import type { Reply } from "./api/Api";
import { ReplyCode } from "./api/ReplyCode";
import type { AnyReq } from "./BaseReq";
import { Session } from "./Session";
import { decodeReply, encodeRequest } from "./wire";

/** Bytes that all running `keepalive` requests may send together: browsers limit them to 64 KB. */
const KEEPALIVE_LIMIT = 60_000;
/** Timeout in milliseconds. */
const TIMEOUT = 60_000;

/** Bytes of the running `keepalive` requests, which still arrive when the page is closed. */
class KeepaliveBytes {
    size = 0;
}

/** One transfer to the game server. */
export class HttpLoader {
    private complete: ((reply: Reply) => void) | null = null;
    private fail: (() => void) | null = null;
    private owner: unknown = null;
    private transfer: AbortController | null = null;

    initCallback(complete: (reply: Reply) => void, fail: (() => void) | null, owner: unknown): void {
        this.complete = complete;
        this.fail = fail;
        this.owner = owner;
    }

    /** Resolves when the transfer has ended. A response that cannot be parsed is only logged, so that the sender times out. */
    async send(request: AnyReq): Promise<void> {
        const transfer = new AbortController();
        const { signal } = transfer;
        this.transfer = transfer;
        const token = Session.token();
        const limit = setTimeout(() => transfer.abort(), TIMEOUT);
        const text = await this.load(request, signal).catch(error => {
            if (!signal.aborted) console.warn(request.route, error);
            return null;
        });
        clearTimeout(limit);
        if (signal.aborted) return;
        if (text === null) return this.fail?.call(this.owner);
        let reply: Reply;
        try {
            reply = decodeReply(text);
        } catch (error) {
            return console.warn(request.route, error);
        }
        if (reply.zone !== undefined) TimeData.setZone(reply.zone, reply.timestamp);
        this.complete?.call(this.owner, reply);
        // A late reply to an earlier session must not end the current one.
        if (token !== Session.token()) return;
        handleGlobalCode(reply);
        if (reply.meanwhile) Session.learn(reply.meanwhile);
    }

    destroy(): void {
        this.transfer?.abort();
        this.transfer = this.complete = this.fail = this.owner = null;
    }

    /** `credentials`: the cookie with the ticket from the login, by which the server opens the save. */
    private async load({ route, sendData }: AnyReq, signal: AbortSignal): Promise<string> {
        const body = encodeRequest(sendData);
        const running = single(KeepaliveBytes);
        const keepalive = running.size + body.length < KEEPALIVE_LIMIT;
        const size = keepalive ? body.length : 0;
        running.size += size;
        try {
            const reply = await fetch(ConstData.URL_API + route, {
                method: "POST",
                credentials: "include",
                headers: { "Content-Type": "application/x-www-form-urlencoded" },
                body,
                signal,
                keepalive,
            });
            if (!reply.ok) throw new Error(String(reply.status));
            return await reply.text();
        } finally {
            running.size -= size;
        }
    }
}

/** Codes that concern the whole game, whichever request receives them. */
function handleGlobalCode({ code, content }: Reply): void {
    if (code === ReplyCode.OVER) Session.end(String(content));
    else if (code === ReplyCode.CLOSED) Notice.lock(String(content));
}
