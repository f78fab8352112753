import type { Fjz_Infor_VO } from "../config/campaign/Fjz_Infor_VO";
import type { HellInforVO } from "../config/campaign/HellInforVO";
import { Mission } from "../config/ids/Mission";
import { BaseScene } from "../core/scene/BaseScene";
import { Location } from "../core/scene/Location";
import { SoundManager } from "../core/sound/SoundManager";
import type { MissionVO } from "../model/campaign/MissionVO";
import { SkillFactory } from "../skill/SkillFactory";
import type { ABattle } from "./ABattle";
import { BattleManager } from "./BattleManager";
import type { BattleParam } from "./BattleParam";
import { BuffFactory } from "./factory/BuffFactory";
import { fetchFigures, fetchHeroes } from "./fetchFigures";

/** A mode may load its own resources before it is constructed. */
type Mode = (new (param: BattleParam) => ABattle) & { load?(param: BattleParam): Promise<void> };

const files = import.meta.glob<Record<string, Mode>>([
    "../mission/**/{BaseMission,Mission_*}.ts",
    "!../**/*_Obj.ts",
    "../mode/**/Battle_*.ts",
]);

/** Each location's battle by the name of its class, which is also its file's; some have another class for the first times. */
const MODES: Record<Location, string | ((data: never) => string)> = {
    [Location.MISSION]: missionOf,
    [Location.TOWER]: "Battle_Tower",
    [Location.DUEL]: "Battle_Duel",
    [Location.ROB]: "Battle_Rob",
    [Location.BOSS]: "Battle_Boss",
    [Location.FARWAR]: "Battle_Farwar",
    [Location.HELL]: (floor: HellInforVO) => (floor.id === 1 ? "Battle_Hell_Skill_Guide" : "Battle_Hell"),
    [Location.REALM]: "Battle_Realm",
    [Location.SOLO]: "Battle_Solo",
    [Location.DJT]: "Battle_DJT",
    [Location.YHTX]: "Battle_YHTX",
    [Location.FJZ]: (level: Fjz_Infor_VO) => (level.id <= 1 ? "Battle_Guide_FJZ" : "Battle_FJZ"),
    [Location.DXC]: "Battle_DXC",
    [Location.SLD]: "Battle_SLD",
    [Location.SLYJ]: "Battle_SLYJ",
    [Location.JXT]: "Battle_JXT",
    [Location.JBC]: "Battle_Biaoche",
    [Location.BLC]: "Battle_BLC",
    [Location.LFZD]: "Battle_LFZD",
    [Location.CLSL]: "Battle_CLSL",
    [Location.SECRET_ROOM]: "Battle_Secret_Room",
    [Location.SHEEP]: "Battle_Sheep",
    [Location.BAO_XIANG_GUAI]: "Battle_BaoXiangGuai",
    [Location.UNLOCK_DOOR]: "Battle_Story_Unlock_Door",
};
const FIRST_MISSIONS: Record<number, string> = {
    [Mission.FIRST]: "Mission_Guide",
    [Mission.SECOND]: "Mission_Guide_Barrack",
    [Mission.THIRD]: "Mission_Guide_Barrack",
};

function missionOf(mission: MissionVO): string {
    return mission.isComplete ? "BaseMission" : (FIRST_MISSIONS[mission.baseInfo.id] ?? "Mission_First");
}

/** The scene in which one battle is fought. */
export class SceneBattle extends BaseScene<BattleParam> {
    /** The mode classes loaded so far, by name. */
    static readonly modes = new Map<string, Mode>();
    private _battle: ABattle | null = null;

    /** Loads the code and textures that the battle needs; without a parameter, those that the player's heroes need in any battle. */
    static async load(param: BattleParam | null): Promise<void> {
        const mode = param && SceneBattle.loadMode(SceneBattle.modeOf(param)).then(mode => mode.load?.(param));
        await Promise.all([mode, SkillFactory.load(), BuffFactory.load(), param ? fetchFigures(param.data) : fetchHeroes()]);
    }

    private static async loadMode(name: string): Promise<Mode> {
        const file = Object.keys(files).find(path => path.endsWith(`/${name}.ts`));
        if (!file) throw new Error(`no battle "${name}"`);
        const mode = (await files[file]())[name];
        SceneBattle.modes.set(name, mode);
        return mode;
    }

    /** The name of the battle's class; a location without one of its own is fought as a mission. */
    static modeOf({ location, data }: BattleParam): string {
        const mode = MODES[location] ?? "BaseMission";
        return typeof mode === "string" ? mode : mode(data as never);
    }

    override show(param: BattleParam): void {
        BattleManager.location = param.location;
        BattleManager.isEnd = false;
        this._battle = this.create(param);
        this._battle.initilize();
    }

    create(param: BattleParam): ABattle {
        const mode = SceneBattle.modes.get(SceneBattle.modeOf(param))!;
        return new mode(param);
    }

    /** Ends the sound effects only: the next scene changes the music. */
    override destroy(): void {
        SoundManager.audio.stopAll();
        this._battle?.destroy();
        this._battle = null;
    }
}
