/*
 * Plays a battle in rounds: each looks at what is shown, takes one action and runs the game for
 * two seconds. Dialogues and windows come before the fighting itself. Where there are barracks,
 * the actions rotate by the round's number; elsewhere each round tries a skill.
 */
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { GatherManager } from "../../src/battle/gather/GatherManager";
import { CampManager } from "../../src/battle/manager/CampManager";
import type { Game } from "../play";
import { tap, touch } from "../touch";

/** Seconds after which a battle is aborted. */
const LONGEST = 400;
/** Seconds between two actions. */
const THINKS = 2;
/**
 * Stage position of the first hero's skill and the distance to the next: the third is at x = 42 +
 * 2 * 97 = 236.
 */
const SLOT = { x: 42, y: 470, gap: 97 };

/** Plays a battle reasonably, by touches alone, and returns how many seconds it took. */
export function fight(game: Game): number {
    // Adds up only the pauses between actions, not the short runs within them. A battle already
    // over gives 0, an aborted one 400 after 200 rounds.
    let seconds = 0;
    for (let i = 0; !BattleManager.isEnd && seconds < LONGEST; i++) {
        if (game.shows("DIALOG_UI")) tap(game.stage, 480, 200);
        else if (game.shows("BATTLE_CHOOSE_UI")) sendAll(game);
        else if (game.shows("BATTLE_STAR_UI") || game.shows("ROLE_SHOW_UI")) game.tap("btnClose");
        else if (game.find("barrack0")) lead(game, i);
        else useSkill(game, i);
        game.run(1000 * THINKS);
        seconds += THINKS;
    }
    return seconds;
}

/** Selects all heroes in the list. */
function sendAll(game: Game): void {
    // Taps four rows, at y = 150, 229, 308 and 387.
    for (let y = 150; y < 440; y += 79) tap(game.stage, 300, y);
    game.run(16);
    if (game.find("btnOK")) game.tap("btnOK");
}

/** By turns trains soldiers, gathers and uses a skill. */
function lead(game: Game, i: number): void {
    const { wood, mine } = GatherManager.instance;
    // With two heroes, rounds 0, 3 and 6 tap barracks 0, 1 and 0. `Math.max` keeps the remainder
    // from being NaN when there are no heroes.
    if (i % 3 === 0) game.tap(`barrack${Math.floor(i / 3) % Math.max(1, CampManager.instance.friendHero.length)}`);
    else if (i % 3 === 1) gather(game, wood.v <= mine.v);
    else useSkill(game, Math.floor(i / 3));
}

function gather(game: Game, wood: boolean): void {
    const point = GatherManager.instance.list.find(({ baseInfo }) => baseInfo.isWood === wood);
    // Leaves the current point alone, and does nothing if none yields the wanted material.
    if (!point || point === GatherManager.instance.cur) return;
    const { x, y } = point.toGlobal({ x: point.width / 2, y: point.height / 2 });
    tap(game.stage, x, y);
}

/** Drags a hero's skill onto the enemy. */
function useSkill(game: Game, i: number): void {
    const enemy = CampManager.instance.getList(ConstRole.CAMP_ENEMY).find(({ isDead }) => !isDead);
    if (!enemy || !game.shows("BATTLE_FIVE_UI")) return;
    const from = SLOT.x + SLOT.gap * (i % Math.max(1, CampManager.instance.friendHero.length));
    // The enemy's position is relative to the battle layer, while touches need stage coordinates.
    const { x, y } = BattleManager.instance.layer.obj.toGlobal(enemy);
    touch(game.stage, "pointerdown", from, SLOT.y);
    // Game time passes between the events, so that press, move and release are handled as separate
    // steps of a drag.
    game.run(50);
    touch(game.stage, "pointermove", x, y);
    game.run(50);
    touch(game.stage, "pointerup", x, y);
}
