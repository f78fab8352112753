import { randomBytes, timingSafeEqual } from "node:crypto";
import { Worker } from "node:worker_threads";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";

/** A thread of its own, as the thread pool of Node.js also writes saves to the disk, which must not wait for passwords. */
const WORK = `
const { parentPort } = require("node:worker_threads");
const { scryptSync } = require("node:crypto");
parentPort.on("message", ([password, salt]) => parentPort.postMessage(scryptSync(password, salt, 32)));`;
/** About ten seconds of work. */
const MOST_WAITING = 200;

let thread: Worker | null = null;
/** In the order of the requests. */
const waiting: { done: (key: Buffer) => void; fail: (error: unknown) => void }[] = [];

async function derive(password: string, salt: string): Promise<Buffer> {
    if (waiting.length >= MOST_WAITING) refuse(TEXTS.tooOften);
    thread ??= start();
    thread.ref();
    const key = new Promise<Buffer>((done, fail) => waiting.push({ done, fail }));
    thread.postMessage([password, salt]);
    return key;
}

function start(): Worker {
    const worker = new Worker(WORK, { eval: true });
    worker.on("message", key => {
        waiting.shift()?.done(Buffer.from(key));
        if (!waiting.length) worker.unref();
    });
    worker.on("error", error => {
        thread = null;
        for (const { fail } of waiting.splice(0)) fail(error);
    });
    return worker;
}

/** Salt and hash in one text. */
export async function protect(password: string): Promise<string> {
    const salt = randomBytes(12).toString("base64url");
    return `${salt}:${(await derive(password, salt)).toString("base64url")}`;
}

/** Takes as long for unknown accounts (`kept` is null), so that the time does not reveal which exist. */
export async function matches(password: string, kept: string | null): Promise<boolean> {
    const [salt, hash] = (kept ?? "none:").split(":");
    const wanted = Buffer.from(hash, "base64url");
    const key = await derive(password, salt);
    return wanted.length === key.length && timingSafeEqual(wanted, key);
}
