/*
 * Describes the eighth area for campaign(), still on tier 4. Its army has five letters, and the
 * guests of its missions all come from them. Half of the ten missions set crowd, more than in the
 * other areas.
 */
import { campaign } from "../missions";

/**
 * A mission can have several events: 赤壁 has both wind and fire, which 草船湾, 夏口 and 乌林 have used
 * singly before. Its dialogue depends on that, as 主公 announces the fire and 曹操 then finds his
 * ships burning. 琴声巷 opens with 邢道荣 getting seasick, so it has to follow 江陵, where he is the boss.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 8,
    name: "赤壁",
    pos: [690, 420],
    field: "cliffs",
    army: { f: "曹营步卒", c: "虎豹骑", m: "曹营术士", w: "晕船水军", a: "江东弓手" },
    tower: "于吉",
    tier: 4,
    missions: [
        {
            name: "长江渡口",
            guests: "w",
            shows: "晕船水军",
            said: ["廖化：曹仁把自己锁里头，正喊人开门。", "廖化：到江边了。曹军的船，全拴在一块。"],
        },
        { name: "铁索桥头", guests: "w" },
        {
            name: "江陵",
            boss: "邢道荣",
            guests: "w",
            said: ["邢道荣：我乃新任水军都督邢道荣！", "廖化：你会水吗？", "邢道荣：会报名就行！"],
        },
        {
            name: "琴声巷",
            crowd: 0.94,
            guests: "m",
            hero: ["小乔", 60, 30],
            said: [
                "廖化：邢道荣报到一半，晕船了。",
                "小乔：有人弹错一个音，周郎追出去三里了。",
                "廖化：那您不追？",
                "小乔：我看家，顺便看你们打。",
            ],
        },
        { name: "草船湾", crowd: 0.82, guests: "a", shows: "江东弓手", events: ["wind"] },
        {
            name: "夏口",
            boss: "于吉",
            events: ["wind"],
            said: ["于吉：都说我死了，我怎么没听说？", "廖化：他脚不沾地！", "于吉：鞋贵，省着穿。"],
        },
        {
            name: "七星坛",
            builds: ["弱塔"],
            shows: "弱塔",
            said: ["廖化：于吉让风刮走了，留下一双新鞋。", "廖化：弱塔旁边胳膊发软，绕开它打。"],
        },
        {
            name: "锦帆码头",
            crowd: 0.95,
            guests: "w",
            hero: ["甘宁", 50, 25],
            said: ["甘宁：听见铃声没有？", "廖化：听见了，挺好听。", "甘宁：……你这时候该跑的。"],
        },
        { name: "乌林", crowd: 0.88, guests: "w", builds: ["弱塔"], events: ["fire"] },
        {
            name: "赤壁",
            crowd: 0.93,
            boss: "曹操",
            guests: "w",
            builds: ["弱塔"],
            events: ["wind", "fire"],
            said: ["曹操：按一下这神豆，大军一日千里！", "主公：那是快进键。后面一段是着火。", "曹操：哪儿着火了？……孤的船！"],
        },
    ],
});
