import { fork } from "node:child_process";
import { availableParallelism, freemem, totalmem } from "node:os";
import type { Job } from "./jobs";

/** Bytes of memory that a worker needs. */
const MEMORY = 500 << 20;

/** What the workers share. */
interface Work {
    queue: Job[];
    /** Jobs whose worker was ended: by the system, as memory ran out, or by itself, as it hung. */
    killed: Job[];
    faults: string[];
    made: (job: Job) => void;
}

/** Makes the jobs on as many cores as memory allows, with a callback after each; the error names every job that failed. */
export async function makeAll(jobs: Job[], made: (job: Job) => void): Promise<void> {
    const work: Work = { queue: [...jobs], killed: [], faults: [], made };
    const { queue, killed, faults } = work;
    let count = Math.max(1, Math.min(availableParallelism(), Math.ceil(jobs.length / 4), Math.floor(freeMemory() / MEMORY)));
    while (queue.length) {
        await Promise.all(Array.from({ length: Math.max(1, count) }, () => runWorker(work)));
        if (killed.length && !count)
            throw new Error(`${killed[0].family} ${killed[0].key}: its worker is killed each time, probably for want of memory`);
        // fewer workers leave each more memory
        queue.push(...killed.splice(0));
        count = Math.floor(count / 2);
    }
    if (faults.length) throw new Error(`${faults.length} of ${jobs.length} could not be made:\n${faults.join("\n")}`);
}

function freeMemory(): number {
    // On macOS, free memory does not include what caches could give back.
    if (process.platform === "darwin") return totalmem() / 2;
    // Knows the memory limit of a container, but only exists since Node.js 20.13.
    return process.availableMemory?.() ?? freemem();
}

function runWorker(work: Work): Promise<void> {
    const { queue, killed, faults, made } = work;
    const worker = fork("run.mjs", ["content/worker.ts"], { execArgv: [] });
    let job: Job | undefined;
    return new Promise((done, fail) => {
        // Sent when it is ready and after each job.
        worker.on("message", (fault: string | null) => {
            if (fault) faults.push(fault);
            else if (job) made(job);
            job = queue.shift();
            if (job) worker.send(job);
            else worker.disconnect();
        });
        worker.on("error", fail);
        worker.on("exit", (code, signal) => {
            if (signal === "SIGKILL") {
                const lost = job ?? queue.shift();
                if (lost) killed.push(lost);
                return done();
            }
            if (!code && !signal) return done();
            if (!job) return fail(new Error(`a worker of the content build ended with ${code ?? signal}`));
            // A drawing can crash the whole process; a new worker makes the others.
            faults.push(`${job.family} ${job.key}: its worker ended with ${code ?? signal}`);
            runWorker(work).then(done, fail);
        });
    });
}
