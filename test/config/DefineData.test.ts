/*
 * Saves rows of keys and texts and checks that each tunable comes out in the form of its kind: a
 * whole number, a plain list, or costs in one or two levels.
 */
import { expect, test } from "vitest";
import { DefineData } from "../../src/config/DefineData";
import { ArrayUtils } from "../../src/core/utils/ArrayUtils";

test("tunables are read by their kind", () => {
    DefineData.save([
        { key: "DIG_TIME", value: "12.7" },
        { key: "ENERGY_REALM", value: "8" },
        { key: "ENERGY_REALM", value: "9" },
        { key: "GOLD_BUY_NEED", value: "5&10&20" },
        { key: "PET_LATENT_NEED", value: "1001&1|1002&2" },
        { key: "PRACTICE_LEVEL_NEED", value: "1&1|2&2;3&3" },
        { key: "TIME_BOX_INDENT", value: "31&32" },
        { key: "SOMETHING_NEW", value: "6" },
    ]);
    // 12.7 is cut to 12, not rounded, and the later of two rows with one key wins.
    expect([DefineData.DIG_TIME.v, DefineData.ENERGY_REALM.v]).toEqual([12, 9]);
    // An index of 7 is past the three entries, so the last one, 20, is taken.
    expect(ArrayUtils.loadValue(7, DefineData.GOLD_BUY_NEED).v).toBe(20);
    expect(DefineData.PET_LATENT_NEED[1].id).toBe(1002);
    expect(DefineData.PRACTICE_LEVEL_NEED.map(group => group.length)).toEqual([2, 1]);
    expect(DefineData.TIME_BOX_INDENT).toEqual([31, 32]);
    // A key that the class does not declare is added as a number.
    expect(DefineData).toHaveProperty("SOMETHING_NEW.v", 6);
});
