import { ambushLevel, hellLevel, heroRating, LORD_TOP_LEVEL, mazeLevel } from "../../content/tables/curves";
import type { Rules } from "../Rules";
import { parseJson } from "../read";
import { refuse } from "../refuse";
import { TEXTS } from "../texts";

/** Counts the stages that a strong team can win: those made for up to `above` times its lord's level, as play shows. */
function stagesOf(table: "hell" | "fuben_fjz" | "fuben_dxc", levelOf: (stage: number) => number, above: number) {
    return (rules: Rules, level: number): number => {
        // the last row only marks the end
        const all = (rules.rows(table).length || Number.POSITIVE_INFINITY) - 1;
        let stage = 0;
        while (stage < all && levelOf(stage + 1) <= above * level) stage++;
        return stage;
    };
}

/** The highest value that play can reach at a lord's level, by kind. */
const MOST = {
    level: (_, level) => level,
    // above the strongest possible hero; training and gear are worth more the higher he is
    rating: (_, level) => (1 + level / LORD_TOP_LEVEL) * heroRating(level),
    percent: () => 100,
    hell: stagesOf("hell", hellLevel, 1.2),
    fuben_fjz: stagesOf("fuben_fjz", ambushLevel, 2),
    fuben_dxc: stagesOf("fuben_dxc", mazeLevel, 1.6),
} satisfies Record<string, (rules: Rules, level: number) => number>;
type Limited = keyof typeof MOST;

export type Extra = Limited | "name" | "number" | "role" | "private" | "stance" | "team" | "bird" | "heroes";

export const mostOf = (rules: Rules, kind: Limited, level = LORD_TOP_LEVEL): number => MOST[kind](rules, level);
const isLimited = (kind: Extra): kind is Limited => kind in MOST;

const NUMBER = "\\d+(?:\\.\\d+)?";
const HERO = `\\d+&\\d+&${NUMBER}&\\d+`;
const FORMS: Record<Exclude<Extra, Limited>, (value: unknown) => boolean> = {
    name: () => true,
    number: value => typeof value === "number" && Number.isFinite(value),
    role: value => Number.isSafeInteger(value),
    private: value => ["number", "string"].includes(typeof value) && String(value).length < 50,
    // each kind of troop once
    stance: value => matchesForm(value, /^[0-3](&[0-3]){3}$/) && new Set(value).size === 5,
    team: value => matchesForm(value, new RegExp(`^(${HERO}(\\|${HERO}){0,4})?$`)),
    bird: value => matchesForm(value, new RegExp(`^${NUMBER}(&${NUMBER}){11}$`)),
    heroes: value => Array.isArray(value) && value.length > 0 && value.length <= 5 && value.every(id => Number.isSafeInteger(id) && id > 0),
};

const matchesForm = (value: unknown, form: RegExp): value is string => typeof value === "string" && form.test(value);

/** Validates the extras, as other clients build lists and battles from them. The name is replaced with the role's. */
export function readExtras(rules: Rules, text: string, kinds: readonly Extra[], nickname: string): unknown[] {
    const list = parseJson(text);
    if (
        !Array.isArray(list) ||
        list.length !== kinds.length ||
        !kinds.every((kind, i) => FORMS[isLimited(kind) ? "number" : kind](list[i]))
    )
        return refuse(TEXTS.request);
    return list.map((value, i) => {
        const kind = kinds[i];
        if (kind === "name") return nickname;
        if (isLimited(kind)) return Math.min(Math.max(0, value), mostOf(rules, kind));
        return kind === "role" && !rules.has("role", value) ? 0 : value;
    });
}

/** Blanks the values that other players must not see: money spent and time played. */
export const hidePrivate = (list: unknown[], kinds: readonly Extra[]): unknown[] =>
    list.map((value, i) => (kinds[i] === "private" ? "" : value));
