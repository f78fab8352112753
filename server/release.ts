import { setPriority } from "node:os";
import { buildContent } from "../content/build";
import { renew } from "./build";

// npm run build: all that a start would make, music included; players of a game that runs here come first
setPriority(10);
await buildContent({ background: true });
await renew();
