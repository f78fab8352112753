import type { TaskInforVORow } from "../../../src/config/progress/TaskInforVO";
import { BASE, goods } from "../cells";
import { round } from "../curves";
import { arrowTo } from "../guide";

interface Step {
    /** Saves refer to tasks by id, so one that is inserted between others needs an id of its own, from 500 on. */
    id?: number;
    kind: number;
    arg?: number;
    des: string;
    button: string;
    tip?: string;
    /** An additional reward. */
    gift?: string;
}

const floor = (arg: number, tip?: string, gift?: string): Step => ({
    kind: 1,
    arg,
    des: `打赢幽冥塔第${arg}层`,
    button: "btnHell",
    tip,
    gift,
});
const win = (arg: number, name: string, tip?: string): Step => ({
    kind: 20,
    arg,
    // "打下下邳" would stumble
    des: `${name.startsWith("下") ? "攻占" : "打下"}${name}`,
    button: "btnWorld",
    tip,
});
const first = (kind: number, des: string, button: string, tip?: string, gift?: string): Step => ({ kind, des, button, tip, gift });

/** Tasks of the first weeks: fights, and one visit to each new building. */
const START: Step[] = [
    floor(1, "点幽冥塔，箭雨对着人堆放。", goods(1511, 1)),
    win(101, "桃园后墙", "世界地图开了，从涿县打起。"),
    floor(2, "先去军营给周仓穿上装备，再闯塔。"),
    win(102, "张家粮仓", "抢粮贼专追砍柴的，练几个刀兵。"),
    floor(3, "后排全是弓手，先炸他们。"),
    first(3, "去酒馆街找管半仙", "btnTavern", "头一次十连，准有大将来投。", goods("TICKET", 8)),
    win(103, "三岔口", "神射射得远，让盾兵顶在前头。"),
    floor(4, "人多势众，五位都带上。"),
    first(11, "给武将的兵练1级", "btnBarrack", "军营里点小兵，花训练点。"),
    win(104, "涿县", "程远志要放大招，留着技能。"),
    floor(5, "邢道荣口气大，先把兵练好。"),
    win(105, "中牟小路", "陈宫在这条路上，赢了能劝他入伙。"),
    floor(6, "人墙有三层，大招先砸中间。"),
    first(4, "在杂货铺买1样东西", "btnMarket", "集市街找糜掌柜，买完装进锦囊。"),
    win(106, "晒谷场", "抢粮贼成群来，多练几个刀兵。"),
    first(6, "领1个每日宝箱", "btnWork", "做几件日常，积分够了开箱。"),
    floor(7),
    win(107, "马市"),
    win(108, "范阳"),
    floor(8),
    floor(9),
    first(8, "领1份悬赏", "btnWanted", "先接榜，再去办。"),
    win(203, "巨鹿"),
    floor(10),
    first(12, "去舌战群儒答题", "btnFuben", "每天十道题，答对多赏得多。"),
    first(5, "给武将的技能升1级", "btnBarrack", "名士手稿从舌战群儒来。"),
    floor(11, undefined, goods("SOCKET_JADE", 3)),
    first(2, "学1个主公天赋", "btnMansion", "主公升级就有天赋点。"),
    floor(12),
    first(14, "去点将台出战1次", "btnFuben", "打赢台上的将军，拿他的信物。"),
    win(206, "下曲阳"),
    first(13, "领1个成就", "btnHonor"),
    floor(13),
    first(7, "抓1次鸟", "btnTavern", "酒馆街找左鸟叔，带上鸟饵。", goods("HONEY", 3)),
    first(9, "给鸟升1级", "btnTavern", "鸟吃百花蜜长本事。"),
    win(210, "广宗"),
    floor(15),
    first(17, "镶1颗宝石", "btnBarrack", "装备的部位上先打孔。"),
    win(303, "新安"),
    floor(19),
    first(16, "押1趟镖", "btnMarket", "集市街找裴镖头，门客去跑。"),
    win(306, "偃师"),
    floor(23),
    first(19, "给武将练1层内功", "btnBarrack", "聚气丹从圣灵岛来。"),
    win(310, "洛阳"),
    floor(28),
    first(18, "给部位升1次品质", "btnBarrack", "玄铁从镖车上来。"),
];

/** Later, tasks alternate between towns and floors of the tower. */
const TOWNS: [mission: number, name: string][] = [
    [403, "荥阳"],
    [406, "汜水关"],
    [410, "虎牢关"],
    [503, "小沛"],
    [506, "寿春"],
    [510, "下邳"],
    [603, "白马"],
    [606, "延津"],
    [610, "官渡"],
    [703, "零陵"],
    [706, "水镜庄"],
    [710, "新野"],
    [803, "江陵"],
    [806, "夏口"],
    [810, "赤壁"],
    [903, "柴桑"],
    [906, "曲阿"],
    [910, "吴郡"],
    [1003, "渭南"],
    [1006, "渭口"],
    [1010, "潼关"],
    [1103, "子午谷"],
    [1106, "汉中"],
    [1110, "定军山"],
    [1203, "五溪"],
    [1206, "八纳洞"],
    [1210, "三江城"],
    [1303, "望乡台"],
    [1306, "五丈原"],
    [1310, "酆都"],
];

/** Tasks for new buildings, by the index of the town before. */
const HOUSES: Record<number, Step> = {
    4: first(10, "打开武将图鉴", "btnConsult"),
    6: first(15, "精炼1次装备", "btnBarrack", "磨石去军团商店换。"),
};

const later = TOWNS.flatMap(([mission, name], index) => {
    return [win(mission, name), floor(33 + 3 * index), HOUSES[index] ?? []].flat();
});

/** The last task only ends the chain and is never shown. */
const steps: Step[] = [...START, ...later, floor(120)];

let counted = 0;
const ids = steps.map(({ id }) => id ?? ++counted);

export const task: TaskInforVORow[] = steps.map(({ kind, arg = 0, des, button, tip }, index) => ({
    id: ids[index],
    next_id: ids[index + 1] ?? 0,
    func_type: kind,
    func_arg: arg,
    reward: BASE.task + ids[index],
    des,
    guide: arrowTo(button),
    tip,
}));

/** Every third task gives premium currency, the others gold; all give experience jars for heroes. */
export const reward = steps.map(({ gift }, index) => {
    const gold = goods("GOLD", round(1500 + 900 * index + 12 * index * index));
    const jars = index < 20 ? goods("JAR", 3 + index) : goods("BIG_JAR", Math.floor(index / 8));
    return { id: BASE.task + ids[index], list: [index % 3 === 2 ? goods("INGOT", 10) : gold, jars, gift ?? []].flat().join("|") };
});
