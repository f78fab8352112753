import { units } from "../units";

/** The staff of the tower. */
// biome-ignore format: one unit a line
export const { role, role_skin } = units([
    { id: 320, name: "骷髅兵", main: "power", range: 45, cry: "bones", blunt: true, debris: "bones", des: "最近瘦了不少。" },
    { id: 321, name: "青面小鬼", main: "agility", range: 40, cry: "ghost", des: "专咬脚脖子。" },
    { id: 322, name: "无常", main: "wit", range: 200, bullet: "spirit", skill: 225, cry: "ghost", des: "名单上有你，鬼脸给你送到。" },
    { id: 323, name: "牛头", main: "power", range: 55, skill: 230, cry: "bones", debris: "bones", des: "塔里看门的，没有条子不让进。" },
    { id: 324, name: "骷髅弓手", main: "agility", range: 215, bullet: "arrow", skill: 210, cry: "bones", debris: "bones", des: "拿自己的肋骨当箭射。" },
    { id: 325, name: "孟婆", main: "wit", range: 190, bullet: "herbs", skill: 216, cry: "ghost", des: "一碗汤下去，刚才的伤全忘了。" },
]);
