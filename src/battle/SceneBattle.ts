import { BaseScene } from "../core/scene/BaseScene";
import { SoundManager } from "../core/sound/SoundManager";
import type { MissionVO } from "../model/campaign/MissionVO";
import { SkillFactory } from "../skill/SkillFactory";
import type { ABattle } from "./ABattle";
import { BattleManager } from "./BattleManager";
import type { BattleParam } from "./BattleParam";
import { BuffFactory } from "./factory/BuffFactory";
import { fetchFigures } from "./fetchFigures";

/** A mode may load what it shows before it is made. */
type Mode = (new (param: BattleParam) => ABattle) & { load?(param: BattleParam): Promise<void> };

const files = import.meta.glob<Record<string, Mode>>(["../mission/**/{BaseMission,Mission_*}.ts", "../mode/**/Battle_*.ts"]);

/** The battles by the codes of their locations; some have other classes for their first times. */
const MODES: Record<number, string> = {
    2: "Battle_Tower",
    3: "Battle_Duel",
    4: "Battle_Rob",
    5: "Battle_Boss",
    6: "Battle_Farwar",
    8: "Battle_Realm",
    9: "Battle_Solo",
    100: "Battle_DJT",
    101: "Battle_YHTX",
    103: "Battle_DXC",
    104: "Battle_SLD",
    105: "Battle_SLYJ",
    106: "Battle_JXT",
    107: "Battle_Biaoche",
    108: "Battle_BLC",
    109: "Battle_LFZD",
    110: "Battle_CLSL",
    200: "Battle_Secret_Room",
    201: "Battle_Sheep",
    202: "Battle_BaoXiangGuai",
    300: "Battle_Story_Unlock_Door",
};
const FIRST_MISSIONS: Record<number, string> = {
    101: "Mission_Guide",
    102: "Mission_Guide_Barrack",
    103: "Mission_Guide_Barrack",
};

/** The scene in which one battle is fought. */
export class SceneBattle extends BaseScene<BattleParam> {
    /** The modes whose code is there. */
    static readonly modes = new Map<string, Mode>();
    private _battle: ABattle | null = null;

    /** Everything that the battle will build must be there before it starts. */
    static async load(param: BattleParam): Promise<void> {
        await Promise.all([SkillFactory.load(), BuffFactory.load(), SceneBattle.loadMode(SceneBattle.modeOf(param))]);
        await SceneBattle.modes.get(SceneBattle.modeOf(param))!.load?.(param);
        await fetchFigures(param.data);
    }

    private static async loadMode(name: string): Promise<void> {
        if (SceneBattle.modes.has(name)) return;
        const file = Object.keys(files).find(path => path.endsWith(`/${name}.ts`));
        if (!file) throw new Error(`no battle "${name}"`);
        SceneBattle.modes.set(name, (await files[file]())[name]);
    }

    /** The name of the battle's class. */
    static modeOf({ location, data }: BattleParam): string {
        if (location === 1) return SceneBattle.missionOf(data as MissionVO);
        const first = (data as { id: number } | null)?.id;
        if (location === 7) return first === 1 ? "Battle_Hell_Skill_Guide" : "Battle_Hell";
        if (location === 102) return first !== undefined && first <= 1 ? "Battle_Guide_FJZ" : "Battle_FJZ";
        return MODES[location] ?? "BaseMission";
    }

    private static missionOf(mission: MissionVO): string {
        return mission.isComplete ? "BaseMission" : (FIRST_MISSIONS[mission.baseInfo.id] ?? "Mission_First");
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

    /** The music goes on into the next scene. */
    override destroy(): void {
        SoundManager.audio.stopAll();
        this._battle?.destroy();
        this._battle = null;
    }
}
