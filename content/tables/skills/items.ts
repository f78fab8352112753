import { circle, everybody, foes, magic, people, physical, skills, soldiers } from "../skillRows";

/** Skills of battle items. */
// biome-ignore format: one skill a line
export const skill = skills(1, [
    { id: 501, name: "迷香", ...circle(260), ...everybody, ...foes, grows: "5 5", des: "圈里的敌人睡###0秒，睡着了防御也放假###1秒。" },
    { id: 502, name: "矿场符", grows: "400", des: "矿石马上加###0。" },
    { id: 503, name: "圆木种", grows: "400", des: "种下去就是木头，马上加###0。" },
    { id: 504, name: "鬼影掌", ...circle(260), ...soldiers, ...foes, grows: "5 20", des: "放出###0只鬼手抓小兵，抓到的替我打###1秒工。" },
    { id: 505, name: "悬剑符", range: 250, ...physical(), grows: "60 12", des: "武将头顶悬把剑，每秒扎周围###0%攻击，共###1秒。" },
    { id: 506, name: "美人图", ...circle(320), ...everybody, ...foes, grows: "4", des: "展开一看，圈里的男兵全愣###0秒。" },
    { id: 507, name: "杜康酒", grows: "400", des: "干了！士气加###0。" },
    { id: 508, name: "疗伤膏", grows: "5 8", des: "抹上，每跳回###0%体力，抹###1秒。" },
    { id: 509, name: "援军令", ...circle(140), grows: "25", des: "没上场的武将来客串###0秒。" },
    { id: 510, name: "毒蛤蟆", ...circle(220), ...physical(1), ...soldiers, grows: "3 5 10", des: "###0只蛤蟆乱跳###2秒，每秒咬掉眼前###1%体力，运气好一口吞了。" },
    { id: 511, name: "将军印", grows: "10", des: "盖个章，请来的武将和蛤蟆加班###0秒。" },
    { id: 512, name: "金蟾", grows: "12", des: "全军坏状态清零，###0秒内不再中招。" },
    { id: 513, name: "雷遁术", range: 240, ...magic(), ...people, grows: "5 8", des: "武将带朵乌云上班，每秒劈周围###0%体力，共###1秒。" },
    { id: 514, name: "刻录符", grows: "0", des: "挑一位武将，技能白送一次。" },
    { id: 515, name: "嘲讽符", grows: "0", des: "骂两句，下一波马上到。" },
    { id: 516, name: "免战牌", grows: "25", des: "挂牌休息，###0秒内不来新敌人。" },
    { id: 517, name: "增援令", ...circle(260), grows: "3", des: "立刻到场###0个兵，战象只来一半。" },
    { id: 518, name: "行军散", ...circle(320), ...people, grows: "200 30", des: "圈里的自己人回###0点加###1%体力，微苦。" },
]);
