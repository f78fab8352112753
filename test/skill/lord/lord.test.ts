import { test } from "vitest";
import { fieldForAll, release } from "../release";

const game = fieldForAll();
const low = (f: any) => f.units.owner.vo.curHP.setv(20000);
const C: [number, number[], object?][] = [
    [301, [50, 10]],
    [302, [50, 2]],
    [303, [2, 3]],
    [304, [30, 2], { prepare: low }],
    [305, [50, 20, 2], { seconds: 0.1 }],
    [305, [50, 20, 2], { seconds: 0.1, times: 2 }],
];
test("x", () => {
    for (const [id, param, how] of C) console.log(id, JSON.stringify(release(game(), id, { param, ...how })));
});
