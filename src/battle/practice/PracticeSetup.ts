import { ConfigGame } from "../../config/ConfigGame";

/** A number of one role, or a skill, at a level: "231*40", "赵云@30". */
export interface PracticeEntry {
    id: number;
    count: number;
    /** 0: the level of the whole setup. */
    level: number;
}

type Side = "hero" | "army" | "enemy" | "skill";

/**
 * Who fights whom: "hero:赵云,601@30&army:108*20&enemy:231*40&level=20&speed=2". Roles and skills go by id or by name; skills
 * are given to all our heroes. `mission` says whose records the enemies have, else it is the first in which they appear.
 */
export class PracticeSetup implements Record<Side, PracticeEntry[]> {
    hero: PracticeEntry[] = [];
    army: PracticeEntry[] = [];
    enemy: PracticeEntry[] = [];
    skill: PracticeEntry[] = [];
    level = 20;
    speed = 1;
    /** Multiplies every unit's health. */
    health = 1;
    mission = 0;

    constructor(text: string) {
        for (const part of text.split("&")) {
            const [, name, sign, value] = /^(\w+)([:=])(.+)$/.exec(part) ?? [];
            if (sign === ":" && name in this) this[name as Side] = value.split(",").map(entry => readEntry(name as Side, entry));
            else if (sign === "=" && name in this) this[name as "level"] = Number(value);
            else throw new Error(`what is "${part}"? Say for example "hero:601&army:108*20&enemy:231*40&speed=2"`);
        }
    }
}

function readEntry(side: Side, text: string): PracticeEntry {
    const [, who, count = 1, level = 0] = /^([^*@]+)(?:\*(\d+))?(?:@(\d+))?$/.exec(text) ?? [];
    const { role, skill } = ConfigGame.instance.dict;
    const row = (side === "skill" ? skill : role).find(({ id, name }) => `${id}` === who || name === who);
    if (!row) throw new Error(`${side}: nobody is called "${who ?? text}"`);
    return { id: row.id, count: Number(count), level: Number(level) };
}
