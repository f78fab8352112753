import { expect, test } from "vitest";
import { FeelAttData } from "../../../src/config/hero/FeelAttData";
import { SkinInforVO } from "../../../src/config/hero/SkinInforVO";
import { TrainInforVO } from "../../../src/config/hero/TrainInforVO";

const skin = { id: 1, frame: 3, width: 40, height: 61, scale: 1.5 };

test.each([
    { case: "a melee skin sees at least 120", range: 30, bullet_id: 0, reach: 45, sight: 120 },
    { case: "a long melee skin sees twice its reach", range: 60, bullet_id: 0, reach: 90, sight: 180 },
    { case: "a ranged skin sees as far as it shoots", range: 100, bullet_id: 2, reach: 150, sight: 150 },
])("$case", ({ range, bullet_id, reach, sight }) => {
    expect(new SkinInforVO({ ...skin, range, bullet_id })).toMatchObject({ range: reach, eyeRange: sight, width: 60, height: 91 });
});

test("debris names its pieces and explosions", () => {
    expect(new SkinInforVO({ ...skin, range: 1, boom: "0&4&5" }).boom).toEqual({ num: 0, list: [4, 5] });
});

test.each([
    { level: 0, des: "加10+1%" },
    { level: 2, des: "加20+2%" },
])("training at level $level: $des", ({ level, des }) => {
    const lists = { dot_list: "1&2", need_list: "1&1;2&2", att_fix_list: "10&20", att_per_list: "1&2" };
    expect(new TrainInforVO({ id: 1, role_id: 2, func_arg: 4, des: "加###0", ...lists }).replaceDes(level)).toBe(des);
});

const hero = (mainAtt: number) => ({ baseInfo: { type: 1, mainAtt }, skinInfo: { isFar: true } });
const soldier = (isFar: boolean) => ({ baseInfo: { type: 0, mainAtt: 0 }, skinInfo: { isFar } });
const units = [hero(0), hero(1), hero(2), soldier(false), soldier(true)];

test.each([
    { kind: 1, right: [0, 1, 2] },
    { kind: 3, right: [1] },
    { kind: 5, right: [] },
    { kind: 6, right: [3] },
    { kind: 7, right: [4] },
])("affection of kind $kind strengthens the units $right", ({ kind, right }) => {
    const bonus = new FeelAttData(`${kind}&4&10&1`);
    expect(units.flatMap((vo, index) => (bonus.isRightUnit({ vo }) ? [index] : []))).toEqual(right);
});
