import { Rules } from "../../server/Rules";
import { DEFAULTS } from "../../server/Settings";
import { COMMANDS } from "../../server/staff/commands";
import { World } from "../../server/World";
import { at, Player } from "./Player";
import { startServer, temporaryFile } from "./start";
import { tables } from "./tables";

/** The database of a server with a game master and a gift code. */
export async function staffedFile() {
    const file = temporaryFile();
    const world = new World(file, { ...DEFAULTS, now: () => at(12) }, new Rules(tables));
    const password = String(await COMMANDS.staff.run(world, "warden"))
        .split(" ")
        .at(-1)!;
    await COMMANDS.code.run(world, "roast", "1001&88");
    world.close();
    return { file, password };
}

export async function withStaff() {
    const { file, password } = await staffedFile();
    const game = await startServer({}, file);
    const staff = new Player(game.url);
    staff.token = (await staff.open("gm_login", { username: "warden", password })).content;
    return { ...game, staff, file };
}
