import { createHash } from "node:crypto";
import { tables } from "../../gather";
import type { Job } from "../../jobs";

/** The lords change whenever a table does. */
export async function jobs(): Promise<Job[]> {
    const arg = createHash("sha1")
        .update(JSON.stringify(await tables()))
        .digest("hex");
    return [{ family: "world/lords", key: "lords", groups: [], arg }];
}
