import type { Rules } from "./Rules";
import { parseJson } from "./read";
import { refuse } from "./refuse";
import { TEXTS } from "./texts";

export type Extra = "name" | "number" | "role" | "private" | "stance" | "team" | "bird" | "heroes";

const NUMBER = "\\d+(?:\\.\\d+)?";
const HERO = `\\d+&\\d+&${NUMBER}&\\d+`;
const FORMS: Record<Extra, (value: unknown) => boolean> = {
    name: () => true,
    number: value => typeof value === "number" && Number.isFinite(value),
    role: value => Number.isSafeInteger(value),
    private: value => ["number", "string"].includes(typeof value) && String(value).length < 50,
    // each kind of troop has its column
    stance: value => matchesForm(value, /^[0-3](&[0-3]){3}$/) && new Set(value).size === 5,
    team: value => matchesForm(value, new RegExp(`^(${HERO}(\\|${HERO}){0,4})?$`)),
    bird: value => matchesForm(value, new RegExp(`^${NUMBER}(&${NUMBER}){11}$`)),
    heroes: value => Array.isArray(value) && value.length > 0 && value.length <= 5 && value.every(id => Number.isSafeInteger(id) && id > 0),
};

const matchesForm = (value: unknown, form: RegExp): value is string => typeof value === "string" && form.test(value);

/** Other clients build lists and battles from these values, so each must have its kind; the name is the one that we know. */
export function readExtras(rules: Rules, text: string, kinds: readonly Extra[], nickname: string): unknown[] {
    const list = parseJson(text);
    if (!Array.isArray(list) || list.length !== kinds.length || !kinds.every((kind, i) => FORMS[kind](list[i])))
        return refuse(TEXTS.request);
    return list.map((value, i) => {
        if (kinds[i] === "name") return nickname;
        return kinds[i] === "role" && !rules.has("role", value) ? 0 : value;
    });
}

/** Money and hours spent are nobody else's business. */
export const hidePrivate = (list: unknown[], kinds: readonly Extra[]): unknown[] =>
    list.map((value, i) => (kinds[i] === "private" ? "" : value));
