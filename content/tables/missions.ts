import type { AreaInforVORow } from "../../src/config/campaign/AreaInforVO";
import type { MissionBuildRow } from "../../src/config/campaign/MissionBuildData";
import type { MissionInforVORow } from "../../src/config/campaign/MissionInforVO";
import type { Tables } from "../../src/config/Tables";
import { BASE, byLevel, goods } from "./cells";
import { missionLevel, power, round } from "./curves";
import { enemy, roadGround, towerGround } from "./enemies";
import { FIELDS, type Field } from "./fields";
import { MAIN_PARTS } from "./goodIds";
import { areaMap, townAt } from "./maps";
import { roleNamed } from "./people";
import { experience, firstWin, gatherList, starList, townLoot } from "./stages";
import { talk } from "./talk";
import { type Army, type Band, band, bandText, rolesIn } from "./waves";

/** Enemy buildings, with the parameters of their effect at a level. */
const BUILDINGS = {
    敌营: () => "20&2",
    愈塔: () => "6&4",
    火塔: (power: number) => `4&${round(0.4 * power)}&${round(0.05 * power)}&4`,
    强塔: () => "8&25&6",
    弱塔: () => "8&20&6",
    箭塔: (power: number) => `3&${round(0.5 * power)}`,
    刺阵: (power: number) => `3&${round(0.2 * power)}`,
    修缮堂: (power: number) => `25&2&${round(4 * power)}&8`,
} as const;

type Building = keyof typeof BUILDINGS;

const BUILDING_PLACES = [
    [1330, 170],
    [1420, 380],
    [1540, 160],
    [1600, 370],
];

const EVENTS = { ambush: 100, fire: 101, stones: 102, rain: 200, snow: 201, wind: 202, sand: 203 } as const;

interface Mission {
    name: string;
    /** Further kinds of enemies in every second wave, see waves.ts. */
    guests?: string;
    /** All waves, if they differ from the usual pattern. */
    waves?: string;
    /** Factors for the first missions: number of enemies, their health and their attack. */
    measure?: [people: number, health: number, attack: number];
    /** Factor on the number of enemies, to balance the effects of the battlefield and of their kinds. */
    crowd?: number;
    /** Seconds until the first wave. */
    first?: number;
    /** Stands at the end of a town battle. */
    boss?: string;
    /** The enemy that is introduced with the first wave. */
    shows?: string;
    builds?: Building[];
    events?: (keyof typeof EVENTS)[];
    /** Can be captured after the first win: name, chance with gifts, chance with words. */
    hero?: [name: string, gifts: number, words: number];
    stars?: string;
    /** An additional reward of the first win. */
    prize?: string;
    /** Dialogue before the first attempt. */
    said?: string[];
}

interface Area {
    id: number;
    name: string;
    /** Position on the map of all areas. */
    pos: [x: number, y: number];
    field: Field;
    army: Army;
    /** The boss of the signal tower. */
    tower: string;
    /** Tier of the equipment materials that its towns drop. */
    tier: number;
    missions: Mission[];
}

const FIRST_WAVE = 12;
const NEXT_WAVE = 16;
const SKILLS_FROM = 8;
const RHYTHM = ["f", "fa", "c", "ta"];

/** Kinds of enemies by wave: foot, foot and archers, horse, shields and archers, and again; guests join every second wave. */
function kindsOf({ waves, guests = "", boss }: Mission, area: number): string[] {
    if (waves) return waves.split(" ");
    return byLevel((boss ? 8 : 6) + Math.floor(area / 5), wave => RHYTHM[(wave - 1) % 4] + (wave % 2 ? "" : guests));
}

/** One area of the campaign with its battles, what they give and what is said there. */
export function campaign(area: Area): Pick<Tables, "area" | "mission" | "reward" | "drop" | "dialog"> {
    const { id, missions, tier } = area;
    const rows = missions.map((mission, index) => missionRow(area, mission, index + 1));
    const towns = missions.flatMap((mission, index) => (mission.boss ? [index + 1] : []));
    const level = missionLevel(id, missions.length);
    return {
        area: [areaRow(area)],
        mission: rows,
        reward: [
            ...missions.map((mission, index) => ({
                id: BASE.mission + 100 * id + index + 1,
                list: [firstWin(missionLevel(id, index + 1), !!mission.boss, tier), mission.prize ?? []].flat().join("|"),
            })),
            ...boxes(id, level, tier),
        ],
        drop: towns.map(number => ({
            id: BASE.mission + 100 * id + number,
            ...townLoot(missionLevel(id, number), tier, MAIN_PARTS),
        })),
        dialog: missions.flatMap(({ said }, index) => (said ? [talk(BASE.mission + 100 * id + index + 1, said)] : [])),
    };
}

/** The three star boxes and the signal tower. */
function boxes(area: number, level: number, tier: number) {
    const first = BASE.area + 10 * area;
    return [
        { id: first + 1, list: goods("INGOT", 20, "GOLD", round(300 * level), "TRAIN_ORDER", 5 + 2 * area) },
        { id: first + 2, list: goods("INGOT", 30, "GOLD", round(500 * level), 1530 + tier, 2) },
        { id: first + 3, list: goods("INGOT", 50, "GOLD", round(800 * level), area < 5 ? "TOKENS_0" : "TOKENS_1", 1) },
        { id: first + 9, list: goods("INGOT", 60, "GOLD", round(1000 * level), "HERO_SOUL", 5 + area) },
    ];
}

function areaRow({ id, name, pos, tower, missions }: Area): AreaInforVORow {
    const stars = 3 * missions.length;
    const level = missionLevel(id, missions.length);
    const first = BASE.area + 10 * id;
    return {
        id,
        name,
        open: id - 1,
        need_list: [stars / 3, (2 * stars) / 3, stars].join("&"),
        reward: [first + 1, first + 2, first + 3].join("&"),
        pos: pos.join("&"),
        boss_arg: enemy(roleNamed(tower), level, { kind: "boss", ground: towerGround(level) }),
        tower_arg: [...areaMap(id).tower, first + 9, 5 + Math.floor(id / 4)].join("&"),
    };
}

function missionRow({ id: area, army, field, missions }: Area, mission: Mission, number: number): MissionInforVORow {
    const id = 100 * area + number;
    const level = missionLevel(area, number);
    const [people, health, attack] = mission.measure ?? [crowdOf(mission), 1, 1];
    const usual = roadGround(level);
    const ground = { health: health * usual.health, attack: attack * usual.attack };
    const large = !!mission.boss;
    const kinds = kindsOf(mission, area);
    const bands = kinds.map((kind, wave) => band(kind, people * (6 + 0.2 * area + 0.7 * (wave + 1)), army));
    const skilled = id > 100 + SKILLS_FROM - 1;
    const seconds = FIRST_WAVE + NEXT_WAVE * (kinds.length - 1) + (large ? 60 : 45);
    const last = bands.length - 1;
    const waves = bands.map((crowd, wave) =>
        mission.boss && wave === last ? [...crowd, [roleNamed(mission.boss), 1] as Band[number]] : crowd,
    );
    return {
        id,
        area,
        reward_id: BASE.mission + id,
        drop_id: large ? BASE.mission + id : 0,
        open_id: openedBy(missions, area, number),
        gather_list: gatherList(seconds, area),
        att_list: [
            ...(mission.boss ? [enemy(roleNamed(mission.boss), level, { kind: "boss", ground })] : []),
            ...rolesIn(bands).map(role => enemy(role, level, { skilled, ground })),
        ].join(";"),
        wave_list: waves.map((people, wave) => `${wave ? NEXT_WAVE : (mission.first ?? FIRST_WAVE)}H${bandText(people)}`).join(";"),
        location: townAt(area, number).join("&"),
        star_list: mission.stars ?? starList(10 * area + number, seconds, large),
        exp_one: experience(level, 300, 550),
        exp_multi: experience(level, 60, 110),
        hero_list:
            mission.hero && [roleNamed(mission.hero[0]), Math.max(500, round(360 * level)), mission.hero[1], mission.hero[2]].join("&"),
        event_list: mission.events?.map((event, index) => `${EVENTS[event]}&${3 + 2 * index}`).join(";"),
        build_list: mission.builds && JSON.stringify(buildings(mission.builds, level)),
        name: mission.name,
        bg: FIELDS[field],
        dialog: mission.said ? BASE.mission + id : 0,
        show_id: mission.shows ? roleNamed(mission.shows) : 0,
    };
}

/** Missions without a boss have more enemies; those with falling stones have fewer, as stones also help the enemy. */
function crowdOf({ boss, events, crowd = 1 }: Mission): number {
    return crowd * (boss ? 0.92 : 1.2) * (events?.includes("stones") ? 0.8 : 1);
}

/** Missions unlock in order; a town also unlocks the second one behind it, so that players do not get stuck. */
function openedBy(missions: Mission[], area: number, number: number): string {
    if (number === 1) return "0";
    const fork = missions[number - 3]?.boss ? [100 * area + number - 2] : [];
    return [...fork, 100 * area + number - 1].join("&");
}

function buildings(names: readonly Building[], level: number): MissionBuildRow[] {
    return names.map((name, index) => {
        const [x, y] = BUILDING_PLACES[index];
        return { id: roleNamed(name), wave: 1 + index, hp: round(60 * power(level)), param: BUILDINGS[name](power(level)), x, y };
    });
}
