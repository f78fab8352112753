import { afterAll, beforeAll, expect, test } from "vitest";
import { SkillInforVO } from "../../../src/config/hero/SkillInforVO";
import { Lang } from "../../../src/config/Lang";

const row = {
    id: 120,
    name: "火雨",
    des: "伤害###0%<br>持续###1秒",
    param_list: "100&3;150&4;200&5",
    cooldown: 8,
    range: 90,
    range_type: 2,
};

beforeAll(() =>
    Lang.save([
        { id: 218, content: "法力###0" },
        { id: 219, content: "冷却###0秒" },
        { id: 220, content: "范围：" },
        { id: 221, content: "目标：" },
        { id: 222, content: "伤害：" },
        { id: 224, content: "无视物防" },
        { id: 225, content: "必中" },
        { id: 227, content: "###0像素" },
        { id: 104, content: "士兵&英雄" },
        { id: 223, content: "物理&法术" },
        { id: 226, content: "目标&指定&自身&目标周围&全体" },
    ]),
);
afterAll(() => Lang.save([]));

test.each([
    { level: 0, des: "伤害100%\n持续3秒" },
    { level: 1, des: "伤害100%\n持续3秒" },
    { level: 3, des: "伤害200%\n持续5秒" },
    { level: 7, des: "伤害200%\n持续5秒" },
])("at level $level it says $des", ({ level, des }) => {
    expect(new SkillInforVO(row).replaceDes(level)).toBe(des);
});

test.each([
    { case: "only what it has", change: {}, lines: ["冷却8秒", "范围：90像素（自身）"] },
    { case: "no cost of a lord's skill", change: { id: 301, mana: 5, range_type: 4 }, lines: ["冷却8秒", "范围：全体"] },
    {
        case: "everything",
        change: { mana: 5, unit: "0&1", hurt_list: "0&1&1&0" },
        lines: ["法力5", "冷却8秒", "范围：90像素（自身）", "目标：士兵、英雄", "伤害：物理◆无视物防◆必中"],
    },
])("its tip lists $case", ({ change, lines }) => {
    expect(new SkillInforVO({ ...row, ...change }).extraDes.split("\n")).toEqual(lines);
});
