/** A battle unit's stat block, as far as the lord's bonuses ask who it is. */
export interface BonusUnit {
    /** Its role row. */
    readonly baseInfo: { readonly type: number; readonly mainAtt: number };
    readonly skinInfo: { readonly isFar: boolean };
}

/** Adds a bonus to a stat block; the battle hands its own in. */
export type AddBonus<T> = (vo: T, attID: number, value: number, isPer: boolean) => void;
