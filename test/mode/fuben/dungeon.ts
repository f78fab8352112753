import type { ABattle } from "../../../src/battle/ABattle";
import { BattleManager } from "../../../src/battle/BattleManager";
import { ConstRole } from "../../../src/battle/ConstRole";
import { CampManager } from "../../../src/battle/manager/CampManager";
import { HeroManager } from "../../../src/battle/manager/HeroManager";
import type { BaseRole } from "../../../src/battle/role/BaseRole";
import type { BattleHeroStatus } from "../../../src/battle/role/BattleHeroStatus";
import type { BattleChoosePanel } from "../../../src/battle/screen/BattleChoosePanel";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Layers } from "../../../src/core/Layers";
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
import { seed } from "../../battle/arena";
import type { Game } from "../../play";

interface Dungeon {
    type: new (param: never) => unknown;
    /** So many heroes may fight. */
    team: number;
    data?: (stage: number) => unknown;
}

/** By their locations; the stage is a floor or a level where there are some. */
const DUNGEONS: Record<number, Dungeon> = {
    2: { type: Battle_Tower, team: 5, data: area => AreaProxy.instance.getVO(area) },
    100: { type: Battle_DJT, team: 3, data: () => FubenProxy.instance.getVO(1).list[0] },
    101: { type: Battle_YHTX, team: 5 },
    103: { type: Battle_DXC, team: 5, data: cells => FubenProxy.instance.getVO(5).list.slice(0, cells) },
    104: { type: Battle_SLD, team: 10 },
    105: { type: Battle_SLYJ, team: 8, data: row => ConfigGame.instance.dict.fuben_slyj[row - 1] },
    106: { type: Battle_JXT, team: 5, data: () => LordProxy.instance.vo.hero.list[0] },
    107: { type: Battle_Biaoche, team: 8 },
    108: { type: Battle_BLC, team: 10, data: floor => void FubenProxy.instance.getVO(10).cur.setv(floor - 1) },
    109: { type: Battle_LFZD, team: 10 },
    110: {
        type: Battle_CLSL,
        team: 0,
        data: level => {
            sendPets();
            return ConfigGame.instance.dict.fuben_clsl[level - 1];
        },
    },
};

/** Two pets as old as the lord. */
function sendPets(): void {
    const { pet, level } = LordProxy.instance.vo;
    for (const id of [180, 181]) {
        if (pet.list.some(({ petInfo }) => petInfo.id === id)) continue;
        const one = PetUtils.create(id);
        one.level.setv(level.v);
        one.status.setv(1);
        one.updateAtt();
        pet.list.push(one);
    }
}

/** What tests may see and do of a running dungeon battle. */
export interface Opened extends Pick<ABattle, "initilize" | "setResult" | "destroy"> {
    _friends: BaseRole[];
    _choose: BattleChoosePanel;
    chooseCallback(heroes: readonly BattleHeroStatus[]): void;
    /** The statue of a signal tower is touched. */
    wake(): void;
}

/** The battle as it begins: with the choice of heroes, or at once where pets fight. */
export function openDungeon(location: number, stage = 1): Opened {
    const { type, data } = DUNGEONS[location];
    BattleManager.isEnd = false;
    BattleManager.location = location;
    const battle = new type({ location, data: data?.(stage) ?? null } as never) as Opened;
    battle.initilize();
    return battle;
}

export function closeDungeon(battle: Opened): void {
    battle.destroy();
    Layers.setLock(false);
}

/** The strongest of the lord's heroes take the field. */
export function send(battle: Opened, team: number): void {
    battle._choose.close();
    const heroes = HeroManager.instance.list.slice(0, team);
    for (const { status } of heroes) status.setv(1);
    battle.chooseCallback(heroes);
}

/** Fights it out with all heroes who may, each using his skill when he can. */
export function playDungeon(
    game: Game,
    location: number,
    stage: number,
    chance = 1,
): { won: boolean; seconds: number; left: number; through: number } {
    seed(chance);
    const battle = openDungeon(location, stage);
    const { team } = DUNGEONS[location];
    if (location === 2) {
        battle.wake();
        game.run(1200);
    }
    if (team) send(battle, team);
    for (const hero of battle._friends) hero.skill.open_auto = true;
    let seconds = 0;
    for (; !BattleManager.isEnd && seconds < 300; seconds += 0.5) game.run(500);
    const friends = CampManager.instance.getList(ConstRole.CAMP_FRIEND).filter(({ vo }) => vo.unitType === 1);
    const left = friends.reduce((sum, { vo }) => sum + vo.hpPer, 0) / Math.max(1, battle._friends.length || friends.length);
    const won = BattleManager.isEnd && CampManager.instance.allEnemyDead;
    const through = (battle as unknown as { _through?: snum })._through?.v ?? 0;
    closeDungeon(battle);
    return { won, seconds, left, through };
}
