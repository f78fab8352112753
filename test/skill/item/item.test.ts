import { test, vi } from "vitest";
import { SkillManager } from "../../../src/battle/manager/SkillManager";
import { fieldForAll, release } from "../release";

const game = fieldForAll();
const low = (f: any) => {
    f.units.owner.vo.curHP.setv(20000);
    vi.spyOn(SkillManager.prototype, "heroChoose", "get").mockReturnValue({
        initilize(this: unknown, callback: any, owner: unknown) {
            callback.call(owner, f.units.owner);
        },
        destroy() {},
    } as never);
};
const C: [number, number[], object?][] = [
    [501, [2, 3]],
    [502, [400]],
    [503, [400]],
    [504, [3, 2], { seconds: 9 }],
    [505, [60, 2]],
    [506, [2]],
    [507, [100]],
    [508, [5, 3]],
    [509, [2]],
    [510, [2, 5, 3], { seconds: 4.5 }],
    [511, [5]],
    [512, [3]],
    [513, [5, 2]],
    [514, [0]],
    [515, [0]],
    [516, [3]],
    [517, [7], { seconds: 0.1 }],
    [518, [100, 10], { aim: [700, 250] }],
];
test("x", () => {
    for (const [id, param, how] of C) console.log(id, JSON.stringify(release(game(), id, { param, prepare: low, ...how })));
    vi.restoreAllMocks();
});
