import { ConfigGame } from "../../../src/config/ConfigGame";
import type { Tables } from "../../../src/config/Tables";
import { GameCore } from "../../../src/core/GameCore";
import { Random } from "../../../src/engine/Random";
import { tables } from "../../gather";
import type { Made } from "../../jobs";
import { LORDS } from "./names";
import { raiseLord } from "./raiseLord";
import type { ServerLord } from "./ServerLord";

/** The lords who live on every server: the game plays them up itself, so that each is one whom a player could have become. */
export async function make(): Promise<Made[]> {
    // every build finds the same luck
    let luck = 1;
    Random.next = () => {
        luck = (luck * 48_271) % 2_147_483_647;
        return luck / 2_147_483_647;
    };
    await ConfigGame.instance.initilize((await tables()) as unknown as Tables);
    GameCore.instance.initilize();
    const lords: ServerLord[] = [];
    for (const [i, [nickname, level]] of LORDS.entries()) lords.push(await raiseLord(nickname, level, i));
    return [{ file: "lords.json", data: Buffer.from(JSON.stringify(lords)) }];
}
