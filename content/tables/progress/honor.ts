/*
 * Expands a short list of deeds into one achievement for each count to be reached, and splits off
 * their rewards. `rows` walks through `DEEDS` in order, numbers the steps within each tab and
 * chains the steps of a deed by `open`; `rewarded` then turns the gifts into reward rows. Because
 * saves hold these ids, the order of the deeds and the number of their steps are part of the saved
 * format.
 */
import type { HonorInforVORow } from "../../../src/config/progress/HonorInforVO";
import { BASE, goods, rewarded } from "../cells";
import type { GoodName } from "../goodIds";

interface Deed {
    /** Saves refer to achievements by id, so one that is inserted between others needs an id of its own, from 150 on in its tab. */
    id?: number;
    /** What is counted, see HonorInforVORow; the hundreds digit is the tab. */
    kind: number;
    /**
     * Narrows down what is counted and tells deeds of the same kind apart: kind 200 appears with
     * 4, 6 and 10 for the stars of the heroes.
     */
    arg?: number;
    name: string;
    /** ### stands for the count. */
    des: string;
    /** The counts at which an achievement is reached; each is a row of its own. */
    steps: number[];
    /** A good that is given besides the premium currency. */
    gift: GoodName;
}

/**
 * Ids are counted through each tab, so a further step for an existing deed moves all counted ids
 * after it in that tab. A fifth step for the first deed would take 105, which now belongs to the
 * second.
 */
const DEEDS: Deed[] = [
    { kind: 100, name: "送礼", des: "给武将送###次礼", steps: [5, 30, 100, 300], gift: "GIFT_BASKET" },
    { kind: 101, name: "任命", des: "任命###次太守", steps: [1, 10, 30], gift: "APPOINTMENT" },
    { kind: 102, name: "收税", des: "收###次税", steps: [5, 50, 200, 600], gift: "TAX_ORDER" },
    { kind: 103, name: "抓鸟", des: "抓###次鸟", steps: [5, 50, 200], gift: "BAIT" },
    { kind: 104, name: "走镖", des: "押###趟镖", steps: [3, 30, 150], gift: "TICKET" },
    { kind: 105, name: "十连", des: "抽###次十连", steps: [1, 5, 20, 50], gift: "OMEN" },
    { kind: 106, name: "聚宝", des: "一共得到###金锭", steps: [3000, 10000, 50000], gift: "CASH_BOX" },
    { kind: 200, arg: 4, name: "四星军", des: "有###位4星武将", steps: [1, 5, 15], gift: "TOKENS_0" },
    { kind: 200, arg: 6, name: "六星军", des: "有###位6星武将", steps: [1, 5, 15], gift: "TOKENS_1" },
    { kind: 200, arg: 10, name: "十星军", des: "有###位10星武将", steps: [1, 5], gift: "TOKENS_2" },
    { kind: 201, arg: 100, name: "酒馆常客", des: "和杜三娘的好感到###", steps: [200, 2500], gift: "TREASURE_CHICKEN" },
    { kind: 201, arg: 102, name: "半仙知己", des: "和管半仙的好感到###", steps: [200, 4000], gift: "TREASURE_CHICKEN" },
    { kind: 201, arg: 200, name: "贵客", des: "和糜掌柜的好感到###", steps: [400, 5000], gift: "TREASURE_CHICKEN" },
    { kind: 202, name: "步步高升", des: "主公升到###级", steps: [10, 20, 30, 50, 70, 100, 130, 170], gift: "SOUP" },
    { kind: 203, name: "天赋", des: "天赋升###级", steps: [1, 30, 100], gift: "FORGET_SOUP" },
    { kind: 204, name: "打铁", des: "强化###次", steps: [10, 100, 500], gift: "FORGE_STONE" },
    { kind: 205, name: "玉匠", des: "镶或取###次宝石", steps: [5, 50], gift: "GEM_BAG" },
    { kind: 206, name: "练兵", des: "练兵升###级", steps: [10, 100, 500], gift: "TRAIN_ORDER" },
    { kind: 207, name: "新衣裳", des: "给武将做###套衣裳", steps: [1, 5, 12], gift: "SILK" },
    { kind: 300, name: "胜仗", des: "世界地图上打赢###仗", steps: [10, 100, 500, 2000], gift: "BIG_JAR" },
    { kind: 301, name: "吃亏是福", des: "打输###仗", steps: [1, 10, 50], gift: "RATION" },
    { kind: 302, arg: 108, name: "平范阳", des: "打下范阳", steps: [1], gift: "BIG_JAR" },
    { kind: 302, arg: 210, name: "平广宗", des: "打下广宗", steps: [1], gift: "BIG_JAR" },
    { kind: 302, arg: 410, name: "过虎牢", des: "打下虎牢关", steps: [1], gift: "OLD_JAR" },
    { kind: 302, arg: 810, name: "烧赤壁", des: "打下赤壁", steps: [1], gift: "OLD_JAR" },
    { kind: 302, arg: 1310, name: "到酆都", des: "打下酆都", steps: [1], gift: "GREAT_JAR" },
    { kind: 303, arg: 1, name: "涿县摘星", des: "涿县拿到###颗星", steps: [12, 24], gift: "PURSE" },
    { kind: 303, arg: 5, name: "徐州摘星", des: "徐州拿到###颗星", steps: [15, 30], gift: "CASH_BOX" },
    { kind: 303, arg: 10, name: "潼关摘星", des: "潼关拿到###颗星", steps: [15, 30], gift: "CASH_BOX" },
    { kind: 304, name: "满天星", des: "一共拿到###颗星", steps: [30, 100, 200, 380], gift: "SOUP" },
    { kind: 305, name: "鸟王", des: "斗鸟赢###场", steps: [5, 50, 300], gift: "HONEY" },
    { kind: 306, name: "伏击", des: "伏击战打通###关", steps: [3, 15, 30], gift: "TRAIN_ORDER" },
    { kind: 307, name: "挖到底", des: "地下城探完###层", steps: [3, 15, 30], gift: "GEM_BAG" },
    { kind: 308, name: "捞宝", des: "海上找到###处宝藏", steps: [5, 50, 200], gift: "PEARL" },
    { kind: 309, name: "采药", des: "去###次圣灵岛", steps: [5, 50, 300], gift: "QI_PILL" },
    { kind: 310, name: "访四灵", des: "去###次四灵遗迹", steps: [5, 50, 300], gift: "GROW_FRUIT" },
    { kind: 311, name: "照镜子", des: "去###次镜像台", steps: [5, 50, 300], gift: "TOKENS_0" },
    { kind: 400, name: "大厨", des: "炖###锅鸟", steps: [1, 30], gift: "BEGGARS_CHICKEN" },
    { kind: 401, name: "翻脸", des: "罢免###位太守", steps: [1, 10], gift: "DISMISSAL" },
    { kind: 403, name: "戳脸", des: "在设置里戳自己###下", steps: [10, 100], gift: "SKEWER" },
    { kind: 404, name: "鸟不争气", des: "斗鸟输###场", steps: [3, 30], gift: "MILLET" },
    { kind: 405, arg: 28, name: "回家吃饭", des: "打通家里的电话", steps: [1], gift: "GREAT_JAR" },
    { kind: 405, arg: 22, name: "识破空城", des: "打给空城里的人", steps: [1], gift: "WAR_BOOK" },
    { kind: 407, name: "手黑", des: "开箱子300分以下###次", steps: [1, 5], gift: "PACK_SUPPLY" },
    { kind: 408, name: "慢一步", des: "倒数十秒没派武将，输了###次", steps: [1, 5], gift: "RATION" },
    { kind: 409, name: "街坊熟", des: "和街坊聊###次天", steps: [10, 100, 500], gift: "SKEWER" },
];

/** Battles count the visits to the secret room themselves. */
const SECRET_ROOM = 142;

/**
 * Numerals added to the names of deeds with several steps. The longest deed has eight; a ninth
 * step would show "undefined" in its name.
 */
const COUNT = ["一", "二", "三", "四", "五", "六", "七", "八"];

function rows(): (Omit<HonorInforVORow, "reward"> & { gift: string })[] {
    // The last counted id of each tab.
    const last = new Map<number, number>();
    return DEEDS.flatMap(({ id: own, kind, arg, name, des, steps, gift }) => {
        const tab = Math.floor(kind / 100);
        // The first deed of tab 1 finds no entry and starts at 1 + 100 = 101; its four steps end
        // at 104, so the next deed starts at 105.
        const first = own ?? 1 + (last.get(tab) ?? 100 * tab);
        // A deed with an id of its own leaves the count alone, so that inserting it doesn't move
        // the ids of the others.
        if (!own) last.set(tab, first + steps.length - 1);
        return steps.map((total, step) => {
            const id = first + step;
            // `open` names the step before, and is 0 for the first step, which has none. The gift
            // grows with the step: the first gives 10 INGOT and 1 of the deed's good, the fourth
            // 40 and 7. `replace` with a text pattern changes just the first ###, so `des` may
            // hold one.
            return {
                id,
                open: step && id - 1,
                func_type: kind,
                func_arg: arg === undefined ? undefined : String(arg),
                total,
                name: steps.length > 1 ? `${name}${COUNT[step]}` : name,
                des: des.replace("###", String(total)),
                gift: goods("INGOT", 10 * (step + 1), gift, 2 * step + 1),
            };
        });
    });
}

/**
 * The secret room is added by hand with the fixed id 142. Counted ids of tab 1 now end at 124 and
 * have to stay below it.
 */
export const [honor, reward] = rewarded<HonorInforVORow>(BASE.honor, [
    ...rows(),
    { id: SECRET_ROOM, func_type: 406, total: 5, name: "密室常客", des: "赢密室主人5次", gift: goods("TOKENS_2", 1, "INGOT", 100) },
]);
