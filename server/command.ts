/*
 * Runs one operator command from the shell on the game's database and prints the text it returns.
 * The file must exist and have the current schema before a `World` is opened on it. Without a
 * known command name it only lists the usages.
 */
import { existsSync } from "node:fs";
import Database from "libsql";
import { completeBuilds } from "./builds";
import { dataFile } from "./environment";
import { renameForeignLog } from "./foreignLog";
import { Rules } from "./Rules";
import { DEFAULTS } from "./Settings";
import { isCurrent } from "./schema";
import { COMMANDS } from "./staff/commands";
import { World } from "./World";

function stop(message: string): never {
    console.log(message);
    process.exit(1);
}

// npm run command -- COMMAND: without one it lists the commands
const [name, ...words] = process.argv.slice(3);
/**
 * `hasOwn` keeps inherited names such as `toString` from passing as commands.
 */
const command = Object.hasOwn(COMMANDS, name ?? "") ? COMMANDS[name] : null;
const file = dataFile();
if (!command)
    console.log(
        Object.values(COMMANDS)
            .map(({ usage }) => usage)
            .join("\n"),
    );
else if (!existsSync(file)) stop(`There is no game in ${file}: DATA must be the folder that the server has.`);
else {
    renameForeignLog(file);
    // a game of another version may be running, which would not find its tables after an upgrade
    if (!isCurrent(new Database(file))) stop(`${file} belongs to another version of the game: start the game from this folder first.`);
    console.log(`${file}:`);
    const world = new World(file, DEFAULTS, Rules.load([...completeBuilds(), "public"]));
    try {
        console.log(await command.run(world, ...words));
    } catch (error) {
        // Sets `exitCode` instead of calling `stop`, which would end the process before the world
        // is closed below.
        console.log((error as Error).message);
        process.exitCode = 1;
    }
    world.close();
}
