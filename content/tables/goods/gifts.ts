import { gifts } from "../boxes";
import { goods } from "../cells";
import { gearBox } from "../goodIds";

/** Buns and purses, and the present that each tenth level opens: the next one lies inside. */
// biome-ignore format: one gift a line
export const { good, reward } = gifts([
    { id: 1501, name: "肉包子", quality: 2, gift: goods("ENERGY", 20), gain: "签到、每日宝箱", des: "手里有几个吃几个，每个加20精力。" },
    { id: 1502, name: "羊肉汤", quality: 3, gift: goods("ENERGY", 60), gain: "在线礼、签到、成就", des: "锅里有几碗喝几碗，每碗加60精力。" },
    { id: 1503, name: "小钱袋", quality: 2, gift: goods("GOLD", 10000), gain: "签到、悬赏", des: "倒出来1万铜钱，有几袋倒几袋。" },
    { id: 1504, name: "大钱箱", quality: 4, gift: goods("GOLD", 100000), gain: "排名奖励、成就", des: "倒出来10万铜钱，记得叫人来抬。" },
    { id: 1511, name: "10级贺礼", quality: 1, level: 10, max: 1, gift: goods(1512, 1, "GOLD", 20000, "BIG_JAR", 3, "TRAIN_ORDER", 10), gain: "任务，打赢第一层", des: "主公10级能拆，里面还套着下一份。" },
    { id: 1512, name: "20级贺礼", quality: 1, level: 20, max: 1, gift: goods(1513, 1, "GOLD", 40000, "BIG_JAR", 8, "GEM_BAG", 1, gearBox(2), 1), gain: "拆10级贺礼", des: "主公20级能拆，绸带系了九个结。" },
    { id: 1513, name: "30级贺礼", quality: 2, level: 30, max: 1, gift: goods(1514, 1, "GOLD", 80000, "OLD_JAR", 1, "TOKENS_0", 1, gearBox(3), 1), gain: "拆20级贺礼", des: "主公30级能拆，垫的稻草是廖化编的。" },
    { id: 1514, name: "40级贺礼", quality: 2, level: 40, max: 1, gift: goods(1515, 1, "GOLD", 120000, "OLD_JAR", 2, "DARK_IRON", 30, "QI_PILL", 20), gain: "拆30级贺礼", des: "主公40级能拆，全是街坊凑的份子。" },
    { id: 1515, name: "50级贺礼", quality: 3, level: 50, max: 1, gift: goods(1516, 1, "GOLD", 180000, "OLD_JAR", 4, "PEARL", 10, gearBox(4), 1), gain: "拆40级贺礼", des: "主公50级能拆，判官也随了礼，写错了名字。" },
    { id: 1516, name: "60级贺礼", quality: 3, level: 60, max: 1, gift: goods(1517, 1, "GOLD", 250000, "OLD_JAR", 6, "TOKENS_1", 1, "WIND_CRYSTAL", 10), gain: "拆50级贺礼", des: "主公60级能拆，盒子比你的枕头还大。" },
    { id: 1517, name: "70级贺礼", quality: 4, level: 70, max: 1, gift: goods(1518, 1, "GOLD", 350000, "GREAT_JAR", 1, "GEM_CASE", 1, gearBox(5), 1), gain: "拆60级贺礼", des: "主公70级能拆，送礼的排到了城门口。" },
    { id: 1518, name: "80级贺礼", quality: 4, level: 80, max: 1, gift: goods(1519, 1, "GOLD", 500000, "GREAT_JAR", 1, "TOKENS_1", 2, "INSCRIPTION", 15), gain: "拆70级贺礼", des: "主公80级能拆，为搬它拆了半扇门。" },
    { id: 1519, name: "90级贺礼", quality: 5, level: 90, max: 1, gift: goods(1520, 1, "GOLD", 700000, "GREAT_JAR", 2, "OFFICE_SEAL", 30, gearBox(6), 1), gain: "拆80级贺礼", des: "主公90级能拆，晃一晃能听见回声。" },
    { id: 1520, name: "100级贺礼", quality: 5, level: 100, max: 1, gift: goods("INGOT", 1000, "GOLD", 1000000, "GREAT_JAR", 3, "TOKENS_2", 2, "GEM_TREASURE", 1), gain: "拆90级贺礼", des: "主公100级能拆，最后一份，也最沉。" },
]);
