import { units } from "../units";

/** Pets, and the one that a whole server fights. */
// biome-ignore format: one unit a line
export const { role, role_skin } = units([
    { id: 180, name: "青龙", main: "wit", range: 190, bullet: "breath", type: 1, skill: 901, cry: "beast", des: "东边来的，云里打个喷嚏就是一道雷。" },
    { id: 181, name: "白虎", main: "power", range: 60, type: 1, skill: 902, cry: "beast", des: "西边来的，吼一声大家都站直。" },
    { id: 182, name: "朱雀", main: "agility", range: 200, bullet: "feather", type: 1, skill: 903, cry: "beast", des: "南边来的，羽毛掉哪儿哪儿着火。" },
    { id: 183, name: "玄武", main: "power", range: 60, type: 1, skill: 904, cry: "beast", des: "北边来的，慢，可是谁也敲不动。" },
    { id: 184, name: "麒麟", main: "wit", range: 65, type: 1, skill: 905, cry: "beast", des: "踩着祥云，对跑得快的特别凶。" },
    { id: 185, name: "白泽", main: "wit", range: 200, bullet: "spirit", type: 1, skill: 906, cry: "beast", des: "什么都懂，还会顺手给大家治伤。" },
    { id: 186, name: "穷奇", main: "power", range: 60, type: 1, skill: 907, cry: "beast", des: "咬一口是赌，有时一口，有时三口。" },
    { id: 188, name: "蚩尤", main: "power", range: 110, type: 2, skill: 903, cry: "beast", des: "全城一起打也要打几天的大家伙。" },
]);
