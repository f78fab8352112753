// Prints the figures that must not grow worse, one a line.
import { spawn } from "node:child_process";
import { buildClient } from "./client";

function measure(name: string): Promise<void> {
    const child = spawn(process.execPath, ["run.mjs", `bench/${name}.ts`], { stdio: "inherit" });
    return new Promise((done, fail) => child.once("exit", code => (code ? fail(new Error(`bench/${name}.ts failed`)) : done())));
}

await buildClient();
await measure("state");
// Memory does not depend on what else the machine does, so these two run at the same time.
await Promise.all([measure("server"), measure("memory")]);
await measure("start");
await measure("battle");
process.exit();
