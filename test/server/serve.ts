import { Server } from "../../server/Server";

// A server in a process of its own, for the test that kills it.
console.log(await new Server(process.argv[3], []).listen());
