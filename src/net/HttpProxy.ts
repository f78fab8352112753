import { Lang } from "../config/Lang";
import { SinglePool } from "../core/clip/SinglePool";
import { FixTimer } from "../core/timer/FixTimer";
import { single } from "../engine/single";
import { Notice } from "../model/notify";
import type { AnyReq, Reply } from "./BaseReq";
import { HttpLoader } from "./HttpLoader";
import { Session } from "./Session";

const TIMEOUT = 15;

interface Sending {
    request: AnyReq;
    /** The player may send it again when nothing comes back. */
    retry: boolean;
    delay: number;
    text: string | null;
}

/** Sends one request at a time; meanwhile the player waits. */
export class HttpProxy {
    static get instance(): HttpProxy {
        return single(HttpProxy);
    }

    private readonly pool = new SinglePool(HttpLoader);
    private readonly timer = new FixTimer(1);
    private sending: Sending | null = null;
    private loader: HttpLoader | null = null;

    /** A request is under way; another would take its place. */
    get isBusy(): boolean {
        return this.loader !== null;
    }

    /** The waiting frame shows after `delay` seconds; input is locked at once. */
    send(request: AnyReq, retry: boolean, delay = 3, text: string | null = null): void {
        this.confirmSend({ request, retry, delay, text });
    }

    /** A request that is still under way gives way to the new one. */
    private confirmSend(sending: Sending): void {
        const replaced = this.loader && this.sending;
        this.release();
        this.sending = sending;
        this.loader = this.pool.pop();
        this.loader.initCallback(this.handleComplete, this.handleTimeout, this);
        void this.loader.send(sending.request);
        this.timer.start(TIMEOUT, this.handleTimeout, this);
        Notice.wait(sending.delay, sending.text);
        if (replaced && replaced.request !== sending.request) replaced.request.drop("replaced");
    }

    private handleComplete(reply: Reply): void {
        const { request } = this.handleFinish();
        const message = String(reply.content);
        if (reply.code === 100) Notice.confirm(message, Session.restart, null, true);
        else if (reply.code === 101) Notice.confirm(message);
        else if (reply.code === 102) Notice.lock(message);
        else {
            void request.decodeData(reply);
            if (request.open_update_stamp) request.updateStamp(reply.timestamp);
            return;
        }
        request.drop("refused");
    }

    /** Also when the transfer failed. */
    private handleTimeout(): void {
        const ended = this.handleFinish();
        if (ended.retry) Notice.confirm(Lang.load(13), () => this.confirmSend(ended));
        else {
            Notice.popText(Lang.load(13));
            ended.request.drop("lost");
        }
    }

    private handleFinish(): Sending {
        this.release();
        this.timer.stop();
        Notice.endWait();
        return this.sending!;
    }

    private release(): void {
        if (!this.loader) return;
        this.loader.destroy();
        this.pool.push(this.loader);
        this.loader = null;
    }
}
