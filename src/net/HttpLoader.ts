import { ConstData } from "../core/ConstData";
import { single } from "../engine/single";
import type { Reply } from "./api/Api";
import type { AnyReq } from "./BaseReq";
import { decodeReply, encodeRequest } from "./wire";

/** So much still arrives when the page is closed meanwhile; browsers refuse that for more, all requests under way together. */
const OUTLIVES = 60_000;

/** Letters that are under way and outlive the page. */
class Outliving {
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

    /** Ends with the transfer. An answer that cannot be read is none. */
    async send(request: AnyReq): Promise<void> {
        this.transfer = new AbortController();
        const { signal } = this.transfer;
        const text = await this.load(request, signal).catch(error => {
            if (!signal.aborted) console.warn(request.route, error);
            return null;
        });
        if (signal.aborted) return;
        if (text === null) return this.fail?.call(this.owner);
        let reply: Reply;
        try {
            reply = decodeReply(text);
        } catch (error) {
            return console.warn(request.route, error);
        }
        this.complete?.call(this.owner, reply);
    }

    destroy(): void {
        this.transfer?.abort();
        this.transfer = this.complete = this.fail = this.owner = null;
    }

    /** The cookie is the ticket that a login gives for opening the save. */
    private async load({ route, sendData }: AnyReq, signal: AbortSignal): Promise<string> {
        const body = encodeRequest(sendData);
        const outliving = single(Outliving);
        const keepalive = outliving.size + body.length < OUTLIVES;
        const size = keepalive ? body.length : 0;
        outliving.size += size;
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
            outliving.size -= size;
        }
    }
}
