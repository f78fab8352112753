import { once } from "node:events";
import { keep, nameOf, recall } from "./cache";
import type { Job, Maker } from "./jobs";

/** A worker process of the content build: makes the jobs that it is sent. */
const makers = import.meta.glob<Maker>("./*/*/make.ts");

/** A worker that used fewer microseconds of CPU time than this in a minute hangs, however busy the machine is. */
const LEAST = 100_000;
let isBusy = false;

/** Errors are ignored: the build may have ended. */
function tell(fault: string | null): void {
    isBusy = false;
    process.send!(fault, undefined, undefined, () => {});
}

process.on("message", async (job: Job) => {
    isBusy = true;
    try {
        const { make } = await makers[`./${job.family}/make.ts`]();
        // another build may have been quicker
        if (!recall(nameOf(job))) keep(nameOf(job), await make(job));
        tell(null);
    } catch (error) {
        tell(`${job.family} ${job.key}: ${error instanceof Error ? error.stack : error}`);
    }
});

// Rarely, the threads of the picture library deadlock: a worker that hangs ends, and its job is tried again.
let before = process.cpuUsage();
setInterval(() => {
    const { user, system } = process.cpuUsage(before);
    before = process.cpuUsage();
    if (isBusy && user + system < LEAST) process.kill(process.pid, "SIGKILL");
}, 60_000).unref();

tell(null);
await once(process, "disconnect");
process.exit();
