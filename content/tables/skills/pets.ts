import { around, aroundTarget, magic, ON, physical, skills } from "../skillRows";

/** Talents of pets, and what each kind does itself. */
// biome-ignore format: one skill a line
export const skill = [
    ...skills(5, [
        { id: 801, name: "连挠", during: ON.blow, grows: "8-24", des: "有###0%几率再挠一下。" },
        { id: 802, name: "破闪", during: ON.strike, grows: "20-60", des: "有###0%几率让对方躲不开。" },
        { id: 803, name: "破甲", during: ON.strike, grows: "10-30", des: "有###0%几率一口咬穿物防。" },
        { id: 804, name: "噬命", during: ON.blow, grows: "30-70 4-12", des: "咬倒一个，有###0%几率回###1%体力。" },
        { id: 805, name: "蓄甲", during: ON.wound, grows: "40-80 15-35", des: "挨了暴击，有###0%几率物防加###1%。" },
        { id: 806, name: "蓄法", during: ON.wound, grows: "40-80 15-35", des: "挨了法术暴击，有###0%几率法防加###1%。" },
        { id: 807, name: "物减", during: ON.hurt, grows: "20-40 15-35", des: "有###0%几率少挨###1%的刀。" },
        { id: 808, name: "法减", during: ON.hurt, grows: "20-40 15-35", des: "有###0%几率少挨###1%的法术。" },
        { id: 809, name: "快爪", during: ON.birth, grows: "6-26", des: "爪子快，攻速加###0。" },
        { id: 810, name: "技伤", during: ON.birth, grows: "6-26", des: "技能多疼###0%。" },
        { id: 811, name: "驱散", during: ON.blow, grows: "8-24", des: "有###0%几率把对方的增益一口吹灭。" },
        { id: 812, name: "高攻", during: ON.birth, grows: "6-22", des: "攻击加###0%，就是凶。" },
        { id: 813, name: "气运", during: ON.birth, grows: "10-30", des: "有###0%几率把技能再放一遍。" },
        { id: 814, name: "涅槃", during: ON.death, grows: "20-60", des: "倒下后有###0%几率拍拍灰站起来，一场一次。" },
        { id: 815, name: "激昂", during: ON.blow, grows: "4-16 0.3", des: "每咬一口喊一声，全队攻速加###0，持续###1秒。" },
    ]),
    ...skills(10, [
        { id: 901, name: "龙之叹息", during: ON.blow, ...aroundTarget(240), ...magic(1), grows: "15-24 100-280", des: "有###0%几率叹口气，###1%攻击；武将们暴击跟着涨。" },
        { id: 902, name: "虎啸震天", during: ON.blow, ...around(260), ...physical(1), grows: "15-24 100-280", des: "有###0%几率吼一声，###1%攻击；武将们暴击跟着涨。" },
        { id: 903, name: "朱雀之印", during: ON.blow, ...aroundTarget(260), ...magic(1), grows: "15-24 100-280 20-60", des: "有###0%几率盖个火印，###1%攻击；5秒内印里放技能的武将，反挨###2%。" },
        { id: 904, name: "雷霆践踏", during: ON.blow, ...aroundTarget(260), ...physical(1), grows: "15-24 90-250 30-75", des: "有###0%几率跺脚，###1%攻击，智将再挨###2%；武将们闪避涨一点。" },
        { id: 905, name: "天启封印", during: ON.blow, ...aroundTarget(260), ...magic(1), grows: "15-24 90-250 30-75", des: "有###0%几率贴封印，###1%攻击，敏将再挨###2%；宠物们皮更厚。" },
        { id: 906, name: "徐风流云", during: ON.blow, ...aroundTarget(300), ...magic(1), grows: "15-24 100-280 30-75 40-76 3-7", des: "有###0%几率起风，三下共###1%攻击，力将再挨###2%；###3%几率给附近武将回###4%体力。" },
        { id: 907, name: "穷凶极恶", during: ON.blow, ...aroundTarget(220), ...physical(1), grows: "15-24 240-600 20-38 1-2 20-38 2-3", des: "有###0%几率扑上去咬，###1%攻击里三分之一先到账；###2%几率补咬###3倍，###4%几率咬得他###5秒不敢放技能。" },
    ]),
];
