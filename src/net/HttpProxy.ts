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
import { Session } from "./Session";

const TIMEOUT = 15;
/** The game cannot go on without an answer to these. */
const VITAL = ["savestore", "createstore"];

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
    private readonly timer = new RealTimer();
    private sending: Sending | null = null;
    private loader: HttpLoader | null = null;
    /** Got no answer and wait for the player's word. */
    private lost: Sending[] = [];
    /** Have it, and wait until the line is free. */
    private again: Sending[] = [];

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
        if (reply.code === ReplyCode.OVER) Notice.serverSays(message, Session.restart, null, true);
        else if (reply.code === ReplyCode.REFUSED) Notice.serverSays(message, () => this.sendAgain());
        else if (reply.code === ReplyCode.CLOSED) Notice.lock(message);
        else {
            void request.decodeData(reply);
            if (request.open_update_stamp) request.updateStamp(reply.timestamp);
            this.goOn();
            return;
        }
        request.drop(reply.code === ReplyCode.OVER ? "home" : "refused");
        this.goOn();
    }

    /** Also when the transfer failed. */
    private handleTimeout(): void {
        const ended = this.handleFinish();
        if (ended.retry) this.keep(ended);
        else {
            Notice.popText(Lang.load(NetText.NO_CONNECTION));
            ended.request.drop("lost");
        }
        this.goOn();
    }

    /** Asks the player once for all that was lost. Where the game can do without an answer, he need not wait for one. */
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

    /** A sender who has just been answered may ask his next question first; no touch comes in between. */
    private goOn(): void {
        if (!this.again.length) return;
        Notice.wait(this.again[0].delay, this.again[0].text);
        setTimeout(() => this.sendNext());
    }

    /** The session is over, and with it all that was asked in it. */
    forget(): void {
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
