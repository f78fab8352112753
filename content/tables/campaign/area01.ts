/*
 * Defines the first area and its eight missions, from which campaign() derives five tables. Unlike
 * the later areas, its missions are tuned by hand with waves, measures and star conditions. It
 * also hands out starting equipment: each prize constant holds one piece for each slot, all for
 * one main attribute. The prizes run POWER, AGILITY, WIT twice over the first six missions, which
 * gives the two sets per attribute.
 */
import { goods } from "../cells";
import { gearId, MAINS, SLOTS } from "../gear";
import { campaign } from "../missions";

/** New players have no equipment: the first six missions give enough for two heroes of each main attribute. */
const [POWER, AGILITY, WIT] = MAINS.map((_, main) => goods(...SLOTS.flatMap(slot => [gearId(slot, 0, main), 1])));

/**
 * A wave is a group of letters between spaces, so "f w fw fwg" is four waves and the last mixes
 * three kinds of unit. The army names f, a and g; w and c appear in waves without an entry there.
 * Stars hold three conditions separated by semicolons, with arguments after &. The last mission
 * sets neither waves nor measure. Dialogue lines put the speaker before a full-width colon and
 * often refer to the mission before, so reordering missions breaks the story.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 1,
    name: "涿县",
    pos: [770, 90],
    field: "road",
    army: { f: "黄巾兵", a: "黄巾弓手", g: "黄巾力士" },
    tower: "张梁",
    tier: 0,
    missions: [
        {
            name: "桃园后墙",
            waves: "f f f fg",
            measure: [0.3, 1, 0.7],
            first: 4,
            hero: ["周仓", 100, 100],
            stars: "1&240;8&3;13",
            prize: POWER,
        },
        {
            name: "张家粮仓",
            waves: "f w fw fwg",
            measure: [0.9, 1, 1.25],
            shows: "抢粮贼",
            hero: ["黄盖", 100, 100],
            stars: "1&200;13;2&300",
            prize: AGILITY,
            said: ["廖化：抢粮贼！专追砍柴的。", "廖化：让刀兵去，打他们疼一倍。"],
        },
        {
            name: "三岔口",
            waves: "f fa f fa fg",
            measure: [1, 1.7, 1.75],
            shows: "神射",
            stars: "1&210;13;8&6",
            prize: WIT,
            said: ["廖化：新来的将军好威风，让他也上！", "廖化：绝技带箭头的往场上拖，没有的点一下。"],
        },
        {
            name: "涿县",
            waves: "f fa f fa fw fa fg",
            measure: [0.88, 1.15, 1.3],
            boss: "程远志",
            stars: "8&6;13;11&3",
            prize: POWER,
            said: ["程远志：黄巾程远志在此！都给我站……哎哟！", "主公：还没打，你先坐下了？", "程远志：地滑！这次不算！"],
        },
        {
            name: "中牟小路",
            measure: [1.2, 1.2, 1.3],
            guests: "a",
            waves: "f fa fa f fa fg",
            hero: ["陈宫", 60, 30],
            stars: "1&190;20&8;9&2",
            prize: AGILITY,
            said: [
                "主公：他踩到的，是我遥控器的电池盖。",
                "廖化：妖控器？听着就不便宜，收好。",
                "陈宫：前面有埋伏。……行，又没人听。",
                "廖化：右下多了军令，叫谁守、谁冲都行。",
                "廖化：嫌敌人慢就叫阵，下一波提前来。",
            ],
        },
        { name: "晒谷场", measure: [1.2, 1.35, 1.5], waves: "w fa w f wa fwg", stars: "3&300;13;11&3", prize: WIT },
        {
            name: "马市",
            measure: [1.2, 1.2, 1.35],
            waves: "f fa c fa c fcg",
            shows: "轻骑",
            stars: "1&190;20&8;7",
            said: ["廖化：马蹄声！是轻骑，专追弓手。", "廖化：枪兵扎马最疼。没有，就让抗揍的顶上。"],
        },
        {
            name: "范阳",
            boss: "程远志",
            stars: "2&600;13;18&4",
            said: ["程远志：我换了新鞋，这回不滑！", "主公：鞋带开了。", "程远志：休想骗我低头！"],
        },
    ],
});
