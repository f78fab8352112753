import { things } from "../things";

/** Battle items; their skills describe them. */
// biome-ignore format: one good a line
export const good = things(3, [
    { id: 1401, name: "迷香", quality: 2, func_type: 102, func_arg: "2&501", sell: 50, gain: "杂货铺" },
    { id: 1402, name: "矿场符", quality: 1, func_type: 102, func_arg: "1&502", sell: 50, gain: "杂货铺" },
    { id: 1403, name: "圆木种", quality: 1, func_type: 102, func_arg: "1&503", sell: 50, gain: "杂货铺" },
    { id: 1404, name: "鬼影掌", quality: 3, func_type: 102, func_arg: "2&504", sell: 50, gain: "杂货铺" },
    { id: 1405, name: "悬剑符", quality: 3, func_type: 102, func_arg: "2&505", sell: 50, gain: "杂货铺" },
    { id: 1406, name: "美人图", quality: 3, func_type: 102, func_arg: "2&506", sell: 50, gain: "杂货铺" },
    { id: 1407, name: "杜康酒", quality: 2, func_type: 102, func_arg: "1&507", sell: 50, gain: "杂货铺" },
    { id: 1408, name: "疗伤膏", quality: 1, func_type: 102, func_arg: "3&508", sell: 50, gain: "杂货铺" },
    { id: 1409, name: "援军令", quality: 4, func_type: 102, func_arg: "1&509", sell: 50, gain: "杂货铺" },
    { id: 1410, name: "毒蛤蟆", quality: 4, func_type: 102, func_arg: "2&510", sell: 50, gain: "杂货铺" },
    { id: 1411, name: "将军印", quality: 3, func_type: 102, func_arg: "1&511", sell: 50, gain: "杂货铺" },
    { id: 1412, name: "金蟾", quality: 3, func_type: 102, func_arg: "2&512", sell: 50, gain: "杂货铺" },
    { id: 1413, name: "雷遁术", quality: 4, func_type: 102, func_arg: "2&513", sell: 50, gain: "杂货铺" },
    { id: 1414, name: "刻录符", quality: 4, func_type: 102, func_arg: "1&514", sell: 50, gain: "杂货铺" },
    { id: 1415, name: "嘲讽符", quality: 1, func_type: 102, func_arg: "3&515", sell: 50, gain: "杂货铺" },
    { id: 1416, name: "免战牌", quality: 2, func_type: 102, func_arg: "1&516", sell: 50, gain: "杂货铺" },
    { id: 1417, name: "增援令", quality: 3, func_type: 102, func_arg: "1&517", sell: 50, gain: "杂货铺" },
    { id: 1418, name: "行军散", quality: 1, func_type: 102, func_arg: "3&518", sell: 50, gain: "杂货铺" },
]);
