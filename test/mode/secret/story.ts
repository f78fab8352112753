/*
 * Opens story battles of a given class and taps through their dialogues. The static flags are set
 * before the battle is built, and the caller has to close what it gets.
 */
import { BattleManager } from "../../../src/battle/BattleManager";
import type { BattleParam } from "../../../src/battle/BattleParam";
import type { Location } from "../../../src/core/scene/Location";
import type { AStoryBattle } from "../../../src/mode/secret/AStoryBattle";
import type { Game } from "../../play";
import { tap } from "../../touch";
import type { Opened } from "../fuben/dungeon";

/** A battle of a story as it begins. */
export function openStory<Data>(type: new (param: BattleParam<Data>) => AStoryBattle<Data>, location: Location, data: Data): Opened {
    BattleManager.isEnd = false;
    BattleManager.location = location;
    const battle = new type({ location, data }) as unknown as Opened;
    battle.initilize();
    return battle;
}

/** Taps through all dialogues. */
export function listenAll(game: Game): void {
    // The limit of 20 taps keeps a dialogue that never closes from hanging the test.
    for (let i = 0; i < 20 && game.shows("DIALOG_UI"); i++) {
        tap(game.stage, 480, 200);
        game.run(300);
    }
}
