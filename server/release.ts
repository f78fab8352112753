import { setPriority } from "node:os";
import { buildContent } from "../content/build";
import { buildAll } from "./build";
import { presentBuild, reserveBuild } from "./builds";

// npm run build: builds all that a start would, including the music, at low priority, as a game may be running
setPriority(10);
await buildContent({ background: true });
await buildAll(presentBuild());
reserveBuild(presentBuild());
