import type { ArgData } from "../config/ArgData";
import { ConfigGame } from "../config/ConfigGame";
import type { HellLayoutData } from "../config/campaign/HellLayoutData";
import type { RoleInforVO } from "../config/hero/RoleInforVO";
import type { WaveData } from "../config/WaveData";
import { Resources } from "../engine/Resources";
import { GoodProxy } from "../model/good/GoodProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { PackProxy } from "../model/option/PackProxy";

/** What most modes say of their enemies. */
interface Stage {
    attArr?: ArgData[];
    waveArr?: WaveData[];
    /** Who stands there from the start, by a record or by a place. */
    argList?: ArgData[];
    layoutList?: HellLayoutData[] | null;
    dialogID?: number;
}

/** As many heroes fight at once. */
const HEROES = 5;

/** First those who are on the field at once; the others and their skills while the battle runs, in order of need. */
export async function fetchFigures(data: unknown): Promise<void> {
    const { vo: lord } = LordProxy.instance;
    const heroes = lord.hero.sortList.slice(0, HEROES);
    const { attArr: enemies = [], waveArr: waves = [], argList = [], layoutList, dialogID = 0 } = stageOf(data);
    const speakers = (dialogID > 0 && ConfigGame.instance.getDialog(dialogID)) || [];
    const soon = [
        ...speakers.map(({ id }) => `${id}_png`),
        ...heroes.flatMap(hero => [...skinOf(hero.skinID), ...figureOf(hero.armyVO.baseInfo)]),
        ...lord.pet.battleList.flatMap(pet => figureOf(pet.roleInfo)),
        ...(waves[0]?.list ?? []).flatMap(({ id }) => figureOf(ConfigGame.instance.getRoleInfo(id))),
        ...argList.flatMap(({ id }) => figureOf(ConfigGame.instance.getRoleInfo(id))),
        ...(layoutList ?? []).flatMap(({ roleID }) => figureOf(ConfigGame.instance.getRoleInfo(roleID.v))),
    ];
    const skills = [
        ...heroes.flatMap(({ skillVO, grailVO }) => [skillVO.baseInfo.id, grailVO?.skillVO.baseInfo.id ?? 0]),
        ...PackProxy.instance.good.map(id => GoodProxy.instance.getVO(id)?.baseInfo.getArg(1) ?? 0),
        ...enemies.filter(({ skillLv }) => skillLv > 0).map(({ skillID }) => skillID),
    ];
    const later = [...enemies.flatMap(({ id }) => figureOf(ConfigGame.instance.getRoleInfo(id))), ...skills.map(id => `SKILL${id}_png`)];
    Resources.createGroup("soon", soon.filter(Resources.hasRes), true);
    await Resources.loadGroup("soon");
    void Resources.show("soon");
    Resources.createGroup("later", later.filter(Resources.hasRes), true);
    Resources.loadGroup("later").catch(() => {});
}

/** Battles start with a row of the configuration, or with the player's record of one. */
const stageOf = (data: unknown): Stage => (data as { baseInfo?: Stage } | null)?.baseInfo ?? data ?? {};

const figureOf = (role: RoleInforVO | null): string[] => (role ? skinOf(role.skinID) : []);

/** With what the figure shoots. */
function skinOf(id: number): string[] {
    const bullet = ConfigGame.instance.getInfo(id, "skin")?.bulletID;
    return [`ROLE_SKIN${id}_png`, ...(bullet ? [`BULLET_SKIN${bullet}_png`] : [])];
}
