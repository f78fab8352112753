/*
 * Describes the tenth area for campaign() and raises the tier to 5. Its army consists of c, a and
 * w, and the guests of its missions all come from these three.
 */
import { campaign } from "../missions";

/**
 * This is the one area whose army has no f, so code that reads army cannot count on that letter.
 * 渭口 has a boss and an event but no guests, which shows that guests may be left out even in a boss
 * mission. 化冰滩 tells how the ice town of 娄圭 melted, so it belongs after 渭口.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 10,
    name: "潼关",
    pos: [430, 165],
    field: "snow",
    army: { c: "羌骑", a: "羌弓骑", w: "苍狼" },
    tower: "庞德",
    tier: 5,
    missions: [
        {
            name: "风陵渡",
            guests: "c",
            shows: "羌骑",
            said: ["廖化：孙策醒来才知道输了，翻个身又睡。", "廖化：前面是潼关，风大，马超在梳头。"],
        },
        { name: "马贩集", guests: "a", shows: "羌弓骑" },
        {
            name: "渭南",
            boss: "庞德",
            guests: "c",
            said: ["庞德：我抬棺上阵，不赢不回！", "廖化：棺材沉不沉？", "庞德：沉。里头还装着锅。"],
        },
        {
            name: "埋伏沟",
            crowd: 0.82,
            guests: "c",
            events: ["ambush"],
            hero: ["马岱", 60, 30],
            said: ["廖化：庞德躺进棺材歇脚，睡着了。", "马岱：刚才有人喊“谁敢杀我”吗？", "廖化：没有啊。", "马岱：那我再埋伏会儿。"],
        },
        { name: "狼窝岭", guests: "w", shows: "苍狼" },
        { name: "渭口", boss: "娄圭", events: ["snow"], said: ["娄圭：泼水成冰，一夜起城！", "主公：明天大太阳。", "娄圭：……明天几时？"] },
        {
            name: "化冰滩",
            guests: "w",
            events: ["snow"],
            said: ["廖化：冰城化了，娄圭在捞砖。", "廖化：这儿的狼一来就一窝，别让弓兵落单。"],
        },
        { name: "弃袍坡", guests: "c", builds: ["敌营"] },
        { name: "梳头台", crowd: 0.9, guests: "a", builds: ["箭塔"] },
        {
            name: "潼关",
            boss: "马超",
            guests: "w",
            events: ["snow"],
            said: ["马超：等等，我理一下头发。", "主公：我的高清键，他拿去照镜子了。", "马超：脸上有灰！停战，打盆水来！"],
        },
    ],
});
