import { units } from "../units";

/** Common enemies of all armies; for each there is a troop that is strong against it. */
// biome-ignore format: one unit a line
export const { role, role_skin } = units([
    { id: 230, name: "溃兵", main: "power", range: 45, des: "什么也不会，就是人多。" },
    { id: 231, name: "轻骑", main: "agility", range: 55, favour: 103, des: "绕过前排找弓兵。枪兵往前一站就停。" },
    { id: 232, name: "重盾", main: "power", range: 40, skill: 219, des: "会走的墙，走得很慢。弩兵敲得开。" },
    { id: 233, name: "神射", main: "agility", range: 220, bullet: "arrow", skill: 210, des: "射得比你远。盾兵顶上去就没事。" },
    { id: 234, name: "妖道", main: "wit", range: 200, bullet: "spirit", skill: 215, favour: 104, des: "盾牌挡不住他的法术，骑兵一到就散。" },
    { id: 235, name: "力士", main: "power", range: 50, skill: 209, favour: 101, des: "轻兵一把扔出去。陷阵兵按得住他。" },
    { id: 236, name: "投石车", main: "power", range: 320, bullet: "boulder", type: 2, cry: "building", debris: "wood", des: "石头落地砸一圈。锦帆贼最会摸它。" },
    { id: 237, name: "刺客", main: "agility", range: 45, skill: 206, favour: 112, des: "绕过所有人去找军医。藤甲兵专等他。" },
    { id: 238, name: "敌军医", main: "wit", range: 190, bullet: "herbs", skill: 216, cry: "woman", des: "你打多少她补多少。派西凉铁骑去找她。" },
    { id: 239, name: "抢粮贼", main: "agility", range: 40, favour: 109, des: "直奔樵夫的粮袋。刀兵一抓一个准。" },
]);
