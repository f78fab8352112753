import { type ChildProcess, fork } from "node:child_process";
import { availableParallelism } from "node:os";
import type { Job } from "./jobs";

/** Makes the jobs on all cores; every job that failed is named in the error. */
export async function makeAll(jobs: Job[]): Promise<void> {
    const queue = [...jobs];
    const faults: string[] = [];
    const count = Math.min(availableParallelism(), Math.ceil(jobs.length / 4));
    const workers = Array.from({ length: count }, () => fork("run.mjs", ["content/worker.ts"], { execArgv: [] }));
    await Promise.all(workers.map(worker => work(worker, queue, faults)));
    if (faults.length) throw new Error(`${faults.length} of ${jobs.length} could not be made:\n${faults.join("\n")}`);
}

function work(worker: ChildProcess, queue: Job[], faults: string[]): Promise<void> {
    return new Promise((done, fail) => {
        // It speaks when it is ready and after each job.
        worker.on("message", (fault: string | null) => {
            if (fault) faults.push(fault);
            const job = queue.shift();
            if (job) worker.send(job);
            else worker.disconnect();
        });
        worker.on("error", fail);
        worker.on("exit", code => (code ? fail(new Error(`a worker of the content build ended with ${code}`)) : done()));
    });
}
