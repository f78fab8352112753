import { test } from "vitest";
import { fieldForAll, release } from "../release";

const game = fieldForAll();
const low = (f: any) => f.units.owner.vo.curHP.setv(50000);
const C: [number, number[], object?][] = [
    ...[401, 402, 403, 404, 405, 406, 414, 415, 416, 421].map(id => [id, [50, 10, 5, 2], { times: 3 }] as any),
    [407, [50, 10, 5]],
    [408, [50]],
    [409, [50]],
    [410, [50, 20], { prepare: low }],
    [411, [50, 20, 3]],
    [412, [50, 30, 2], { seconds: 1 }],
    [413, [50, 30, 10]],
    [417, [50]],
    [418, [50]],
    [419, [50]],
    [420, [50, 2, 10], { prepare: low }],
    [422, [50, 150]],
    [423, [1, 150], { seconds: 2.5 }],
    [424, [50, 150, 50, 10, 2]],
    [425, [50, 150, 50, 3]],
    [426, [50, 150]],
    [427, [50, 150, 50, 2]],
    [428, [50, 150, 50, 2]],
    [429, [50, 150, 50, 2]],
    [430, [50, 150, 2]],
];
test("x", () => {
    for (const [id, param, how] of C) console.log(id, JSON.stringify(release(game(), id, { param, ...how })));
    console.log("UNLUCKY");
    for (const [id, param, how] of C) console.log(id, JSON.stringify(release(game(), id, { param, ...how, unlucky: true })));
});
