import type { AttData } from "../../config/AttData";
import { CommonText } from "../../config/CommonText";
import { ConfigGame } from "../../config/ConfigGame";
import { DefineData } from "../../config/DefineData";
import { Att } from "../../config/ids/Att";
import { Lang } from "../../config/Lang";
import type { snum } from "../../core/snum";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";

/** The field names of the attributes 0 to 15. */
const FLAT = [
    "pow",
    "agi",
    "wit",
    "hp",
    "attack",
    "defend_phy",
    "defend_mag",
    "miss",
    "bei_phy",
    "bei_mag",
    "crit_phy",
    "crit_mag",
    "reduce_phy",
    "reduce_mag",
    "speed",
    "rof",
] as const;

/** The field names of the percentage bonuses to the attributes 0 to 6. */
const PERCENT = ["per_pow", "per_agi", "per_wit", "per_hp", "per_atk", "per_phy", "per_mag"] as const;

/** Attributes that are always percentages, shown with decimals. */
const CHANCES: readonly number[] = [Att.MISS, Att.CRIT_PHY, Att.CRIT_MAG, Att.REDUCE_PHY, Att.REDUCE_MAG];

type MainAtt = "pow" | "agi" | "wit";

/** The values to which a hero's bonuses are added. */
export type HeroAtts = Record<(typeof FLAT)[number] | (typeof PERCENT)[number], snum>;
/** The same for troops and pets, which have no main attributes. */
export type ArmyAtts = Omit<HeroAtts, MainAtt | `per_${MainAtt}`>;

/** The attributes of heroes, troops and gear by their ids. */
export class AttUtils {
    static addAtt(holder: HeroAtts, id: number, value: number, isPer: boolean): void {
        const name = (isPer && PERCENT[id]) || FLAT[id];
        if (name) holder[name].add(value);
    }

    static addArmyAtt(holder: ArmyAtts, id: number, value: number, isPer: boolean): void {
        if (id >= Att.HP) AttUtils.addAtt(holder as HeroAtts, id, value, isPer);
    }

    /** The bonus of an equipment's base attribute in a slot of this forge level and quality. */
    static countBodyEquip(att: AttData, forge: number, quality: number): number {
        const value = att.num.v * ArrayUtils.loadValue(quality, DefineData.EQUIP_QUALITY_ARG).v;
        const row = ConfigGame.instance.getForgeArg(att.id, forge);
        return row ? value * row.ratio + row.extra : value;
    }

    /** A line for each of these attributes. */
    static lines(holder: ArmyAtts & Partial<HeroAtts>, ids: readonly number[]): string {
        return ids.map(id => AttUtils.format(id, holder[FLAT[id]]?.v ?? 0, "：")).join("\n");
    }

    /** Formats a value for display, after the attribute's name and the separator if one is given. */
    static format(id: number, value: number, separator?: string, isPer = false, hasName = separator !== undefined): string {
        const prefix = hasName ? Lang.ATT_NAME[id] + (separator ?? "") : "";
        if (CHANCES.includes(id)) return `${prefix}${value.toFixed(2)}%`;
        if (id === Att.BEI_PHY || id === Att.BEI_MAG) return Lang.load(CommonText.TIMES, null, prefix + value.toFixed(2));
        if (id === Att.ROF) return `${prefix}${Math.floor(value)}%`;
        return prefix + (isPer ? `${MathUtils.toFixed(value, 2)}%` : Math.floor(value));
    }
}
