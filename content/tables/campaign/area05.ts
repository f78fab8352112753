/*
 * Describes the fifth area for campaign() and stays on tier 3 like the area before it. Two guests
 * make their first appearance here, s and k, and neither is named in army.
 */
import { campaign } from "../missions";

/**
 * The field shows goes with the first mission that brings something new: 泗水堤 introduces 刺阵 with
 * two of them, and 白门楼下 then uses one without showing it again. 吕布 is both the last boss and the
 * hero of that mission, as in the area before, but with 20 and 10 in place of 5 and 2.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 5,
    name: "徐州",
    pos: [830, 355],
    field: "willows",
    army: { f: "袁家刀手", c: "并州狼骑", a: "先登弩手", t: "大戟士" },
    tower: "纪灵",
    tier: 3,
    missions: [
        {
            name: "让城碑",
            guests: "a",
            shows: "先登弩手",
            said: ["廖化：吕布换来换去，兵不知道该帮谁了。", "主公：他人呢？", "廖化：跑去徐州，把刘皇叔的城住了。"],
        },
        { name: "画戟坡", guests: "t", shows: "大戟士" },
        { name: "小沛", boss: "纪灵", said: ["纪灵：吕布说，射中画戟就不许打。", "主公：射中了吗？", "纪灵：射中了。可我来都来了。"] },
        {
            name: "瓜田",
            crowd: 0.94,
            guests: "s",
            shows: "投石车",
            said: ["廖化：纪灵打到饭点，自己收工了。", "廖化：投石车打得远，锦帆贼跑得快，专掀它。"],
        },
        { name: "淮水渡", guests: "k", shows: "刺客" },
        {
            name: "寿春",
            crowd: 0.9,
            boss: "袁术",
            guests: "s",
            said: ["袁术：朕有玉玺为证！来人，上蜜水！", "主公：那是我的确定键。", "廖化：蜜水没有，白水管够。"],
        },
        {
            name: "砖窑",
            guests: "t",
            hero: ["曹仁", 60, 30],
            said: ["廖化：袁术拿蜜当印泥，玉玺让蚂蚁抬走了。", "曹仁：别往前走，前面是墙。", "廖化：哪有墙？", "曹仁：我。"],
        },
        { name: "泗水堤", crowd: 0.9, builds: ["刺阵", "刺阵"], shows: "刺阵" },
        { name: "白门楼下", guests: "k", builds: ["刺阵"] },
        {
            name: "下邳",
            boss: "吕布",
            guests: "s",
            events: ["rain"],
            hero: ["吕布", 20, 10],
            said: ["吕布：怎么进水了？我的新靴子！", "主公：陈宫昨天就劝过你。", "吕布：他说话，我一般不听。"],
        },
    ],
});
