/*
 * Describes the third area and its ten missions for campaign(), which returns the tables exported
 * here. The export names are the same in all areas, so an importer has to tell them apart by
 * module.
 */
import { campaign } from "../missions";

/**
 * A building listed twice in builds is meant twice: 箭塔林 and 洛阳 each ask for two 箭塔, and they are
 * also the two missions here that set crowd. The guest g is used in three missions without an
 * entry in army. 箭塔林 opens with the outcome of the fight against 李儒, so it belongs right after 偃师.
 */
export const { area, mission, reward, drop, dialog } = campaign({
    id: 3,
    name: "洛阳",
    pos: [560, 215],
    field: "ashes",
    army: { f: "董家兵", c: "飞熊骑", a: "董家弩手", t: "府前护卫" },
    tower: "李儒",
    tier: 2,
    missions: [
        {
            name: "孟津渡",
            guests: "a",
            shows: "董家弩手",
            said: ["主公：拿回颜色键，天又蓝了。", "廖化：就是前面吵。那是洛阳，董太师在说话。"],
        },
        { name: "税关", guests: "t", shows: "府前护卫" },
        {
            name: "新安",
            boss: "李傕",
            events: ["fire"],
            said: ["李傕：放火！把他们的营烧光！", "廖化：将军，那是你自己的营。", "李傕：……愣着干什么，灭火！"],
        },
        {
            name: "焦土坡",
            guests: "g",
            shows: "力士",
            said: ["廖化：李傕还在灭火，咱们绕过去。", "廖化：力士抡人像抡包袱，陷阵兵顶得住他。"],
        },
        {
            name: "琴台",
            guests: "c",
            hero: ["蔡文姬", 60, 30],
            said: ["蔡文姬：胡笳十八拍，我才弹到第三拍。", "廖化：外头正打仗呢！", "蔡文姬：那我弹快些。"],
        },
        {
            name: "偃师",
            boss: "李儒",
            guests: "g",
            said: ["李儒：太师，臣有一计！", "主公：太师不在，你对着椅子说呢。", "李儒：……椅子觉得可行。"],
        },
        {
            name: "箭塔林",
            crowd: 0.87,
            builds: ["箭塔", "箭塔"],
            shows: "箭塔",
            said: ["廖化：李儒的计，椅子没去办，他就输了。", "廖化：见着箭塔别硬站，投石兵砸它最疼。"],
        },
        {
            name: "斧头山口",
            guests: "g",
            hero: ["徐晃", 60, 30],
            said: ["徐晃：我这斧子只开路，不拦路。", "廖化：那你让让？", "徐晃：不让。此路是我开。"],
        },
        { name: "西园", guests: "c", shows: "飞熊骑", events: ["fire"] },
        {
            name: "洛阳",
            crowd: 0.82,
            boss: "董卓",
            builds: ["箭塔", "箭塔"],
            events: ["fire"],
            said: ["董卓：孤说话，全城都得听见！", "主公：我的音量键在他手里！", "廖化：银两？他欠你银两？"],
        },
    ],
});
