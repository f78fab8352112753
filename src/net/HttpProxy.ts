import { Lang } from "../config/Lang";
import { SinglePool } from "../core/clip/SinglePool";
import { RealTimer } from "../core/timer/RealTimer";
import { single } from "../engine/single";
import { Notice } from "../model/notify";
import type { Reply } from "./api/Api";
import { ReplyCode } from "./api/ReplyCode";
import type { AnyReq } from "./BaseReq";
import { HttpLoader } from "./HttpLoader";
import { NetText } from "./NetText";

const TIMEOUT = 15;
/** Requests that the player cannot give up on. */
const VITAL = ["savestore", "createstore"];

interface Sending {
    request: AnyReq;
    /** Offers the player to send it again when there is no response. */
    retry: boolean;
    delay: number;
    text: string | null;
}

/** Sends one request at a time, with input locked meanwhile. */
export class HttpProxy {
    static get instance(): HttpProxy {
        return single(HttpProxy);
    }

    private readonly pool = new SinglePool(HttpLoader);
    private readonly timer = new RealTimer();
    private sending: Sending | null = null;
    private loader: HttpLoader | null = null;
    /** Requests without a response, while the player is asked whether to retry. */
    private lost: Sending[] = [];
    /** Requests to retry, and those that wait for the running one; they are sent one after the other. */
    private again: Sending[] = [];

    /** A request is running. */
    get isBusy(): boolean {
        return this.loader !== null;
    }

    /** Replaces a running request, unless this one `waits`. The waiting indicator shows after `delay` seconds; input is locked at once. */
    send(request: AnyReq, retry: boolean, delay = 3, text: string | null = null): void {
        const sending = { request, retry, delay, text };
        if (request.waits && this.isBusy) this.again.push(sending);
        else this.confirmSend(sending);
    }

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
        // the loader tells the player, whoever has asked
        if (reply.code === ReplyCode.OVER) return void request.drop("home");
        if (reply.code === ReplyCode.CLOSED) request.drop("refused");
        else if (reply.code === ReplyCode.REFUSED) {
            if (!request.makeUp()) {
                Notice.serverSays(String(reply.content), () => this.sendAgain());
                request.drop("refused");
            }
        } else {
            void request.decodeData(reply);
            if (request.open_update_stamp) request.updateStamp(reply.timestamp);
        }
        this.goOn();
    }

    /** Runs for a timeout and for a failed transfer. */
    private handleTimeout(): void {
        const ended = this.handleFinish();
        if (ended.retry) this.keep(ended);
        else {
            Notice.popText(Lang.load(NetText.NO_CONNECTION));
            ended.request.drop("lost");
        }
        this.goOn();
    }

    /** One dialog for all lost requests. The player may give up, unless one of them is `VITAL`. */
    private keep(ended: Sending): void {
        this.lost = [...this.lost.filter(({ request }) => request !== ended.request), ended];
        const canLeave = this.lost.every(({ request }) => !VITAL.includes(request.route));
        Notice.serverSays(Lang.load(NetText.NO_CONNECTION), () => this.sendAgain(), canLeave ? () => this.giveUp() : null);
    }

    private sendAgain(): void {
        this.again.push(...this.lost.splice(0));
        this.sendNext();
    }

    private sendNext(): void {
        if (this.again.length && !this.loader) this.confirmSend(this.again.shift()!);
    }

    private giveUp(): void {
        for (const { request } of this.lost.splice(0)) request.drop("lost");
    }

    /** Goes on after a timeout of 0, so that the callback just called can send its next request first; input stays locked. */
    private goOn(): void {
        if (!this.again.length) return;
        Notice.wait(this.again[0].delay, this.again[0].text);
        setTimeout(() => this.sendNext());
    }

    /** Drops all requests, as the session is over. */
    forget(): void {
        // input is locked for the next one already
        if (this.again.length) Notice.endWait();
        const asked = [...this.lost.splice(0), ...this.again.splice(0)];
        if (this.loader) asked.push(this.handleFinish());
        for (const { request } of asked) request.drop("home");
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
