import { ConfigGame } from "../../../src/config/ConfigGame";
import type { Tables } from "../../../src/config/Tables";
import { GameCore } from "../../../src/core/GameCore";
import { Random } from "../../../src/engine/Random";
import { tables } from "../../gather";
import type { Made } from "../../jobs";
import { LORDS } from "./names";
import { raiseLord } from "./raiseLord";
import type { ServerLord } from "./ServerLord";

/** The computer's lords: the build plays each by the game's rules, so that a player could have come as far. */
export async function make(): Promise<Made[]> {
    // a fixed seed, so that every build makes the same lords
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
