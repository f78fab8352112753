import { everybody, everywhere, magic, ON, physical, skills } from "../skillRows";

/** Skills that are found on the silk scrolls of the ambush. */
// biome-ignore format: one skill a line
export const skill = [
    ...skills(5, [
        { id: 600, name: "寒风", during: ON.blow, grows: "15-45", des: "打谁谁冷，走路慢###0%。" },
        { id: 601, name: "连箭", during: ON.strike, grows: "1~4", des: "一次多射###0个人。" },
        { id: 602, name: "横击·左", during: ON.blow, range: 260, ...physical(), grows: "30-80", des: "往左捅一排，###0%攻击。" },
        { id: 603, name: "横击·右", during: ON.blow, range: 260, ...physical(), grows: "30-80", des: "往右捅一排，###0%攻击。" },
        { id: 604, name: "纵击·上", during: ON.blow, range: 200, ...physical(), grows: "30-80", des: "往上捅一列，###0%攻击。" },
        { id: 605, name: "纵击·下", during: ON.blow, range: 200, ...physical(), grows: "30-80", des: "往下捅一列，###0%攻击。" },
        { id: 606, name: "锋刃", during: ON.blow, grows: "0.5-2.5", des: "近身有###0%几率一刀带走。" },
        { id: 610, name: "武修", during: ON.birth, grows: "8-32", des: "出门前先练功，攻击加###0%。" },
        { id: 611, name: "振奋", during: ON.dodge, grows: "1-5", des: "每躲开一下，攻速加###0。" },
        { id: 612, name: "暴怒", during: ON.wound, grows: "0.04-0.12", des: "每挨三下，暴击倍数加###0。" },
        { id: 613, name: "法术狂徒", during: ON.birth, grows: "0.05-0.17", des: "每放一次技能，法暴倍数加###0。" },
        { id: 614, name: "穿透", during: ON.blow, grows: "1-5", des: "每打一下，削掉对方###0%物防。" },
        { id: 615, name: "腐蚀", during: ON.blow, grows: "1-5", des: "每打一下，化掉对方###0%法防。" },
        { id: 616, name: "血刃", during: ON.blow, grows: "4-16", des: "每打一下，回血，回攻击的###0%。" },
        { id: 617, name: "勇武", during: ON.blow, grows: "0.3-1.1", des: "每打一下，再敲掉对方满体力的###0%。" },
        { id: 619, name: "幻象", during: ON.blow, grows: "4-12 5-9", des: "有###0%几率分出一个影子，陪打###1秒。" },
        { id: 620, name: "武术", during: ON.strike, grows: "7~3", des: "每热身###0下，下一下翻倍。" },
        { id: 621, name: "冥火", during: ON.birth, ...everywhere, ...everybody, cooldown: 12, grows: "3-11", des: "每12秒烧全场，掉眼前###0%体力。" },
        { id: 622, name: "水龙", during: ON.birth, ...everywhere, ...magic(), cooldown: 12, grows: "50-170", des: "每12秒放水龙，全场挨###0%攻击。" },
        { id: 623, name: "天罚", during: ON.birth, ...everywhere, ...everybody, cooldown: 20, grows: "0.8-2", des: "每20秒全场罚站###0秒，站成石头。" },
        { id: 624, name: "极冻", during: ON.birth, ...everywhere, ...everybody, cooldown: 15, grows: "2-6", des: "每15秒全场打哆嗦###0秒，走不快。" },
        { id: 625, name: "天命", during: ON.birth, ...everywhere, ...everybody, grows: "24-12", des: "每###0秒翻一次生死簿，翻到谁算谁。" },
        { id: 629, name: "武法双修", during: ON.blow, grows: "0.6-2.2", des: "每打三下，技能快###0秒。" },
    ]),
    ...skills(1, [
        { id: 607, name: "霜箭", during: ON.blow, grows: "0", des: "连箭带霜，中箭的走不快。" },
        { id: 608, name: "霜横", during: ON.blow, grows: "0", des: "左右横击带霜。" },
        { id: 609, name: "霜纵", during: ON.blow, grows: "0", des: "上下纵击带霜。" },
        { id: 618, name: "集火", during: ON.blow, grows: "0", des: "敌人越多，打得越疼。" },
    ]),
];
