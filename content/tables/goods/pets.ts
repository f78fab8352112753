import { things } from "../things";

/** Coins, and everything for pets. */
// biome-ignore format: one good a line
export const good = things(2, [
    { id: 1701, name: "将魂", quality: 4, gain: "世界首领、分解信物", des: "信物里拆出来的英雄气，工坊收它换信物匣。" },
    { id: 1710, name: "灵签", quality: 3, max: 20, gain: "押镖", des: "拿一支抽一次签，不花金锭。" },
    { id: 1713, name: "税银", quality: 2, gain: "各城收税", des: "各城交上来的，杜三娘的特价只收它。" },
    { id: 1720, name: "对决币", quality: 3, gain: "对决", des: "输赢都有，去对决商店换官印和信物。" },
    { id: 1750, name: "小鱼干", quality: 1, func_type: 105, func_arg: "500", shop_price: 2, sell: 5, gain: "宠灵试炼、酒馆", des: "宠物当零嘴，一条长500经验。" },
    { id: 1751, name: "大肉骨", quality: 3, func_type: 105, func_arg: "10000", shop_price: 30, sell: 100, gain: "宠灵试炼、酒馆", des: "啃一晚上不闹人，一根长1万经验。" },
    { id: 1752, name: "成长果", quality: 3, sell: 50, gain: "四灵遗迹、酒馆", des: "宠物重洗一次成长，不满意能留旧的。" },
    { id: 1753, name: "资质果", quality: 3, sell: 50, gain: "四灵遗迹、酒馆", des: "宠物重洗四项资质，不满意能留旧的。" },
    { id: 1754, name: "潜能果", quality: 3, sell: 50, gain: "酒馆", des: "潜能全洗一遍，开了几格就吃几个。" },
    { id: 1755, name: "天赋果", quality: 4, sell: 100, gain: "酒馆", des: "吃完天赋全换新的，几个、是啥看它心情。" },
    { id: 1756, name: "兽语书", quality: 3, sell: 50, gain: "宠灵试炼", des: "宠物技能升级用，你看着全是爪印。" },
    { id: 1757, name: "魂玉", quality: 3, sell: 50, gain: "四灵遗迹", des: "宠物的魂升级用，贴耳边能听见呼噜。" },
    { id: 1758, name: "通灵钥", quality: 4, sell: 100, gain: "宠灵试炼", des: "给宠物开潜能，越往后一格要得越多。" },
    { id: 1759, name: "升星石", quality: 4, func_arg: "5", sell: 50, gain: "宠灵试炼", des: "宠物升星时放一颗，成功率加5%。" },
    { id: 1760, name: "星尘", quality: 3, sell: 50, gain: "宠灵试炼", des: "宠物升星的主料，沾上手洗不掉。" },
    { id: 1761, name: "孵化石", quality: 4, func_arg: "5", shop_price: 20, sell: 50, gain: "四灵遗迹、元宝铺", des: "孵宠物、开祭坛时放一颗，成功率加5%。" },
]);
