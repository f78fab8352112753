/*
 * Hands the whole of area 13 to campaign as one literal and exports the five tables that come
 * back: area, mission, reward, drop and dialog. Nothing is computed here. The letters in guests
 * are keys of army, and each of the six units of army is introduced by shows in exactly one
 * mission.
 */
import { campaign } from "../missions";

/**
 * The order of the missions matters to the difficulty: missionLevel in curves.ts takes a tenth of
 * the way per mission. Area 13 leads from level 79 to 92, so mission 1 is made for 80.3 and
 * mission 10 for 92.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 13,
    name: "幽都",
    pos: [140, 190],
    field: "shades",
    army: { f: "骷髅兵", w: "青面小鬼", m: "无常", g: "牛头", a: "骷髅弓手", d: "孟婆" },
    tower: "左慈",
    tier: 5,
    missions: [
        {
            name: "黄泉路口",
            guests: "a",
            shows: "骷髅兵",
            said: ["廖化：孟获服了，非要留我们住七天。", "主公：手机导航说，您已偏离人间。", "廖化：道航？哪座山的道长？"],
        },
        { name: "奈何桥", guests: "w", shows: "青面小鬼" },
        {
            name: "望乡台",
            boss: "左慈",
            guests: "w",
            said: ["左慈：那黑匣子是我拆的，想看看里头有谁。", "主公：我的遥控器！零件还到处送人？", "左慈：见者有份。壳我留着养鱼了。"],
        },
        { name: "羊群坡", guests: "w", said: ["廖化：左慈变成羊，混进羊群了。", "主公：我手机里正好有个抓羊的。"] },
        {
            name: "天水旧宅",
            guests: "m",
            shows: "无常",
            hero: ["姜维", 50, 25],
            said: ["姜维：丞相留的作业，我写到第九本了。", "廖化：写完没有？", "姜维：还差最后一次北伐。"],
        },
        {
            name: "五丈原",
            boss: "司马懿",
            guests: "m",
            said: ["司马懿：我不急。", "主公：风停了，鸟也停了。他按了暂停键！", "司马懿：我最不……"],
        },
        {
            name: "停风谷",
            guests: "a",
            shows: "骷髅弓手",
            events: ["sand"],
            said: ["廖化：司马懿把自己也停住了，手还举着。", "主公：先别按播放，让他举会儿。"],
        },
        { name: "孟婆茶摊", guests: "d", shows: "孟婆" },
        { name: "酆都城下", guests: "g", shows: "牛头", builds: ["弱塔", "愈塔"] },
        {
            name: "酆都",
            boss: "阎罗",
            guests: "g",
            builds: ["弱塔", "修缮堂"],
            events: ["ambush"],
            said: ["阎罗：此键一按，天上地下全得歇着。", "主公：那是电源键！别按！", "阎罗：本王八百年没下过班了。"],
        },
    ],
});
