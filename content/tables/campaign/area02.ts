/*
 * Describes the second area as data and lets campaign() turn it into the same five tables as the
 * first. Its missions give no waves, measures or stars, just what is special about each one.
 */
import { campaign } from "../missions";

/**
 * Bosses stand at missions 3, 6 and 10, a rhythm the later areas share. The dialogue after a boss
 * tells how that fight ended: mission 4 reports that 张梁 caught a cold, so it has to follow 巨鹿. The
 * guest t in 伞铺街 has no name in army.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 2,
    name: "广宗",
    pos: [820, 245],
    field: "yellowSky",
    army: { f: "黄巾兵", a: "黄巾弓手", g: "黄巾力士", m: "黄巾符师", w: "黄巾狂徒" },
    tower: "张宝",
    tier: 1,
    missions: [
        {
            name: "漳水渡口",
            guests: "w",
            shows: "黄巾狂徒",
            said: ["廖化：程远志踩着自己的鞋带，认输了。", "主公：这边的天怎么是黄的？", "廖化：张角说，苍天歇班，黄天来顶。"],
        },
        { name: "符纸铺", guests: "m", shows: "妖道" },
        { name: "巨鹿", boss: "张梁", said: ["张梁：又是你！我头巾还没干！", "廖化：那你戴着湿的打？", "张梁：大丈夫不怕……阿嚏！"] },
        {
            name: "黄旗坡",
            builds: ["敌营"],
            shows: "敌营",
            said: ["廖化：张梁着了凉，回家喝姜汤了。", "廖化：见着敌营先拆，不然兵出个没完。"],
        },
        { name: "求雨台", guests: "m", events: ["rain"] },
        {
            name: "下曲阳",
            boss: "张宝",
            builds: ["敌营"],
            said: ["张宝：雷公是我表哥，说来就来！", "主公：今天来吗？", "张宝：他……不认路。"],
        },
        {
            name: "雷打岭",
            guests: "m",
            shows: "黄巾符师",
            said: ["廖化：雷是来了，劈的是张宝自己的铁杖。", "廖化：剩下的妖道怕骑兵，有马的先上。"],
        },
        { name: "伞铺街", guests: "t", shows: "重盾" },
        { name: "神坛脚下", guests: "m", builds: ["敌营"] },
        {
            name: "广宗",
            crowd: 0.84,
            boss: "张角",
            guests: "m",
            events: ["rain"],
            hero: ["张角", 10, 5],
            said: ["张角：苍天已死，黄天当……怎么下雨了？", "主公：你按的是我遥控器的颜色键！", "张角：胡说，这是天赐神豆！"],
        },
    ],
});
