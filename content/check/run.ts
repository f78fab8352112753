import { checkContent } from "./checkContent";

const faults = await checkContent();
console.log(faults.join("\n") || "the content is whole");
process.exitCode = faults.length ? 1 : 0;
