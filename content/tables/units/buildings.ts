import { units } from "../units";

/** Buildings on the enemy's side of the field. */
// biome-ignore format: one unit a line
export const { role, role_skin } = units([
    { id: 213, name: "敌营", main: "power", range: 1, type: 2, cry: "building", debris: "wood", des: "不停往外出人，拆了才消停。" },
    { id: 214, name: "愈塔", main: "wit", range: 1, type: 2, cry: "building", debris: "wood", des: "旁边的人打不死，先拆它。" },
    { id: 215, name: "火塔", main: "wit", range: 320, bullet: "towerFire", type: 2, cry: "building", debris: "wood", des: "往你人堆里扔火，火会接着烧。" },
    { id: 216, name: "强塔", main: "power", range: 1, type: 2, cry: "building", debris: "stones", des: "它旁边的敌人手劲特别大。" },
    { id: 217, name: "弱塔", main: "wit", range: 1, type: 2, cry: "building", debris: "stones", des: "你的人走近它，手就软。" },
    { id: 218, name: "箭塔", main: "agility", range: 340, bullet: "towerArrow", type: 2, cry: "building", debris: "wood", des: "一次一支箭，从来不误饭点。" },
    { id: 219, name: "刺阵", main: "power", range: 1, type: 2, cry: "building", debris: "stones", des: "站近了就扎脚，派射得远的去拆。" },
    { id: 220, name: "修缮堂", main: "power", range: 1, type: 2, cry: "building", debris: "wood", des: "工匠从这里出来，拆一边补一边。" },
    { id: 221, name: "工匠", main: "power", range: 40, blunt: true, des: "不打人，只修房子，锤子敲得飞快。" },
]);
