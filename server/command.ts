import { existsSync } from "node:fs";
import { completeBuilds } from "./builds";
import { dataFile } from "./environment";
import { Rules } from "./Rules";
import { DEFAULTS } from "./Settings";
import { COMMANDS } from "./staff/commands";
import { World } from "./World";

// npm run command -- COMMAND: without one it lists the commands
const [name, ...words] = process.argv.slice(3);
const command = Object.hasOwn(COMMANDS, name ?? "") ? COMMANDS[name] : null;
if (!command)
    console.log(
        Object.values(COMMANDS)
            .map(({ usage }) => usage)
            .join("\n"),
    );
else if (!existsSync(dataFile())) {
    console.log(`There is no game in ${dataFile()}: DATA must be the folder that the server has.`);
    process.exitCode = 1;
} else {
    console.log(`${dataFile()}:`);
    const world = new World(dataFile(), DEFAULTS, Rules.load([...completeBuilds(), "public"]));
    try {
        console.log(await command.run(world, ...words));
    } catch (error) {
        console.log((error as Error).message);
        process.exitCode = 1;
    }
    world.close();
}
