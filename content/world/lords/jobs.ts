import { createHash } from "node:crypto";
import { tables } from "../../gather";
import type { Job } from "../../jobs";

/** The argument is a hash of all tables, so that the lords are made again when one changes. */
export async function jobs(): Promise<Job[]> {
    const arg = createHash("sha1")
        .update(JSON.stringify(await tables()))
        .digest("hex");
    return [{ family: "world/lords", key: "lords", groups: [], arg }];
}
