import type { ArgData } from "../config/ArgData";
import { ConfigGame } from "../config/ConfigGame";
import type { HellLayoutData } from "../config/campaign/HellLayoutData";
import type { RoleInforVO } from "../config/hero/RoleInforVO";
import { TEAM } from "../config/hero/team";
import type { WaveData } from "../config/WaveData";
import { Resources } from "../engine/Resources";
import { GoodProxy } from "../model/good/GoodProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { PackProxy } from "../model/option/PackProxy";

/** The fields by which most modes describe their enemies. */
interface Stage {
    attArr?: ArgData[];
    waveArr?: WaveData[];
    /** Units on the field from the start, by record or by position. */
    argList?: ArgData[];
    layoutList?: HellLayoutData[] | null;
    dialogID?: number;
}

/** Loads the textures of units on the field from the start; the rest follows while the battle runs, in order of need. */
export async function fetchFigures(data: unknown): Promise<void> {
    const { attArr: enemies = [], waveArr: waves = [], argList = [], layoutList, dialogID = 0 } = stageOf(data);
    const speakers = (dialogID > 0 && ConfigGame.instance.getDialog(dialogID)) || [];
    const roles = [
        ...LordProxy.instance.vo.pet.battleList.map(pet => pet.roleInfo),
        ...[...(waves[0]?.list ?? []), ...argList].map(({ id }) => ConfigGame.instance.getRoleInfo(id)),
        ...(layoutList ?? []).map(({ roleID }) => ConfigGame.instance.getRoleInfo(roleID.v)),
    ];
    await bring("soon", [...speakers.map(({ id }) => `${id}_png`), ...roles.flatMap(figureOf)]);
    void Resources.show("soon");
    const skills = enemies.filter(({ skillLv }) => skillLv > 0).map(({ skillID }) => `SKILL${skillID}_png`);
    const others = enemies.flatMap(({ id }) => figureOf(ConfigGame.instance.getRoleInfo(id)));
    fetchHeroes().catch(() => {});
    void Resources.show("heroes");
    bring("later", [...others, ...skills], false).catch(() => {});
    void Resources.show("later");
}

/** Loads the textures of the strongest heroes, their troops and their skills, which any battle may need. */
export function fetchHeroes(): Promise<void> {
    const heroes = LordProxy.instance.vo.hero.strongest(TEAM);
    const skills = [
        ...heroes.flatMap(({ skillVO, grailVO }) => [skillVO.baseInfo.id, grailVO?.skillVO.baseInfo.id ?? 0]),
        ...PackProxy.instance.good.map(id => GoodProxy.instance.getVO(id)?.baseInfo.skillID ?? 0),
    ];
    const figures = heroes.flatMap(hero => [...skinOf(hero.skinID), ...figureOf(hero.armyVO.baseInfo)]);
    return bring("heroes", [...figures, ...skills.map(id => `SKILL${id}_png`)], false);
}

function bring(group: string, keys: string[], awaited = true): Promise<void> {
    Resources.createGroup(group, keys.filter(Resources.hasRes), true);
    return Resources.loadGroup(group, awaited);
}

/** Battles start with a row of the configuration, or with the player's record of one. */
const stageOf = (data: unknown): Stage => (data as { baseInfo?: Stage } | null)?.baseInfo ?? data ?? {};

const figureOf = (role: RoleInforVO | null): string[] => (role ? skinOf(role.skinID) : []);

/** The textures of a unit and of its bullets. */
function skinOf(id: number): string[] {
    const bullet = ConfigGame.instance.getInfo(id, "skin")?.bulletID;
    return [`ROLE_SKIN${id}_png`, ...(bullet ? [`BULLET_SKIN${bullet}_png`] : [])];
}
