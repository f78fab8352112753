import { BirdProxy } from "../../../src/model/bird/BirdProxy";
import { BirdVO } from "../../../src/model/bird/BirdVO";
import { GoodProxy } from "../../../src/model/good/GoodProxy";
import type { Game } from "../../play";
import { settleIn, visit } from "../visits";

/** A bird without random effects; a strong one wins every fight with one hit. */
export function newBird({ id = 1, quality = 0, level = 1, attack = 5 } = {}): BirdVO {
    const bird = new BirdVO(BirdProxy.instance.getInfo(id)!);
    bird.loadData = [id, quality, 10, level, 100, attack, 5, 0, 0, 1.5, 0.2, 0];
    bird.curHP.setv(bird.hp.v);
    BirdProxy.instance.list.push(bird);
    return bird;
}

/** The house of a lord who has these birds and nothing in his bags. */
export async function openHouse(game: Game, ...birds: Parameters<typeof newBird>[0][]): Promise<BirdVO[]> {
    await settleIn(game, 90);
    GoodProxy.instance.list.length = 0;
    const list = birds.map(newBird);
    await visit(game, 103);
    return list;
}
