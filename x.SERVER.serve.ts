// x.SERVER.serve.ts FILE SETTINGS_JSON : a server whose clock moves by a line "now MS" on its input
import { createInterface } from "node:readline";
import { Server } from "./server/Server";
const settings = JSON.parse(process.argv[4] ?? "{}");
let shift = settings.shift ?? 0; delete settings.shift;
const server = new Server(process.argv[3], ["public"], { now: () => Date.now() + shift, payment: "sandbox", ...settings });
console.log(await server.listen());
createInterface(process.stdin).on("line", async line => {
    const [word, value] = line.split(" ");
    if (word === "shift") shift = Number(value);
    if (word === "pass") for (let i = 0; i < Number(value ?? 1); i++) await (server as any).pass?.();
    console.log("ok");
});
