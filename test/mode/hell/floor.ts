/*
 * Sets up, plays and tears down one hell floor on the real game tables, so a test can either drive
 * a floor step by step or just read how a whole fight ends. Opening writes shared state first, the
 * static battle flags and the floor and team held by HellProxy, and then builds and initialises
 * the battle from it. Playing builds on that: it steps the game until the battle ends or the time
 * limit is reached, and destroys the battle before returning.
 */
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { Setting } from "../../../src/config/ids/Setting";
import { Location } from "../../../src/core/scene/Location";
import { Battle_Hell } from "../../../src/mode/hell/Battle_Hell";
import { Battle_Hell_Skill_Guide } from "../../../src/mode/hell/Battle_Hell_Skill_Guide";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { OptionProxy } from "../../../src/model/option/OptionProxy";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { listen } from "../../mission/guide/arrow";
import type { Game } from "../../play";
import { seed } from "../../worlds/arena";

/** Seconds after which a fight is aborted. */
const LONGEST = 300;

/** The fight for a floor on the game's own tables, ready to begin. */
export function openFloor(floor: number, team: readonly number[]): Battle_Hell {
    // The flag is static and outlives a battle; if it stayed true from an earlier fight, the loop
    // in playFloor could stop before its first step.
    BattleManager.isEnd = false;
    BattleManager.location = Location.HELL;
    HellProxy.instance.cur.setv(floor);
    HellProxy.instance.teamList = [...team];
    const data = HellProxy.instance.getInfo(floor)!;
    const battle = new (floor === 1 ? Battle_Hell_Skill_Guide : Battle_Hell)({ location: Location.HELL, data });
    battle.initilize();
    return battle;
}

export function closeFloor(battle: Battle_Hell): void {
    battle.destroy();
}

/** Plays a floor with all heroes of the lord; without `skills` they only use normal attacks. */
export function playFloor(game: Game, floor: number, chance = 1, skills = true): { won: boolean; seconds: number; left: number } {
    seed(chance);
    OptionProxy.instance.setOpen(Setting.HELL_AUTO_SKILLS, skills ? 1 : 0);
    const battle = openFloor(
        floor,
        LordProxy.instance.vo.hero.list.map(({ roleInfo }) => roleInfo.id),
    );
    listen(game);
    game.run(3000);
    // The dead count as 0 whatever their curHP holds, so the sum covers the living alone.
    const health = (): number =>
        CampManager.instance.getList(ConstRole.CAMP_FRIEND).reduce((sum, role) => sum + (role.isDead ? 0 : role.vo.curHP.v), 0);
    // Taken after the opening 3000 ms, which are not part of the reported seconds; it is the
    // divisor for what is left.
    const full = health();
    let seconds = 0;
    // A step of 500 ms counts as 0.5 seconds, so the limit of 300 allows at most 600 steps and
    // durations are exact to half a second.
    while (!BattleManager.isEnd && seconds < LONGEST) {
        game.run(500);
        seconds += 0.5;
    }
    // A defeat sets isEnd too, so the enemy camp must also be dead; a fight cut off by the limit
    // counts as not won.
    const won = BattleManager.isEnd && CampManager.instance.allEnemyDead;
    const left = health() / full;
    closeFloor(battle);
    return { won, seconds, left };
}
