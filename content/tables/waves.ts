import { roleNamed } from "./people";

interface Kind {
    /** The common enemy of this kind, which every army has; our troops are only strong against these. */
    hired: string;
    /** How many of them take the place of one foot soldier. */
    share: number;
}

/** The kinds of enemies in a wave, one letter each. */
const KINDS = {
    /** foot */
    f: { hired: "溃兵", share: 1 },
    /** archers */
    a: { hired: "神射", share: 0.8 },
    /** horse */
    c: { hired: "轻骑", share: 0.8 },
    /** shields */
    t: { hired: "重盾", share: 0.7 },
    /** mages */
    m: { hired: "妖道", share: 0.6 },
    /** swarms of thieves and beasts */
    w: { hired: "抢粮贼", share: 1 },
    /** doctors */
    d: { hired: "敌军医", share: 0.4 },
    /** assassins */
    k: { hired: "刺客", share: 0.6 },
    /** siege engines */
    s: { hired: "投石车", share: 0.2 },
    /** giants */
    g: { hired: "力士", share: 0.25 },
} satisfies Record<string, Kind>;

type Letter = keyof typeof KINDS;

/** An army's own soldiers by kind; for the other kinds it only has the common ones. */
export type Army = Partial<Record<Letter, string>>;

/** Groups of enemies, by role. */
export type Band = [role: number, amount: number][];

/** Enemies of the given kinds that are worth this many foot soldiers; half of each kind are common ones. */
export function band(kinds: string, men: number, army: Army): Band {
    const people = new Map<number, number>();
    const add = (name: string, amount: number) => {
        if (amount > 0) people.set(roleNamed(name), amount);
    };
    const letters = [...new Set(kinds)] as Letter[];
    for (const letter of letters) {
        const { hired, share } = KINDS[letter];
        const amount = Math.max(1, Math.round((men * share) / letters.length));
        const own = army[letter];
        add(own ?? hired, own ? Math.ceil(amount / 2) : amount);
        add(hired, own ? Math.floor(amount / 2) : 0);
    }
    return [...people];
}

export const bandText = (people: Band): string => people.map(([role, amount]) => `${role}&${amount}`).join("|");

/** All roles in these waves, without duplicates. */
export const rolesIn = (bands: Band[]): number[] => [...new Set(bands.flat().map(([role]) => role))];
