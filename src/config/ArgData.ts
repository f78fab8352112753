import { ArrayUtils } from "../core/utils/ArrayUtils";
import { HeroProxy } from "../model/hero/HeroProxy";
import { ConfigGame } from "./ConfigGame";
import { exact } from "./cells";
import { Unit } from "./ids/Role";

/**
 * The stats of one enemy. Fields: 0 role id, 1 hit points, 2 attack, 3 physical defence, 4 magic defence, 5 dodge,
 * 6 and 7 physical and magic critical multiplier, 8 and 9 physical and magic critical chance, 10 and 11 physical and magic
 * reduction, 12 rate of fire, 13 speed, 14 mana per attack, 15 skill id, 16 skill level, 17 boss flag.
 */
export class ArgData {
    private numbers: number[] | null = null;

    constructor(private readonly record: string | number[]) {}

    /** Read when first needed: the tables have thousands of records, and a battle takes a few. */
    private get list(): number[] {
        const { record } = this;
        this.numbers ??= (typeof record === "string" ? ArrayUtils.stringToNumArr(record) : record).map(exact);
        return this.numbers;
    }

    getParam(index: number): number {
        return this.list[index] ?? 0;
    }

    get id(): number {
        return this.getParam(0);
    }

    /** Percent of physical damage that is not taken. */
    get reducePhy(): number {
        return this.getParam(10);
    }

    get reduceMag(): number {
        return this.getParam(11);
    }

    /** The skill of the record, else the unit's own. */
    get skillID(): number {
        const own = this.getParam(15);
        if (own > 0) return own;
        const role = ConfigGame.instance.getRoleInfo(this.id);
        const hero = role?.type === Unit.HERO ? HeroProxy.instance.getInfo(this.id) : null;
        return (hero ?? role)?.skillID ?? 0;
    }

    get skillLv(): number {
        return this.getParam(16);
    }

    get isBoss(): boolean {
        return this.getParam(17) >= 1;
    }

    /** Bosses stand before all others, then higher role ids first. */
    get sortIndex(): number {
        return this.isBoss ? 999 : this.id;
    }

    /** A copy whose hit points, attack, physical and magic defence are multiplied. */
    scaled(factors: readonly number[]): ArgData {
        return new ArgData(this.list.map((value, index) => value * (factors[index - 1] ?? 1)));
    }

    clone(newId: number): ArgData {
        return new ArgData(this.list.map((value, index) => (index === 0 ? newId : value)));
    }
}
