/*
 * Describes the fourth area for campaign(), with the first use of the healer guest d and of the
 * building 愈塔. No mission here sets crowd.
 */
import { campaign } from "../missions";

/**
 * The guest d has no entry in army, although four missions use it. 茶棚 continues the joke about the
 * two buckets of water from 荥阳, and 温酒亭 the one about the warm wine from 汜水关, so both have to stay
 * behind their boss missions.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 4,
    name: "虎牢关",
    pos: [690, 160],
    field: "pass",
    army: { f: "董家兵", c: "并州狼骑", a: "董家弩手", t: "府前护卫" },
    tower: "华雄",
    tier: 3,
    missions: [
        {
            name: "酸枣",
            guests: "c",
            shows: "并州狼骑",
            said: ["廖化：董太师喊撤，兵听成吃，全吃饭去了。", "主公：音量调小了，耳朵真舒服。"],
        },
        { name: "酒摊坡", guests: "t" },
        {
            name: "荥阳",
            boss: "李傕",
            events: ["fire"],
            said: ["李傕：这回我带了两桶水！", "主公：又烧着自己的营了？", "李傕：还没有。先备着。"],
        },
        {
            name: "茶棚",
            guests: "d",
            shows: "敌军医",
            said: ["廖化：那两桶水，李傕拿去泡茶了。", "廖化：敌军医老在救人，西凉铁骑能冲到跟前。"],
        },
        { name: "汜水桥", guests: "c", events: ["ambush"] },
        {
            name: "汜水关",
            boss: "华雄",
            guests: "d",
            said: ["华雄：谁敢与我一战？先说，酒热好没有？", "廖化：二爷说酒先温着，他去去就回。", "华雄：行，那我等他。"],
        },
        { name: "温酒亭", builds: ["愈塔"], shows: "愈塔", said: ["廖化：酒还烫嘴，华雄已经输了。", "廖化：有愈塔就先拆愈塔，不然白打。"] },
        { name: "跑马道", guests: "c" },
        { name: "关下大营", builds: ["敌营", "愈塔"], guests: "d" },
        {
            name: "虎牢关",
            boss: "吕布",
            guests: "d",
            events: ["ambush"],
            hero: ["吕布", 5, 2],
            said: ["吕布：人中吕布，马中赤兔！", "主公：他拿着我的换台键，按一下换个义父。", "吕布：谁再提义父，我跟谁急！"],
        },
    ],
});
