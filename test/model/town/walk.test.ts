/*
 * Checks the shortest ways between numbered places and the scatter of random walks over the
 * square, with the singletons forgotten before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { forgetAll } from "../../../src/engine/single";
import { PathProxy } from "../../../src/model/town/walk/PathProxy";

beforeEach(forgetAll);

test.each([
    [0, 1, 6, 11, 20, 22, 24],
    [0, 1, 6, 13, 15, 16, 17, 18],
    [23, 9, 8, 6, 13, 15, 16, 17, 10],
    [7, 6, 13, 14],
    [10, 17, 16, 15, 13, 11, 12],
    [12, 11, 13, 15, 16, 19],
    [14, 13, 11, 20, 22, 24],
    [21, 20, 11, 13, 14],
])("the shortest way from %i", (...way) => {
    expect(PathProxy.instance.findPathData(way[0], way[way.length - 1])?.paths).toEqual(way);
});

test("people cross the square each in his own way", () => {
    const onSquare = new Set<string>();
    for (let i = 0; i < 200; i++) {
        const way = PathProxy.instance.randPaths;
        expect(way[0]).not.toEqual(way[way.length - 1]);
        // A fractional x marks a point scattered on the square, within 33 of its centre; 200 walks
        // must give more than ten different ones.
        for (const { x, y } of way) if (!Number.isInteger(x) && Math.hypot(x - 648, y - 285) <= 33) onSquare.add(`${x},${y}`);
    }
    expect(onSquare.size).toBeGreaterThan(10);
});
