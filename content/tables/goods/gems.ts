/*
 * Expands each kind of gem into one good per entry of its values. Grade is index + 1, and the
 * price triples with it (20, 60, 180), so three gems sell for as much as the one they make.
 */
import type { GoodInforVORow } from "../../../src/config/goods/GoodInforVO";
import { GEMS, gem } from "../gems";

/**
 * Read by index, so it needs an entry for each grade.
 */
const QUALITIES = [0, 1, 1, 2, 2, 3, 3, 4, 4, 5];

/** Three gems of one grade make the next. */
export const good: GoodInforVORow[] = GEMS.flatMap(({ attribute, name, place, gives, values }) =>
    values.map((value, index) => ({
        id: gem(attribute, index + 1),
        name: `${index + 1}级${name}`,
        quality: QUALITIES[index],
        label: 2,
        func_type: 103,
        func_arg: `${attribute}&${value}`,
        sell: 20 * 3 ** index,
        wiki: index === 0 ? 1 : 0,
        gain: index === 0 ? "地下城" : index < 6 ? "地下城、工坊" : "工坊",
        des: `镶在${place}上，${gives}加${value}${Number.isInteger(values[0]) ? "" : "%"}。`,
    })),
);
