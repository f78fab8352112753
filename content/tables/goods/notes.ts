import { things } from "../things";

/** Torn pages in the same hand, one for each secret of the town. */
// biome-ignore format: one good a line
export const good = things(1, [
    { id: 1081, name: "灯笼纸条", quality: 1, func_type: 2, wiki: 0, gain: "找秘密，在平安城", des: "让烛火烤黄了一角，谜底拿手机拨。" },
    { id: 1082, name: "布棚纸条", quality: 1, func_type: 2, wiki: 0, gain: "找秘密，在平安城", des: "沾着一点炸糕油，谜底拿手机拨。" },
    { id: 1083, name: "火把纸条", quality: 1, func_type: 2, wiki: 0, gain: "找秘密，在平安城", des: "一股松烟味，谜底拿手机拨。" },
    { id: 1084, name: "柳树纸条", quality: 1, func_type: 2, wiki: 0, gain: "找秘密，在平安城", des: "蚂蚁先读过一遍，谜底拿手机拨。" },
    { id: 1085, name: "瓦下纸条", quality: 1, func_type: 2, wiki: 0, gain: "找秘密，在平安城", des: "猫踩过一脚，谜底拿手机拨。" },
    { id: 1086, name: "榜后纸条", quality: 1, func_type: 2, wiki: 0, gain: "找秘密，在平安城", des: "字迹越看越眼熟，谜底拿手机拨。" },
]);
