/*
 * Describes the eleventh area for campaign(), on tier 5 like the one before. The event stones
 * returns in three of its missions, the last of them the boss mission.
 */
import { campaign } from "../missions";

/**
 * The guests s, d and a have no entry in army, which names f, m and t. The first line picks up the
 * end of the area before, where 马超 asked for water to wash his face, so the areas have an order
 * too. 空米仓 likewise depends on the empty pot in 汉中.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 11,
    name: "东川",
    pos: [290, 320],
    field: "bamboo",
    army: { f: "米教兵", m: "祭酒", t: "东川盾手" },
    tower: "张鲁",
    tier: 5,
    missions: [
        {
            name: "天梯",
            crowd: 0.93,
            guests: "t",
            shows: "东川盾手",
            said: ["廖化：马超洗脸去了，这一仗算我们的。", "主公：蜀道怎么走？", "廖化：一半靠梯子。另一半，没修。"],
        },
        { name: "栈道", guests: "s", events: ["stones"] },
        {
            name: "子午谷",
            boss: "魏延",
            events: ["ambush"],
            hero: ["魏延", 50, 25],
            said: ["魏延：给我五千兵，走子午谷，近得很！", "廖化：那将军怎么刚到？", "魏延：路上问了三回路。"],
        },
        {
            name: "岔路村",
            guests: "m",
            shows: "祭酒",
            said: ["廖化：魏延说又有条近路，通到他家厨房。", "廖化：祭酒的符专贴脚，粘住就走不动。"],
        },
        { name: "义舍", guests: "d", shows: "米教兵" },
        {
            name: "汉中",
            boss: "张鲁",
            guests: "m",
            said: ["张鲁：入我教门，管饭，不要钱。", "廖化：主公，能先吃再打吗？", "张鲁：……锅怎么空了？谁吃的？"],
        },
        { name: "空米仓", guests: "t", said: ["廖化：米吃完了，教众也回家了。", "廖化：东川的盾擦得太亮，别盯着看。"] },
        { name: "葭萌关", guests: "m", builds: ["强塔", "箭塔"] },
        { name: "定军山脚", guests: "m", events: ["stones"] },
        {
            name: "定军山",
            boss: "黄忠",
            guests: "a",
            builds: ["愈塔", "箭塔"],
            events: ["stones"],
            said: ["黄忠：按一下这神豆，老夫年轻十岁！", "主公：那是倒退键，别连着按！", "黄忠：嘿嘿……这弓怎么拉来着？"],
        },
    ],
});
