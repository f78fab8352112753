import { buildContent } from "./build";

// npm run content [art/icons …]: everything, or only these families.
const only = process.argv.slice(3);
const list = await buildContent(only.length ? { only } : {});
console.log(`${Object.keys(list.files).length} resources in ${Object.keys(list.groups).length} groups, ${process.uptime().toFixed(1)} s`);
