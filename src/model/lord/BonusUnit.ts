/** The fields of a battle unit's stat block that decide which of the lord's bonuses it gets. */
export interface BonusUnit {
    /** Its role row. */
    readonly baseInfo: { readonly type: number; readonly mainAtt: number };
    readonly skinInfo: { readonly isFar: boolean };
}

/** Adds a bonus to a stat block; passed in by the battle, as `model` must not import that. */
export type AddBonus<T> = (vo: T, attID: number, value: number, isPer: boolean) => void;
