/*
 * Describes the sixth area for campaign(), the third in a row on tier 3. New here is the building
 * 火塔, shown in the mission 驿站 and used again in two later ones.
 */
import { campaign } from "../missions";

/**
 * The guests c and s have no entry in army, which names f, a and t. The last mission combines what
 * came before it: 火塔 from 驿站 and 乌巢, and the event stones from 土山. 锅碗坡 jokes about the pots from
 * 延津, so it has to follow that mission.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 6,
    name: "官渡",
    pos: [690, 275],
    field: "camp",
    army: { f: "袁家刀手", a: "先登弩手", t: "大戟士" },
    tower: "颜良",
    tier: 3,
    missions: [
        { name: "礼让桥", guests: "t", said: ["廖化：吕布被捆上了，还嫌绳子紧。", "廖化：前面是袁家，四世三公，先行礼后动手。"] },
        { name: "黄河渡", guests: "a" },
        {
            name: "白马",
            boss: "颜良",
            guests: "c",
            said: ["颜良：劳驾，哪位是穿绿袍的关将军？", "廖化：找他干什么？", "颜良：捎封信。……他怎么骑马冲过来了？"],
        },
        {
            name: "驿站",
            builds: ["火塔"],
            shows: "火塔",
            said: ["廖化：信送到了，颜良是躺着画押的。", "廖化：火塔会把人点着，别在它跟前扎堆。"],
        },
        {
            name: "急行道",
            guests: "c",
            hero: ["夏侯渊", 60, 30],
            said: ["夏侯渊：三天五百里！你们怎么才到？", "廖化：将军，你的鞋呢？", "夏侯渊：落在第二百里了。"],
        },
        {
            name: "延津",
            boss: "文丑",
            guests: "c",
            said: ["文丑：弟兄们，冲！……别捡了！", "主公：路上的锅碗是我们故意丢的。", "廖化：打完记得捡回来，要做饭。"],
        },
        { name: "锅碗坡", guests: "t", said: ["廖化：文丑的兵捡了一车锅，不打了。", "廖化：重盾走得慢，弩兵射它疼一倍。"] },
        { name: "土山", guests: "s", events: ["stones"] },
        { name: "乌巢", builds: ["火塔"], events: ["fire"] },
        {
            name: "官渡",
            boss: "袁绍",
            builds: ["火塔", "箭塔"],
            events: ["stones"],
            said: ["袁绍：攻还是守？先列八条章程。", "主公：他一直按着我的菜单键。", "袁绍：乌巢着火了？……列第九条。"],
        },
    ],
});
