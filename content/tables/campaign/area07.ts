/*
 * Describes the seventh area for campaign() and raises the tier to 4. The building 强塔 is new, and
 * rain is the event of three of its missions.
 */
import { campaign } from "../missions";

/**
 * 强塔 is shown in 好好桥 and then returns in 金锁阵外 and in the boss mission, so moving 好好桥 back would
 * let players meet it unexplained. The guests k, d and t have no entry in army. Unlike in several
 * other areas, the hero named as tower is not a boss here.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 7,
    name: "新野",
    pos: [590, 350],
    field: "glade",
    army: { f: "曹营步卒", c: "虎豹骑", m: "曹营术士" },
    tower: "祢衡",
    tier: 4,
    missions: [
        {
            name: "博望坡",
            guests: "c",
            shows: "虎豹骑",
            events: ["fire"],
            said: ["廖化：袁绍议到第十二条，粮烧完了。", "主公：新野城不大，诸葛先生就住附近。"],
        },
        { name: "檀溪", guests: "m", shows: "曹营术士" },
        { name: "零陵", boss: "邢道荣", said: ["邢道荣：我乃零陵上将军邢道荣！", "廖化：那就打吧。", "邢道荣：别急，名号才报了一半。"] },
        {
            name: "单福酒肆",
            guests: "k",
            hero: ["徐庶", 60, 30],
            said: ["廖化：邢道荣报完名号，气没接上来。", "徐庶：在下单福……啊不，徐庶。", "徐庶：曹营说我娘病了，可这字不像她写的。"],
        },
        { name: "卧龙岗", crowd: 0.92, guests: "m", events: ["rain"] },
        { name: "水镜庄", boss: "司马徽", guests: "d", said: ["司马徽：好，好。", "主公：老先生，我们是来打架的。", "司马徽：好，好。"] },
        {
            name: "好好桥",
            builds: ["强塔"],
            shows: "强塔",
            said: ["廖化：我问他认不认输，他也说好。", "廖化：见着强塔先拆，它专给敌人壮胆。"],
        },
        { name: "金锁阵外", guests: "t", builds: ["强塔"] },
        { name: "生门", guests: "k", events: ["rain"] },
        {
            name: "新野",
            boss: "曹仁",
            guests: "t",
            builds: ["强塔", "敌营"],
            events: ["rain"],
            said: ["曹仁：八门金锁阵，进得来，出不去！", "主公：他按了我的童锁键。", "曹仁：……对了，钥匙在谁那儿？"],
        },
    ],
});
