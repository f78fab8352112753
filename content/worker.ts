import { once } from "node:events";
import { keep, nameOf, recall } from "./cache";
import type { Job, Maker } from "./jobs";

/** One of several processes that make what the build asks for. */
const makers = import.meta.glob<Maker>("./*/*/make.ts");

process.on("message", async (job: Job) => {
    try {
        const { make } = await makers[`./${job.family}/make.ts`]();
        // another build may have been quicker
        if (!recall(nameOf(job))) keep(nameOf(job), await make(job));
        process.send!(null);
    } catch (error) {
        process.send!(`${job.family} ${job.key}: ${error instanceof Error ? error.stack : error}`);
    }
});
process.send!(null);
await once(process, "disconnect");
