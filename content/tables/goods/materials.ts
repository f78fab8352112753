import { things } from "../things";

/** What one place alone gives, and what it is good for. */
// biome-ignore format: one good a line
export const good = things(2, [
    { id: 1121, name: "宝图东角", quality: 2, func_type: 104, shop_price: 20, sell: 50, gain: "大关卡", des: "画着半棵歪脖树，五块凑齐就能挖宝。" },
    { id: 1122, name: "宝图南角", quality: 2, func_type: 104, shop_price: 20, sell: 50, gain: "巡查城池", des: "这滩茶渍看着像湖，五块凑齐就能挖宝。" },
    { id: 1123, name: "宝图西角", quality: 2, func_type: 104, shop_price: 20, sell: 50, gain: "押镖、工坊", des: "写着往西十步，没说从哪起，五块凑齐再挖。" },
    { id: 1124, name: "宝图北角", quality: 2, func_type: 104, shop_price: 20, sell: 50, gain: "悬赏", des: "角上画了只乌龟，五块凑齐就能挖宝。" },
    { id: 1125, name: "宝图正中", quality: 3, func_type: 104, shop_price: 20, sell: 50, gain: "每日宝箱、工坊", des: "红叉就在这块上，五块凑齐就能挖宝。" },
    { id: 1131, name: "名士手稿", quality: 3, sell: 50, gain: "舌战群儒、工坊", des: "答对了老儒生才肯给，升武将技能用。" },
    { id: 1132, name: "聚气丹", quality: 3, sell: 50, gain: "圣灵岛", des: "炼糊三炉才成这一炉，练内功用。" },
    { id: 1133, name: "官印", quality: 4, sell: 100, gain: "对决商店", des: "章盖得多，官才当得大，武将升官职用。" },
    { id: 1134, name: "玄铁", quality: 3, sell: 30, gain: "劫镖车、工坊", des: "镖师藏在车底的，部位升品用。" },
    { id: 1135, name: "粗磨石", quality: 2, sell: 30, gain: "军团商店", des: "精炼装备用，多半磨出一条属性。" },
    { id: 1136, name: "细磨石", quality: 3, sell: 80, gain: "军团商店", des: "精炼装备用，常能磨出两条属性。" },
    { id: 1137, name: "天磨石", quality: 5, sell: 300, gain: "军团商店", des: "精炼装备用，三条属性也磨得出来。" },
    { id: 1142, name: "海珍珠", quality: 4, sell: 100, gain: "远航探险", des: "老船长说捞到就归你，铸宝物的主料。" },
    { id: 1143, name: "风晶", quality: 4, sell: 100, gain: "烈风之地", des: "没还的东风堆久了结成的，宝物升级用。" },
    { id: 1144, name: "古铭文", quality: 4, sell: 100, gain: "寻宝", des: "没人念得全，宝物技能升级用。" },
    { id: 1145, name: "无根水", quality: 3, sell: 50, gain: "寻宝、酒馆", des: "没沾过地的雨水，洗宝物属性用。" },
    { id: 1180, name: "青龙魂", quality: 4, sell: 50, gain: "四灵遗迹", des: "攒够了孵青龙，放枕头下会打雷。" },
    { id: 1181, name: "白虎魂", quality: 4, sell: 50, gain: "四灵遗迹", des: "攒够了孵白虎，半夜别摸它。" },
    { id: 1182, name: "朱雀魂", quality: 4, sell: 50, gain: "四灵遗迹", des: "攒够了孵朱雀，冬天能暖手。" },
    { id: 1183, name: "玄武魂", quality: 4, sell: 50, gain: "四灵遗迹", des: "攒够了孵玄武，别催，它本来就慢。" },
    { id: 1184, name: "麒麟魂", quality: 5, sell: 50, gain: "祭坛没求成", des: "求不来别恼，攒够了自己孵一只麒麟。" },
    { id: 1185, name: "白泽魂", quality: 5, sell: 50, gain: "祭坛没求成", des: "它什么都懂，攒够了自己孵一只白泽。" },
    { id: 1186, name: "穷奇魂", quality: 5, sell: 50, gain: "世界首领", des: "攒够了孵穷奇，喂饱前别背对它。" },
]);
