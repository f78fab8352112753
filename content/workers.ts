import { fork } from "node:child_process";
import { availableParallelism } from "node:os";
import type { Job } from "./jobs";

/** Makes the jobs on all cores and tells of each that is done; every job that failed is named in the error. */
export async function makeAll(jobs: Job[], made: (job: Job) => void): Promise<void> {
    const queue = [...jobs];
    const faults: string[] = [];
    const count = Math.min(availableParallelism(), Math.ceil(jobs.length / 4));
    await Promise.all(Array.from({ length: count }, () => work(queue, faults, made)));
    if (faults.length) throw new Error(`${faults.length} of ${jobs.length} could not be made:\n${faults.join("\n")}`);
}

function work(queue: Job[], faults: string[], made: (job: Job) => void): Promise<void> {
    const worker = fork("run.mjs", ["content/worker.ts"], { execArgv: [] });
    let job: Job | undefined;
    return new Promise((done, fail) => {
        // It speaks when it is ready and after each job.
        worker.on("message", (fault: string | null) => {
            if (fault) faults.push(fault);
            else if (job) made(job);
            job = queue.shift();
            if (job) worker.send(job);
            else worker.disconnect();
        });
        worker.on("error", fail);
        worker.on("exit", (code, signal) => {
            if (!code && !signal) return done();
            if (!job) return fail(new Error(`a worker of the content build ended with ${code ?? signal}`));
            // A drawing can bring down the whole process; the others are still made.
            faults.push(`${job.family} ${job.key}: its worker ended with ${code ?? signal}`);
            work(queue, faults, made).then(done, fail);
        });
    });
}
