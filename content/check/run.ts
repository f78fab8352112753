import { tables } from "../gather";
import { checkContent } from "./checkContent";
import { keepRows } from "./saved";

const faults = await checkContent();
// Else rows that have moved, or did not load, would be forgotten.
if (process.argv.includes("keep") && !faults.length) keepRows(await tables());
console.log(faults.join("\n") || "the content is whole");
process.exitCode = faults.length ? 1 : 0;
