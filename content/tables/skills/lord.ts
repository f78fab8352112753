import { circle, everybody, everywhere, foes, magic, people, skills } from "../skillRows";

/** Skills of the lord himself, learned as talents. */
// biome-ignore format: one skill a line
export const skill = skills(5, [
    { id: 301, name: "狂雷", ...circle(280), ...magic(), cooldown: 30, grows: "150-1500 5-13", des: "老天连劈三下，每下###0点，外加眼前体力的###1%。" },
    { id: 302, name: "幻术", ...everywhere, ...people, cooldown: 40, grows: "40-80 3-5", des: "每个敌人有###0%几率变成稻草人###1秒，乌鸦都来了。" },
    { id: 303, name: "八门金锁", ...circle(300), ...everybody, ...foes, cooldown: 35, grows: "4-8 3-6", des: "门开了，门又关了：圈里的人困住###0秒，###1秒放不了技能。" },
    { id: 304, name: "七星灯", ...everywhere, ...people, cooldown: 45, grows: "25-40 2-4", des: "灯没灭，人就在：体力不到###0%的自己人，###1秒打不死。" },
    { id: 305, name: "水镜之术", ...circle(160), cooldown: 60, grows: "60-140 60-130 1~5", des: "水里爬出一只饕餮，体力是最壮武将的###0%，攻击是最猛武将的###1%，一口多咬###2个。" },
]);
