/*
 * Plays one tower battle without a player and reports how it went. The chance seed and the skill
 * option are set first, then the team goes into HellProxy, from where the battle is started. The
 * clock runs in steps until BattleManager says the battle is over or the time limit is reached.
 * The result has the same shape as that of a mission.
 */
import { BattleManager } from "../../src/battle/BattleManager";
import { ConstRole } from "../../src/battle/ConstRole";
import { CampManager } from "../../src/battle/manager/CampManager";
import { Setting } from "../../src/config/ids/Setting";
import { Location } from "../../src/core/scene/Location";
import { Battle_Hell } from "../../src/mode/hell/Battle_Hell";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { OptionProxy } from "../../src/model/option/OptionProxy";
import { HellProxy } from "../../src/model/unlock/HellProxy";
import { DialogFrame } from "../../src/ui/frames/DialogFrame";
import type { Game } from "../play";
import { seed } from "../worlds/arena";
import type { Played } from "./mission";

const TEAM = 5;

/** Plays a floor of the tower with the best heroes. Skills are used automatically; with `folded` not at all. */
export function playFloor(game: Game, floor: number, chance: number, folded = false): Played {
    seed(chance);
    OptionProxy.instance.setOpen(Setting.HELL_AUTO_SKILLS, folded ? 0 : 1);
    // Sorts a copy, so the lord's own list keeps its order.
    const heroes = [...LordProxy.instance.vo.hero.list].sort((a, b) => b.br.v - a.br.v).slice(0, TEAM);
    HellProxy.instance.teamList = heroes.map(({ roleInfo }) => roleInfo.id);
    // A battle played before may have left this true, and the loop below would then stop before
    // its first step.
    BattleManager.isEnd = false;
    BattleManager.location = Location.HELL;
    const battle = new Battle_Hell({ location: Location.HELL, data: HellProxy.instance.getInfo(floor)! });
    battle.initilize();
    if (DialogFrame.instance.isOpen) DialogFrame.instance.handleFinish();
    game.run(3000);
    let seconds = 0;
    // At most 600 steps of half a second; the three seconds before are not counted. A battle that
    // runs out of time is not won.
    for (; !BattleManager.isEnd && seconds < 300; seconds += 0.5) game.run(500);
    const { friendHero } = CampManager.instance;
    // Divided by the team sent, not by those still standing: two of five at 0.5 each give 0.2.
    const left = friendHero.reduce((sum, { vo }) => sum + vo.hpPer, 0) / heroes.length;
    const won = BattleManager.isEnd && CampManager.instance.allEnemyDead;
    battle.destroy();
    return { won, seconds, left, soldiers: CampManager.instance.getNum(ConstRole.CAMP_FRIEND), stars: 0 };
}
