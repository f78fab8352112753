import { tables } from "../gather";
import { checkContent } from "./checkContent";
import { keepRows } from "./saved";

const faults = await checkContent();
// Otherwise the file would lose rows that moved or failed to load.
if (process.argv.includes("keep") && !faults.length) keepRows(await tables());
console.log(faults.join("\n") || "the content is whole");
process.exitCode = faults.length ? 1 : 0;
