import { refuse } from "./refuse";
import { TEXTS } from "./texts";

export type Extra = "name" | "number" | "private" | "stance" | "team" | "bird" | "heroes";

const NUMBER = "\\d+(?:\\.\\d+)?";
const HERO = `\\d+&\\d+&${NUMBER}&\\d+`;
const FORMS: Record<Extra, (value: unknown) => boolean> = {
    name: () => true,
    number: value => typeof value === "number" && Number.isFinite(value),
    private: value => ["number", "string"].includes(typeof value) && String(value).length < 50,
    stance: value => matchesForm(value, /^[0-3](&[0-3]){3}$/),
    team: value => matchesForm(value, new RegExp(`^(${HERO}(\\|${HERO}){0,4})?$`)),
    bird: value => matchesForm(value, new RegExp(`^${NUMBER}(&${NUMBER}){11}$`)),
    heroes: value => Array.isArray(value) && value.length > 0 && value.length <= 5 && value.every(id => Number.isSafeInteger(id) && id > 0),
};

const matchesForm = (value: unknown, form: RegExp): boolean => typeof value === "string" && form.test(value);

/** Other clients build lists and battles from these values, so each must have its kind; the name is the one that we know. */
export function readExtras(text: string, kinds: Extra[], nickname: string): unknown[] {
    let list: unknown;
    try {
        list = JSON.parse(text);
    } catch {
        refuse(TEXTS.request);
    }
    if (!Array.isArray(list) || list.length !== kinds.length || !kinds.every((kind, i) => FORMS[kind](list[i])))
        return refuse(TEXTS.request);
    return list.map((value, i) => (kinds[i] === "name" ? nickname : value));
}

/** Money and hours spent are nobody else's business. */
export const hidePrivate = (list: unknown[], kinds: Extra[]): unknown[] => list.map((value, i) => (kinds[i] === "private" ? "" : value));
