import { aroundTarget, everywhere, magic, physical, skills } from "../skillRows";

/** Skills of the tower's bosses. */
// biome-ignore format: one skill a line
export const skill = skills(10, [
    { id: 701, name: "触角", ...aroundTarget(220), ...physical(), cooldown: 12, grows: "90-240", des: "地下伸出触角，###0%攻击，抓住就不放。" },
    { id: 702, name: "悬浮", ...aroundTarget(260), ...magic(), cooldown: 14, grows: "100-260", des: "先飘起来，再摔下去，###0%攻击。" },
    { id: 703, name: "月蚀", ...everywhere, ...magic(), cooldown: 18, grows: "40-100", des: "月亮咬人十口，每口###0%攻击，咬到谁算谁。" },
]);
