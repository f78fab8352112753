import { things } from "../things";

/** What heroes grow on, and what townspeople like. */
// biome-ignore format: one good a line
export const good = things(2, [
    { id: 1101, name: "小坛酱", quality: 1, func_type: 100, func_arg: "500", sell: 5, gain: "幽冥塔、打关卡", des: "腌的是老兵的经验，武将吃了长500。" },
    { id: 1102, name: "大坛酱", quality: 2, func_type: 100, func_arg: "5000", shop_price: 4, sell: 50, gain: "幽冥塔、打关卡", des: "多晒了一个夏天，武将吃了长5000经验。" },
    { id: 1103, name: "陈年老酱", quality: 3, func_type: 100, func_arg: "50000", shop_price: 35, sell: 500, gain: "每日宝箱、元宝铺", des: "在树下埋了二十年，武将吃了长5万经验。" },
    { id: 1104, name: "祖传酱缸", quality: 4, func_type: 100, func_arg: "500000", sell: 5000, gain: "签到、成就", des: "掌柜的爷爷都没舍得开，武将长50万经验。" },
    { id: 1111, name: "烤鸟串", quality: 1, func_type: 101, func_arg: "10", sell: 20, gain: "把鸟下锅", des: "街坊闻着味就来，好感加10。" },
    { id: 1112, name: "叫花鸡", quality: 2, func_type: 101, func_arg: "30", sell: 60, gain: "把鸟下锅，要好鸟", des: "敲开泥巴满街香，好感加30。" },
    { id: 1113, name: "八宝鸡", quality: 4, func_type: 101, func_arg: "100", sell: 200, gain: "把鸟下锅，要稀罕的", des: "肚里塞了八样好东西，好感加100。" },
]);
