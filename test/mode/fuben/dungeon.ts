/*
 * Opens, fills, plays and closes dungeon battles for tests, with no scene around them. A table
 * gives each location its battle class, its team size and a function for its data; `openDungeon`
 * builds the battle from this, and `send` then takes the place of the player's choice.
 * `playDungeon` goes the whole way in simulated time and reports how it went. A player has to be
 * started first, because the table reads the lord and his dungeons when a battle opens. Whoever
 * opens a battle has to close it before the next one.
 */
import type { ABattle } from "../../../src/battle/ABattle";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { HeroManager } from "../../../src/battle/manager/HeroManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import type { BattleHeroStatus } from "../../../src/battle/role/BattleHeroStatus";
import type { BattleChoosePanel } from "../../../src/battle/screen/BattleChoosePanel";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Dungeon } from "../../../src/config/ids/Dungeon";
import { Unit } from "../../../src/config/ids/Role";
import { Location } from "../../../src/core/scene/Location";
import type { snum } from "../../../src/core/snum";
import { Battle_Biaoche } from "../../../src/mode/fuben/Battle_Biaoche";
import { Battle_BLC } from "../../../src/mode/fuben/Battle_BLC";
import { Battle_CLSL } from "../../../src/mode/fuben/Battle_CLSL";
import { Battle_DJT } from "../../../src/mode/fuben/Battle_DJT";
import { Battle_DXC } from "../../../src/mode/fuben/Battle_DXC";
import { Battle_JXT } from "../../../src/mode/fuben/Battle_JXT";
import { Battle_SLD } from "../../../src/mode/fuben/Battle_SLD";
import { Battle_SLYJ } from "../../../src/mode/fuben/Battle_SLYJ";
import { Battle_YHTX } from "../../../src/mode/fuben/Battle_YHTX";
import { Battle_LFZD } from "../../../src/mode/lfzd/Battle_LFZD";
import { Battle_Tower } from "../../../src/mode/tower/Battle_Tower";
import { AreaProxy } from "../../../src/model/campaign/AreaProxy";
import { FubenProxy } from "../../../src/model/fuben/FubenProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import { PetUtils } from "../../../src/model/pet/PetUtils";
import type { Game } from "../../play";
import { seed } from "../../worlds/arena";

interface Fight {
    /**
     * The battle classes take different parameters; with `never` they all fit this type, and the
     * caller casts.
     */
    type: new (param: never) => unknown;
    /** How many heroes may fight. */
    team: number;
    /**
     * A function and not a value, so it reads the state of the player at the moment of opening and
     * not at import.
     */
    data?: (stage: number) => unknown;
}

/** By location; `stage` is the floor or level, if there are several. */
const DUNGEONS: Partial<Record<Location, Fight>> = {
    [Location.TOWER]: { type: Battle_Tower, team: 5, data: area => AreaProxy.instance.getVO(area) },
    [Location.DJT]: { type: Battle_DJT, team: 3, data: () => FubenProxy.instance.getVO(Dungeon.DJT).list[0] },
    [Location.YHTX]: { type: Battle_YHTX, team: 5 },
    [Location.DXC]: { type: Battle_DXC, team: 5, data: cells => FubenProxy.instance.getVO(Dungeon.DXC).list.slice(0, cells) },
    [Location.SLD]: { type: Battle_SLD, team: 10 },
    [Location.SLYJ]: { type: Battle_SLYJ, team: 8, data: row => ConfigGame.instance.dict.fuben_slyj[row - 1] },
    [Location.JXT]: { type: Battle_JXT, team: 5, data: () => LordProxy.instance.vo.hero.list[0] },
    [Location.JBC]: { type: Battle_Biaoche, team: 8 },
    [Location.BLC]: { type: Battle_BLC, team: 10, data: floor => void FubenProxy.instance.getVO(Dungeon.BLC).cur.setv(floor - 1) },
    [Location.LFZD]: { type: Battle_LFZD, team: 10 },
    [Location.CLSL]: {
        type: Battle_CLSL,
        team: 0,
        // Pets fight here, so the team is 0, and they have to be with the lord before the battle
        // is built.
        data: level => {
            sendPets();
            return ConfigGame.instance.dict.fuben_clsl[level - 1];
        },
    },
};

/** Two pets of the lord's level. */
function sendPets(): void {
    const { pet, level } = LordProxy.instance.vo;
    for (const id of [180, 181]) {
        // A pet he already has is left alone, so opening the trial twice does not double it.
        if (pet.list.some(({ petInfo }) => petInfo.id === id)) continue;
        const one = PetUtils.create(id);
        // Level and status come before `updateAtt`, which works out the attributes from what the
        // pet then is.
        one.level.setv(level.v);
        one.status.setv(1);
        one.updateAtt();
        pet.list.push(one);
    }
}

/** The members of a running dungeon battle that tests use. */
export interface Opened extends Pick<ABattle, "initilize" | "setResult" | "destroy"> {
    _friends: BaseRole[];
    _choose: BattleChoosePanel;
    chooseCallback(heroes: readonly BattleHeroStatus[]): void;
    /** Starts the boss of a signal tower. */
    wake(): void;
}

/** The battle as it begins: with the choice of heroes, or at once where pets fight. */
export function openDungeon(location: Location, stage = 1): Opened {
    // A location without an entry in the table fails right here.
    const { type, data } = DUNGEONS[location]!;
    // Static values that outlive a battle; they have to be right before the constructor and
    // `initilize` run.
    BattleManager.isEnd = false;
    BattleManager.location = location;
    // `null` stands for "no data", also where the entry only prepares something: floor 2 of the
    // climb sets `cur` to 1 and returns nothing.
    const battle = new type({ location, data: data?.(stage) ?? null } as never) as Opened;
    battle.initilize();
    return battle;
}

export function closeDungeon(battle: Opened): void {
    battle.destroy();
}

/** Sends the strongest heroes of the lord. */
export function send(battle: Opened, team: number): void {
    battle._choose.close();
    // If the lord has fewer heroes than `team`, all of them go.
    const heroes = HeroManager.instance.list.slice(0, team);
    for (const { status } of heroes) status.setv(1);
    battle.chooseCallback(heroes);
}

/** Plays the battle with all heroes allowed; each uses his skill as soon as he can. */
export function playDungeon(
    game: Game,
    location: Location,
    stage: number,
    chance = 1,
): { won: boolean; seconds: number; left: number; through: number } {
    // Before the battle is built, so that random choices made while it opens can be repeated as
    // well.
    seed(chance);
    const battle = openDungeon(location, stage);
    const { team } = DUNGEONS[location]!;
    // A tower first has to be woken and needs some time before heroes can be sent.
    if (location === Location.TOWER) {
        battle.wake();
        game.run(1200);
    }
    // With a team of 0 there is no choice window to close.
    if (team) send(battle, team);
    for (const hero of battle._friends) hero.skill.open_auto = true;
    let seconds = 0;
    // Steps of half a second, at most 300 seconds. A battle still undecided then counts as not
    // won, since `isEnd` is false.
    for (; !BattleManager.isEnd && seconds < 300; seconds += 0.5) game.run(500);
    const friends = CampManager.instance.getList(ConstRole.CAMP_FRIEND).filter(({ vo }) => vo.unitType === Unit.HERO);
    // The mean share of health over all who were sent, so a fallen hero lowers it: shares of 1,
    // 0.5 and 0 give 0.5. Where `_friends` is empty the heroes found in the camp are counted, and
    // at least 1 prevents a division by zero.
    const left = friends.reduce((sum, { vo }) => sum + vo.hpPer, 0) / Math.max(1, battle._friends.length || friends.length);
    // Read before the battle is closed. An end alone is not a victory; the enemies must be dead
    // too.
    const won = BattleManager.isEnd && CampManager.instance.allEnemyDead;
    // Only some battles keep this counter; for the others the answer is 0.
    const through = (battle as unknown as { _through?: snum })._through?.v ?? 0;
    closeDungeon(battle);
    return { won, seconds, left, through };
}
