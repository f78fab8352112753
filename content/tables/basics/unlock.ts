/*
 * Builds the rows for the features that the tower unlocks, each with a gift and a generated guide.
 * FEATURES holds the hand-written data; guide() turns the id, floor and place of a row into one
 * command string, taking the steps inside a window from INSIDE or STREETS. The finished rows go
 * through rewarded(), which yields the unlock and reward tables together. The same id feeds both
 * the row and the dialogue number in its guide, so changing it moves both.
 */
import type { UnlockInforVORow } from "../../../src/config/progress/UnlockInforVO";
import { BASE, goods, rewarded } from "../cells";
import { arrowTo } from "../guide";

/**
 * Read by position when the rows are mapped. Floor and id are both numbers, so swapping them still
 * compiles: [2, 8, ...] means floor 2 and id 8, and not the reverse.
 */
type Feature = [floor: number, id: number, name: string, des: string, place: string, gift: string];

/** Features by the floor of the tower that unlocks them: floor, id, name, text, place (a button, and an NPC or action behind it), gift. */
const FEATURES: Feature[] = [
    [1, 37, "世界地图", "塔外头的天下，一关一关打过去。", "btnWorld", goods("BUN", 2)],
    [2, 8, "练将", "给武将喂酱，吃一坛长一截。", "btnBarrack btnAdd", goods("JAR", 10)],
    [3, 15, "卜卦", "抽一签，看看谁来投奔。", "btnTavern 102", goods("INGOT", 1680)],
    [4, 9, "练兵", "练武将手下的兵，一级一级来。", "btnBarrack btnArmy", goods("TRAIN_ORDER", 20)],
    [5, 1, "锦囊", "打仗时随手能用的小东西。", "btnPack selectGood", goods("RATION", 3)],
    [6, 18, "杂货铺", "糜掌柜卖锦囊里的东西。", "btnMarket 200", goods("GOLD", 5000)],
    [7, 3, "强化", "敲打装备的部位，换装备也不丢。", "btnBarrack btnForge", goods("FORGE_STONE", 5)],
    [8, 23, "手机", "签到、收信、拨号，还能抓羊。", "btnPhone", goods("PURSE", 2)],
    [9, 12, "悬赏", "街坊要什么，交得出就有赏。", "btnWanted", goods("BIG_JAR", 2)],
    [10, 42, "舌战群儒", "十道题，答对越多赏越多。", "btnFuben", goods("MANUSCRIPT", 12)],
    [11, 2, "府邸", "派太守、收税，还能学天赋。", "btnMansion", goods("APPOINTMENT", 3)],
    [12, 41, "点将台", "每天三位将军摆擂，赢信物。", "btnFuben", goods("TOKENS_0", 1)],
    [13, 16, "斗鸟", "抓鸟、养鸟、让它们吵一架。", "btnTavern 103", goods("BAIT", 10)],
    [14, 13, "酒馆", "每天换花样，过了今天没今天的。", "btnTavern 100", goods("TAX_SILVER", 30)],
    [15, 4, "宝石", "镶进装备的部位，攻击体力都涨。", "btnBarrack btnGem", goods(2040, 3)],
    [16, 30, "军团", "叫上朋友，一起捐钱一起打。", "btnUnion", goods("MERIT", 100)],
    [17, 19, "工坊", "开箱子、合宝石、打装备。", "btnMarket 201", goods("COPPER_KEY", 5)],
    [18, 17, "寻宝", "五块宝图拼齐，老丘就开挖。", "btnTavern 104", goods("LAMP_OIL", 6)],
    [19, 20, "押镖", "派门客押货，路上随缘。", "btnMarket 202", goods("TICKET", 1)],
    [20, 31, "宠物", "第六个能打的，还会蹭饭。", "btnPet", goods("DRAGON_SOUL", 30)],
    [21, 22, "校场", "你不在的时候，武将照样长经验。", "btnMarket 204", goods("BIG_JAR", 4)],
    [22, 46, "圣灵岛", "打赢守岛的，带丹药回来练内功。", "btnFuben", goods("QI_PILL", 10)],
    [23, 10, "内功", "吃丹药，练武将的筋骨。", "btnBarrack btnViscus", goods("QI_PILL", 20)],
    [24, 29, "对决", "和别家主公比一比，中午开门。", "btnDuel", goods("DUEL_COIN", 50)],
    [25, 11, "官职", "给武将升官，俸禄是属性。", "btnBarrack btnOffice", goods("OFFICE_SEAL", 10)],
    [26, 48, "镜像台", "打赢镜子里的武将，赢他的信物。", "btnFuben", goods("TOKENS_1", 1)],
    [27, 44, "伏击战", "路上埋伏，等他们送上门。", "btnFuben", goods("TRAIN_ORDER", 20)],
    [28, 6, "升品", "部位换好料，穿什么都更结实。", "btnBarrack btnQuality", goods("DARK_IRON", 20)],
    [29, 49, "劫镖车", "董家的车今晚过，拦下都是钱。", "btnFuben", goods("CASH_BOX", 1)],
    [30, 43, "远航探险", "漂到哪儿算哪儿，捞珍珠铸宝物。", "btnFuben", goods("PEARL", 5)],
    [32, 45, "地下城", "一格一格摸下去，宝石在底下。", "btnFuben", goods("GEM_BAG", 1)],
    [34, 21, "铸宝", "欧冶婆婆的炉子，铸历代宝物。", "btnMarket 203", goods("PEARL", 10)],
    [36, 35, "世界首领", "全城一起打，谁打的都算数。", "btnBoss", goods("HERO_SOUL", 10)],
    [38, 14, "众生委托", "用不上的东西拿来，帮人也帮己。", "btnTavern 101", goods("GRAIN", 100)],
    [40, 36, "元宝铺", "糜掌柜的分店，只收金锭。", "btnShop", goods("INGOT", 100)],
    [42, 47, "四灵遗迹", "挑战四灵，收魂孵宠物。", "btnFuben", goods("TIGER_SOUL", 10)],
    [44, 25, "图鉴", "收录武将，凑够人数有赏。", "btnConsult", goods("INGOT", 60)],
    [46, 39, "擂台", "不带小兵，全凭武将。", "btnSolo", goods("INGOT", 50)],
    [48, 28, "排行", "看看谁家厉害，中午领奖。", "btnRank", goods("INGOT", 50)],
    [50, 5, "精炼", "给装备磨出新属性，不满意留旧的。", "btnBarrack btnRefine", goods("ROUGH_WHET", 10)],
    [52, 52, "宠灵试炼", "让小家伙自己上，赢口粮回来。", "btnFuben", goods("FISH", 20)],
    [54, 50, "百炼场", "连打五场，赢强化用的石头。", "btnFuben", goods("QUALITY_STONE", 5)],
    [57, 51, "烈风之地", "没还的东风，吹出养宝物的晶石。", "btnFuben", goods("WIND_CRYSTAL", 10)],
];

/**
 * Arrow at an equipment slot in HeroUI. It comes before the HeroBodyUI step wherever it is used,
 * because choosing the slot leads to the window that holds the next button.
 */
const SLOT = "0&HeroUI&1&selectBody&groupRight&-30&40&0";
/** Guide command: selects a hero with equipment. */
const DRESSED = "4";

/** Guide commands for the windows behind a button: 0 & view & 1 & event & part & x & y & rotation of the arrow. */
const INSIDE: Record<string, string[]> = {
    btnAdd: ["0&HeroUI&1&btnAdd&btnAdd&18&-25&90", "0&HeroAddUI&1&btnAll&btnAll&150&22&180"],
    btnArmy: ["0&HeroUI&1&btnArmy&btnArmy&110&10&90", "0&HeroArmyUI&1&btnTrain&btnTrain&150&22&180"],
    selectGood: ["0&PackUI&1&selectGood&groupLeft&465&185&180"],
    btnViscus: ["0&HeroUI&1&btnViscus&btnViscus&26&-25&90"],
    btnOffice: ["0&HeroUI&1&btnOffice&btnOffice&26&-25&90"],
    btnForge: [DRESSED, SLOT, "0&HeroBodyUI&1&btnForge&btnForge&42&-25&90"],
    btnGem: [SLOT, "0&HeroBodyUI&1&btnGem&btnGem&42&-25&90"],
    btnQuality: [DRESSED, SLOT, "0&HeroBodyUI&1&btnQuality&btnQuality&42&-25&90"],
    btnRefine: [DRESSED, SLOT, "0&HeroBodyUI&1&btnRefine&btnRefine&42&-25&90"],
};

/**
 * The view that a street button opens, needed when the second word of a place is an NPC number. A
 * new row that puts an NPC behind another button needs an entry here, or its command would contain
 * "undefined" as the view, which the Record type does not report.
 */
const STREETS: Record<string, string> = { btnTavern: "TavernUI", btnMarket: "MarketUI" };

/** First the gift, without which a player could not use the new feature. */
const TAKE = [
    `0&HomeUI&0&btnUnlock&${arrowTo("btnUnlock")}`,
    "0&UnlockUI&1&nothingLeft&null&163&442&-90",
    "0&UnlockUI&1&btnClose&btnClose&-32&20&0",
];

/** Commands of a feature's guide: a dialogue with the NPC who was freed, the new feature, an arrow that leads there. */
function guide(open: number, id: number, place: string): string {
    // A place without a space, such as "btnPet", leaves inside undefined; both tests below then
    // fail and the guide ends at the home screen button.
    const [button, inside] = place.split(" ");
    // The order is the order of play: dialogue, new feature, gift, then the button. TAKE ends by
    // closing UnlockUI, since the arrow after it points at HomeUI again. The feature of floor 1
    // goes without TAKE, so its guide starts with just three commands.
    const steps = [`1&${BASE.unlock + id}`, "2", ...(open > 1 ? TAKE : []), `0&HomeUI&0&${button}&${arrowTo(button)}`];
    // Names of buttons and events are looked up first; what is not a key of INSIDE counts as an
    // NPC. "btnBarrack btnArmy" adds two arrows, one in HeroUI and one in HeroArmyUI, while
    // "btnTavern 102" adds the single command 3&TavernUI&102.
    if (inside in INSIDE) steps.push(...INSIDE[inside]);
    else if (inside) steps.push(`3&${STREETS[button]}&${inside}`);
    // Semicolons separate commands and & separates their arguments, so neither character may occur
    // inside a button or NPC name. Floor 3 gives seven commands: dialogue, 2, three for the gift,
    // the arrow to btnTavern, and the NPC.
    return steps.join(";");
}

/**
 * The floor becomes the field open, and place is used up by guide() and does not reach the row.
 * BASE.unlock is passed here and also added to the id inside guide(), so both must keep using the
 * same base.
 */
export const [unlock, reward] = rewarded<UnlockInforVORow>(
    BASE.unlock,
    FEATURES.map(([open, id, name, des, place, gift]) => ({ id, open, name, des, cmd_list: guide(open, id, place), gift })),
);
