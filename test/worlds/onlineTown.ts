import { ConstData } from "../../src/core/ConstData";
import { SceneManager } from "../../src/core/scene/SceneManager";
import type { Opened } from "../mode/fuben/dungeon";
import { startServer } from "../server/start";
import { register } from "./online";
import { startPlayer } from "./player";
import { openTown } from "./town";

/** A lord with heroes in the town, known to a server with the game's own tables, whose clock the test moves. */
export async function openOnline(username: string, level = 60) {
    const game = await openTown(60);
    const server = await startServer({ tables: undefined });
    ConstData.URL_API = `${server.url}/server/api/`;
    await register(username, "周扛刀");
    startPlayer(level);
    return Object.assign(game, { url: server.url, clock: server.clock });
}

/** The running battle, with the members that tests use. */
export const battleOf = (): Opened => (SceneManager.instance.cur as unknown as { _battle: Opened })._battle;
