/*
 * Builds the table of VIP levels with their gifts, and the table of privileges that grow with the
 * level. Two privilege texts quote an affection threshold looked up in `npc_feel`, so they follow
 * the town's data instead of repeating its numbers. The lookup runs while the module loads:
 * `npc_feel` must be filled by then, and a missing diviner row stops the loading with an error.
 */
import { Favour, Npc } from "../../../src/config/ids/Npc";
import type { Vip_Func_Infor_VORow } from "../../../src/config/pay/Vip_Func_Infor_VO";
import type { VipInforVORow } from "../../../src/config/pay/VipInforVO";
import { BASE, goods, rewarded } from "../cells";
import { npc_feel } from "../town/npc";

/** A day's tasks bring about 140 points, so level 4 takes a month without paying. */
const LEVELS: [need: number, gift: string][] = [
    [100, goods("INGOT", 50, "BUN", 2, "GOLD", 20000)],
    [500, goods("INGOT", 80, "BIG_JAR", 5, "TRAIN_ORDER", 20)],
    [1500, goods("INGOT", 120, "TICKET", 1, "GOLD", 50000)],
    [3500, goods("INGOT", 180, "OLD_JAR", 2, "SOUP", 1, "FORGE_STONE", 5)],
    [7500, goods("INGOT", 250, "TICKET", 2, "SILK", 20, "GOLD", 100000)],
    [15000, goods("INGOT", 350, "OLD_JAR", 5, "GEM_CASE", 1, "SILK", 30)],
    [30000, goods("INGOT", 500, "TICKET", 5, "SILK", 50, "CASH_BOX", 3)],
    [60000, goods("INGOT", 800, "GREAT_JAR", 1, "SILK", 80, "GEM_CASE", 2)],
    [120000, goods("INGOT", 1200, "GREAT_JAR", 2, "SILK", 120, "GEM_CASE", 3)],
    [200000, goods("INGOT", 2000, "GREAT_JAR", 5, "SILK", 200, "GEM_TREASURE", 1)],
];

/**
 * Levels are numbered by position, from 1 for a need of 100 to 10 for 200000, so `LEVELS` has to
 * stay in rising order. An eleventh level would also need an eleventh value in each entry of
 * `FUNCTIONS`.
 */
export const [vip, reward] = rewarded<VipInforVORow>(
    BASE.vip,
    LEVELS.map(([need, gift], index) => ({ id: index + 1, need, gift, open: 1 })),
);

/** The diviner's affection that brings this luck at all. */
const luckyFrom = (favour: Favour): number => npc_feel.find(row => row.npc_id === Npc.DIVINER && row.func_type === favour)!.need_feel;

/** By function: its value at levels 1 to 10, title and text. */
const FUNCTIONS: [id: number, values: string, title: string, des: string][] = [
    [1, "1&1&1&1&1&1&1&1&1&1", "自动采集", "打仗时自己去砍树挖矿"],
    [100, "1&1&2&2&3&3&4&4&5&5", "多补精力", "每天多买###0次精力"],
    [101, "2&4&6&8&10&12&14&16&18&20", "经验加成", "打仗和扫荡经验加###0%"],
    [102, "0&1&1&2&2&3&3&4&4&5", "多斗几场", "每天多斗鸟###0场"],
    [104, "0&1&1&2&2&3&3&4&4&5", "铺子加货", "管半仙的铺子多摆###0样"],
    [105, "0&0&1&1&2&2&2&3&3&3", "多押几趟", "每天多押镖###0趟"],
    [106, "1&1&2&2&3&3&4&4&5&5", "多换几车", "押镖多换###0次"],
    [107, "0&0&1&1&1&2&2&2&3&3", "手气", `管半仙好感到${luckyFrom(Favour.LUCKY_DRAWS)}，抽签撞大运的机会加###0%`],
    [108, "0&1&2&3&4&5&6&7&8&10", "卦气", `管半仙好感到${luckyFrom(Favour.LUCKY_TOKENS)}，算卦信物翻倍的机会加###0%`],
    [109, "0&0&5&5&5&10&10&10&15&15", "邻里情分", "众生委托少交###0%"],
    [110, "0&0&1&1&1&2&2&2&3&3", "榜单加宽", "悬赏榜多贴###0张"],
    [201, "0&1&1&1&2&2&2&3&3&3", "轻装伏击", "伏击战省###0点精力"],
    [202, "0&0&0&1&1&1&1&2&2&2", "再辩一场", "舌战群儒多###0次"],
    [203, "0&1&1&2&2&3&3&4&4&5", "多战几场", "每天多对决###0场"],
    [204, "0&1&1&1&2&2&2&3&3&3", "换换对手", "点将台多换###0次"],
    [205, "1&1&2&2&3&3&4&4&5&5", "多开几里", "远航多###0步"],
    [206, "1&2&3&4&5&6&7&8&9&10", "多挖几格", "地下城多###0步"],
    [207, "0&0&1&1&1&1&2&2&2&2", "再采一趟", "圣灵岛多###0次"],
    [208, "0&0&0&1&1&1&1&2&2&2", "再访四灵", "四灵遗迹多###0次"],
    [209, "0&0&0&0&1&1&1&1&2&2", "再照一回", "镜像台多###0次"],
    [210, "10&20&30&40&50&60&70&80&90&100", "大背包", "装备包多###0格"],
    [211, "0&0&1&1&1&1&2&2&2&2", "青石坛", "青石坛每天多开###0次"],
    [212, "0&0&0&0&1&1&1&1&2&2", "白玉坛", "白玉坛每天多开###0次"],
    [213, "0&0&0&0&0&0&1&1&1&2", "金顶坛", "金顶坛每天多开###0次"],
    [216, "0&0&1&1&1&1&1&2&2&2", "再劫一车", "劫镖车多###0次"],
    [217, "0&0&0&1&1&1&1&1&2&2", "再练一场", "百炼场和烈风之地多###0次"],
    [219, "0&0&1&1&1&1&2&2&2&2", "再试一次", "宠灵试炼多###0次"],
];

/**
 * Ids are written out here, not counted, so entries can move without being renumbered. The value
 * for a level is found by its place in `arg_list`: for 107, "0&0&1&1&1&2&2&2&3&3", level 6 has 2.
 * Apart from id 1, the texts keep ###0 where the number belongs; nothing here fills it in.
 */
export const vip_func: Vip_Func_Infor_VORow[] = FUNCTIONS.map(([id, arg_list, title, des]) => ({ id, arg_list, title, des }));
