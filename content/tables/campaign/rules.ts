/*
 * Two tables of plain text, looked up by id: what is announced at an event of a battle, and the
 * conditions for its stars. The rows hold wording only.
 */
import type { Tables } from "../../../src/config/Tables";

/** Events of a battle; the texts of those up to 199 are spoken by its boss. */
export const mission_event: Tables["mission_event"] = [
    { id: 100, des: "我还有人！都给我出来！" },
    { id: 101, des: "点火！……风别往我这边吹！" },
    { id: 102, des: "石头管够，接着！" },
    { id: 200, des: "下雨了，路滑，谁都走不快。" },
    { id: 201, des: "下雪了，站久了要冻住。" },
    { id: 202, des: "起风了，站都站不稳！" },
    { id: 203, des: "沙子来了，闭眼！" },
];

/**
 * ###0 marks the gap for a value. In 9 and 10 it stands where the sentence needs a word for what a
 * hero is good at; elsewhere it reads as a number.
 */
export const mission_star: Tables["mission_star"] = [
    { id: 1, des: "###0秒内打赢" },
    { id: 2, des: "采到###0木头" },
    { id: 3, des: "采到###0矿石" },
    { id: 4, des: "打赢就行" },
    { id: 5, des: "打赢就行" },
    { id: 6, des: "不练近战兵" },
    { id: 7, des: "不练远程兵" },
    { id: 8, des: "练出###0个兵" },
    { id: 9, des: "不派###0见长的武将" },
    { id: 10, des: "只派###0见长的武将" },
    { id: 11, des: "最多派###0位武将" },
    { id: 12, des: "用###0次道具" },
    { id: 13, des: "武将一个也不倒" },
    { id: 14, des: "不放武将技能" },
    { id: 15, des: "一个兵也不练" },
    { id: 16, des: "不用道具" },
    { id: 17, des: "不用谋略" },
    { id: 18, des: "放###0次武将技能" },
    { id: 19, des: "用###0次谋略" },
    { id: 20, des: "打完还站着###0个自己人" },
];
