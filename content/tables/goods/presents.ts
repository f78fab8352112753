import { things } from "../things";

/** Every hero has a weakness for one. */
// biome-ignore format: one good a line
export const good = things(2, [
    { id: 1151, name: "好酒", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "张飞隔三条街就能闻见，送对人忠诚加1。" },
    { id: 1152, name: "兵书", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "关羽点着灯看到天亮，送对人忠诚加1。" },
    { id: 1153, name: "琴谱", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "周瑜先挑错再道谢，送对人忠诚加1。" },
    { id: 1154, name: "宝剑", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "孙策接过去就要比划，送对人忠诚加1。" },
    { id: 1155, name: "名马", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "吕布跟它比跟义父还亲，送对人忠诚加1。" },
    { id: 1156, name: "字画", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "刘备看着看着就哭了，送对人忠诚加1。" },
    { id: 1157, name: "点心", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "许褚说先尝一盒再谈，送对人忠诚加1。" },
    { id: 1158, name: "首饰", quality: 2, shop_price: 5, sell: 50, gain: "酒馆、巡查城池、工坊", des: "甘宁拆下来串铃铛，送对人忠诚加1。" },
]);
