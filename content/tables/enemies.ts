import { power } from "./curves";

/** Everybody's armour, which keeps off a quarter of each blow: it is worth breaking, and so much less health stands behind it. */
const ARMOUR = 12500;
const KEPT_OFF = 0.00002;

interface EnemyClass {
    /** Factors relative to foot soldiers. */
    health: number;
    attack: number;
    /** Attacks in 50 seconds. */
    rof: number;
    speed: number;
    /** Armour beyond everybody's. */
    defence?: (level: number) => number;
}

const CLASSES = {
    foot: { health: 1, attack: 1, rof: 70, speed: 60 },
    archer: { health: 0.6, attack: 0.9, rof: 70, speed: 55 },
    horse: { health: 1.3, attack: 1.2, rof: 75, speed: 110 },
    shield: { health: 2.5, attack: 0.8, rof: 65, speed: 45, defence: level => 500 + 10 * level },
    mage: { health: 0.7, attack: 1.1, rof: 60, speed: 55 },
    doctor: { health: 0.6, attack: 0.3, rof: 60, speed: 55 },
    siege: { health: 3, attack: 1.2, rof: 40, speed: 35 },
    assassin: { health: 0.8, attack: 1.5, rof: 90, speed: 130 },
    swarm: { health: 0.9, attack: 0.6, rof: 90, speed: 120 },
    captain: { health: 6, attack: 2.2, rof: 70, speed: 60 },
    boss: { health: 14, attack: 3.5, rof: 60, speed: 70 },
} satisfies Record<string, EnemyClass>;

type EnemyKind = keyof typeof CLASSES;

/** Classes of enemies that are not bosses; speed, health and attack only where they differ from the class. */
const ROLES: Record<number, [kind: EnemyKind, speed?: number, health?: number, attack?: number]> = {
    230: ["foot"],
    231: ["horse"],
    232: ["shield"],
    233: ["archer"],
    234: ["mage"],
    235: ["captain"],
    236: ["siege"],
    237: ["assassin"],
    238: ["doctor"],
    239: ["swarm"],
    240: ["foot"],
    241: ["archer"],
    242: ["captain", 55],
    243: ["mage"],
    244: ["swarm", 115],
    250: ["foot"],
    251: ["horse"],
    252: ["archer", 50],
    253: ["shield"],
    260: ["foot"],
    261: ["shield", 50],
    262: ["archer", 60],
    263: ["horse", 115],
    270: ["foot", 62],
    271: ["horse", 115, 1.3],
    272: ["swarm", 75, 1.5],
    273: ["mage"],
    280: ["foot", 70],
    281: ["archer", 60],
    282: ["captain", 65],
    290: ["horse", 120],
    291: ["archer", 100],
    292: ["swarm", 125],
    300: ["foot", 62],
    301: ["mage"],
    302: ["shield", 48],
    310: ["foot", 70],
    311: ["shield", 60],
    312: ["assassin"],
    313: ["siege", 40, 2],
    314: ["archer", 70],
    315: ["swarm", 120, 1.3],
    320: ["foot", 70],
    321: ["swarm", 115],
    322: ["mage", 65],
    323: ["captain"],
    324: ["archer", 60],
    325: ["doctor"],
};

/** Speed and factors of bosses, where they differ from the usual ones or make up for a strong skill. */
const BOSSES: Record<number, [speed: number, health?: number, attack?: number]> = {
    201: [90],
    202: [95],
    203: [130, 1, 0.6],
    204: [80],
    206: [85],
    207: [95],
    208: [130],
    209: [95],
    210: [70, 1.3],
    211: [95],
    212: [80, 0.8],
    330: [110],
    342: [55, 1.4],
    343: [70, 1, 0.7],
    344: [65, 0.8],
    345: [70, 0.9, 0.7],
    346: [90],
    347: [70, 0.8, 0.5],
    348: [80, 0.8],
    350: [55, 1.3],
    605: [70, 1, 0.75],
    612: [95, 0.9, 0.85],
};

/** Health and attack of one foot soldier. */
export interface Ground {
    health: number;
    attack: number;
}

/** Enemies of missions. After the first area players have good equipment, and their advantage shrinks with the level. */
function missionGround(level: number): Ground {
    const edge = 0.156 + (level < 10 ? 0 : 0.083 * Math.max(0, 1 - level / 60));
    return { health: 3.5 * power(level), attack: edge * power(level) };
}

/** Enemies of later modes: at high levels heroes have also gained stars, skills and better equipment. */
export function roadGround(level: number): Ground {
    const { health, attack } = missionGround(level);
    const grown = 1 + Math.max(0, level - 40) / 160;
    return { health: grown * health, attack: grown * attack };
}

/** Enemies of the tower; the first floors are easy to win. */
export function hellGround(level: number): Ground {
    const earnest = Math.min(1, level / 25);
    return { health: (17 + 8 * earnest) * power(level), attack: (0.3 + 0.165 * earnest) * power(level) };
}

/** The boss of a signal tower, alone against a team. He is weaker in later areas, which are balanced for heroes with all their soldiers. */
export function towerGround(level: number): Ground {
    const late = Math.max(0, level - 36);
    return { health: 16 * (1 - late / 250) * power(level), attack: 0.075 * (1 - late / 150) * power(level) };
}

interface Wishes {
    /** The class in this fight; by default that of the lists above, or a boss if the role is in neither. */
    kind?: EnemyKind;
    /** Further factors. */
    health?: number;
    attack?: number;
    ground?: Ground;
    /** Everybody's unless given; none where the armour of the record grows with the player. */
    armour?: number;
    /** False: the role's skill stays unused, as in the first missions. */
    skilled?: boolean;
}

/** The stat record of an enemy for fights made for a level, see ArgData. */
export function enemy(role: number, level: number, wishes: Wishes = {}): string {
    const [ownKind, ownSpeed, ownHealth = 1, ownAttack = 1] = ROLES[role] ?? ["boss" as const, ...(BOSSES[role] ?? [])];
    const kind = wishes.kind ?? ownKind;
    const { health, attack, rof, speed, defence }: EnemyClass = CLASSES[kind];
    const { health: more = 1, attack: harder = 1, ground = missionGround(level), armour = ARMOUR, skilled = true } = wishes;
    const boss = kind === "boss";
    const defences = Math.round(armour + (defence?.(level) ?? 0));
    const skillLevel = Math.floor(boss ? Math.min(10, 1 + level / 10) : Math.min(6, 1 + level / 15));
    return [
        role,
        Math.round(ground.health * health * ownHealth * more * (1 - KEPT_OFF * armour)),
        Math.round(ground.attack * attack * ownAttack * harder),
        defences,
        defences,
        2,
        1.5,
        1.5,
        3,
        3,
        0,
        0,
        rof,
        ownSpeed ?? speed,
        boss ? 5 : 0,
        0,
        skilled ? skillLevel : 0,
        boss ? 1 : 0,
    ].join("&");
}
