import { units } from "../units";

/** Units that are summoned, escorted, chased or raised. */
// biome-ignore format: one unit a line
export const { role, role_skin } = units([
    { id: 130, name: "降魔金刚", main: "power", range: 55, blunt: true, des: "张鲁请来的三尊铜人，到点就走。" },
    { id: 131, name: "饕餮", main: "power", range: 70, cry: "beast", des: "镜子里爬出来的，见谁咬谁，胃口随主公。" },
    { id: 132, name: "覆海蛟", main: "power", range: 65, type: 1, skill: 226, des: "船底下住着的，打它一下，溅你一身。" },
    { id: 133, name: "海贼", main: "agility", range: 45, des: "十六个人排得整整齐齐，就是没学过排队。" },
    { id: 134, name: "运粮官", main: "wit", range: 40, type: 1, des: "抱着账本往前走，别人打仗他数粮。" },
    { id: 136, name: "哨塔", main: "power", range: 260, bullet: "towerArrow", type: 2, cry: "building", debris: "wood", des: "木头塔一座，箭自己会飞出去。" },
    { id: 140, name: "肥羊", main: "power", range: 1, cry: "beast", debris: "wool", des: "肥，跑得快，叫得委屈。" },
    { id: 141, name: "望楼", main: "power", range: 1, type: 2, cry: "building", debris: "stones", des: "望得远，站得高，就怕锤子。" },
    { id: 142, name: "镖车", main: "power", range: 1, type: 2, cry: "building", debris: "coins", des: "一车铜钱，走过去就不是你的了。" },
    { id: 187, name: "宝箱怪", main: "power", range: 1, type: 2, cry: "building", debris: "coins", des: "装着宝贝的箱子，长了腿，不肯开。" },
    { id: 189, name: "骷髅帮工", main: "power", range: 45, cry: "bones", blunt: true, debris: "bones", des: "昨天还是对面的，今天领这边的工钱。" },
    { id: 222, name: "火蛇", main: "wit", range: 140, bullet: "fireBall", cry: "beast", des: "小小一条，一碰就没，没之前一直咬。" },
]);
