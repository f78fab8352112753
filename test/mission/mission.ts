import { BattleManager } from "../../src/battle/BattleManager";
import type { BattleParam } from "../../src/battle/BattleParam";
import { GatherManager } from "../../src/battle/gather/GatherManager";
import { HeroManager } from "../../src/battle/manager/HeroManager";
import type { BattleHeroStatus } from "../../src/battle/role/BattleHeroStatus";
import { Setting } from "../../src/config/ids/Setting";
import { EventManager } from "../../src/core/EventManager";
import { EventName } from "../../src/core/EventName";
import { Location } from "../../src/core/scene/Location";
import type { ABarrackBattle } from "../../src/mission/ABarrackBattle";
import { BaseMission } from "../../src/mission/BaseMission";
import { MET } from "../../src/mission/star/AStarObj";
import { MissionProxy } from "../../src/model/campaign/MissionProxy";
import type { MissionVO } from "../../src/model/campaign/MissionVO";
import { OptionProxy } from "../../src/model/option/OptionProxy";
import type { Game } from "../play";
import { seed } from "../worlds/arena";

/** The battle of a mission on the game's own tables. */
export function openMission(id: number, type: new (param: BattleParam<MissionVO>) => BaseMission = BaseMission): BaseMission {
    BattleManager.isEnd = false;
    BattleManager.location = Location.MISSION;
    const battle = new type({ location: Location.MISSION, data: MissionProxy.instance.getVO(id)! });
    battle.initilize();
    return battle;
}

export function closeMission(battle: ABarrackBattle): void {
    battle.destroy();
}

/** How a battle ended. */
export interface Played {
    won: boolean;
    seconds: number;
    /** Remaining health of all heroes; the dead count as 0. */
    left: number;
    soldiers: number;
    stars: number;
}

/** Seconds between two actions of the player. */
const THINKS = 0.5;
/** Seconds after which a battle is aborted. */
const LONGEST = 600;

export const playMission = (game: Game, id: number, chance = 1, folded = false): Played =>
    playBarracks(game, () => openMission(id), chance, folded);

/**
 * Plays reasonably: sends all heroes at once, always gathers and always trains soldiers. With `folded` the player only sends
 * his heroes and does nothing more.
 */
export function playBarracks(game: Game, open: () => ABarrackBattle, chance = 1, folded = false): Played {
    seed(chance);
    OptionProxy.instance.setOpen(Setting.STAR_GOALS, 0);
    OptionProxy.instance.setOpen(Setting.AUTO_SKILLS, folded ? 0 : 1);
    OptionProxy.instance.setOpen(Setting.DAMAGE_NUMBERS, 0);
    const battle = open();
    battle.barrack.chooseCallback(choose());
    let soldiers = 0;
    const count = (): void => void soldiers++;
    EventManager.addListener(EventName.BARRACK_TRAIN, count);
    let seconds = 0;
    while (!BattleManager.isEnd && seconds < LONGEST) {
        if (!folded) think(battle, soldiers);
        game.run(1000 * THINKS);
        seconds += THINKS;
    }
    EventManager.removeListener(EventName.BARRACK_TRAIN, count);
    const heroes = battle.barrack.heroList.length;
    const left = battle.barrack.heroRole.reduce((sum, { vo }) => sum + vo.hpPer, 0) / heroes;
    const stars = battle.star?.list.filter(({ status }) => status === MET).length ?? 3;
    const won = BattleManager.isEnd && battle.barrack.hasAliveHero;
    closeMission(battle);
    return { won, seconds, left, soldiers, stars };
}

function choose(): BattleHeroStatus[] {
    const chosen = HeroManager.instance.list.filter(({ status }) => status.v === 0).slice(0, 5);
    for (const { status } of chosen) status.setv(1);
    return chosen;
}

function think(battle: ABarrackBattle, soldiers: number): void {
    const { barrack } = battle;
    const heroes = barrack.list.filter(one => one.isAlive && !PEACEFUL.includes(one.heroVO!.armyVO.baseInfo.id));
    // Three of a kind, then the next kind.
    const wanted = heroes[Math.floor(soldiers / 3) % heroes.length];
    if (wanted && wanted !== barrack.training) barrack.selectObj(wanted);
    const gatherer = GatherManager.instance;
    const army = wanted?.heroVO?.armyVO.armyInfo;
    const lacks = army && gatherer.wood.v < army.needWood ? 1 : army && gatherer.mine.v < army.needMine ? 2 : 0;
    const poorer = gatherer.wood.v <= gatherer.mine.v ? 1 : 2;
    const type = lacks || poorer;
    if (gatherer.cur?.baseInfo.type !== type) gatherer.autoChoose(gatherer.hasType(type) ? type : 3 - type);
}

/** Troops of miners, woodcutters, builders and doctors, which do not win battles. */
const PEACEFUL = [105, 109, 111];
