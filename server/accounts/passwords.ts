import { randomBytes, timingSafeEqual } from "node:crypto";
import { Worker } from "node:worker_threads";
import { ReplyCode } from "../../src/net/api/ReplyCode";
import type { Context } from "../Context";
import { Paces } from "../costs/Paces";
import { Turns } from "../costs/Turns";
import { Refusal, refuse } from "../refuse";
import { TEXTS } from "../texts";
import { hashOf } from "./sessions";
import { networkOf } from "./visitors";

/** A thread of its own, as the thread pool of Node.js also writes saves to the disk, which must not wait for passwords. */
const WORK = `
const { parentPort } = require("node:worker_threads");
const { scryptSync } = require("node:crypto");
parentPort.on("message", ([password, salt]) => parentPort.postMessage(scryptSync(password, salt, 32)));`;
/** About ten seconds of work, for each of the two kinds. */
const MOST_WAITING = 200;
/** Milliseconds after which the client has given up. On a slow machine, checks for nobody would keep everybody else out. */
const PATIENCE = 14_000;

interface Job {
    password: string;
    salt: string;
    since: number;
    done: (key: Buffer) => void;
    fail: (error: unknown) => void;
}

const turns = new Turns<Job>(MOST_WAITING);
/** The first check of each network: hundreds of networks with a wrong login each would else leave no place for newcomers. */
const firsts = new Turns<Job>(MOST_WAITING);
let isFirst = false;
const paces = new Paces();
let present: Job | null = null;
let thread: Worker | null = null;

function derive(password: string, salt: string, network: string): Promise<Buffer> {
    return new Promise((done, fail) => {
        const since = performance.now();
        const lost = (paces.allows("check", network, since) ? firsts : turns).add(network, { password, salt, since, done, fail });
        if (lost) giveUp(lost);
        if (!present) work();
    });
}

const giveUp = (job: Job): void => job.fail(new Refusal(TEXTS.tooOften, ReplyCode.REFUSED));

/** Both kinds take turns, as a whole school may share one address. */
function next(): Job | null {
    isFirst = !isFirst;
    return isFirst ? (firsts.next() ?? turns.next()) : (turns.next() ?? firsts.next());
}

function work(): void {
    present = next();
    while (present && performance.now() - present.since > PATIENCE) {
        giveUp(present);
        present = next();
    }
    if (!present) return void thread?.unref();
    thread ??= start();
    thread.ref();
    thread.postMessage([present.password, present.salt]);
}

function start(): Worker {
    const worker = new Worker(WORK, { eval: true });
    worker.on("message", key => {
        present?.done(Buffer.from(key));
        work();
    });
    worker.on("error", error => {
        thread = null;
        present?.fail(error);
        work();
    });
    return worker;
}

/** Salt and hash in one text. */
export async function protect(password: string, address = ""): Promise<string> {
    const salt = randomBytes(12).toString("base64url");
    return `${salt}:${(await derive(password, salt, networkOf(address))).toString("base64url")}`;
}

/** Takes as long for unknown accounts (`kept` is null), so that the time does not reveal which exist. */
async function matches(password: string, kept: string | null, network: string): Promise<boolean> {
    const [salt, hash] = (kept ?? "none:").split(":");
    const wanted = Buffer.from(hash, "base64url");
    const key = await derive(password, salt, network);
    return wanted.length === key.length && timingSafeEqual(wanted, key);
}

/**
 * Refuses a login with a wrong password, and guessing on and on. A guess is counted before it is checked, as many may come at once,
 * and taken back if it was right or if there was no time to check it.
 */
export async function checkPassword(
    { world, visitor }: Context,
    name: string,
    password: string,
    kept: string | null,
    wrong: string = TEXTS.account,
): Promise<void> {
    // a registration may have waited since its own time
    const now = world.now();
    const network = networkOf(visitor.address);
    const guesser = `${network} ${hashOf(name)}`;
    world.paces.count("login", network, now);
    world.paces.count("guess", guesser, now);
    let isWrong = false;
    try {
        isWrong = !(await matches(password, kept, network));
    } finally {
        if (!isWrong) world.paces.forget("guess", guesser);
    }
    if (isWrong) refuse(wrong);
}
