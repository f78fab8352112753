import { ownUnits } from "../units";

/** The soldiers that heroes lead. */
// biome-ignore format: one unit a line
export const { role, role_skin } = ownUnits([
    { id: 101, name: "刀兵", main: "power", range: 45, skill: 201, favour: 239, des: "便宜管用，人越多越敢打。专抓抢粮贼。" },
    { id: 102, name: "枪兵", main: "agility", range: 60, skill: 202, favour: 231, des: "够得远，扎得透。轻骑见了绕着走。" },
    { id: 103, name: "弓兵", main: "agility", range: 210, bullet: "arrow", skill: 210, des: "先到先射，越射越快。别让人贴脸。" },
    { id: 104, name: "盾兵", main: "power", range: 40, skill: 219, favour: 233, des: "血厚手轻，专门替弓兵挡箭。" },
    { id: 105, name: "矿工", main: "power", range: 40, skill: 217, blunt: true, des: "会挖矿的只有他，派个人看着点。" },
    { id: 106, name: "弩兵", main: "agility", range: 230, bullet: "bolt", skill: 212, favour: 232, des: "弩箭又慢又重，重盾也能敲开。" },
    { id: 107, name: "藤甲兵", main: "power", range: 45, skill: 208, favour: 237, des: "全身是木头，只费一点矿。打他的人手疼。" },
    { id: 108, name: "骑兵", main: "agility", range: 60, skill: 207, favour: 234, des: "跑得最快，谁放冷箭就闪到谁脸上。" },
    { id: 109, name: "樵夫", main: "power", range: 40, skill: 205, des: "会砍树的只有他，斧头从不打人。" },
    { id: 110, name: "舞姬", main: "agility", range: 190, bullet: "petals", skill: 214, cry: "woman", des: "跳一段，对面就看呆了。" },
    { id: 111, name: "哨兵", main: "wit", range: 40, skill: 211, blunt: true, des: "走到前头盖一座哨塔，塔比他能打。" },
    { id: 112, name: "军医", main: "wit", range: 190, bullet: "herbs", skill: 216, des: "一边走一边给小兵上药。" },
    { id: 113, name: "道士", main: "wit", range: 200, bullet: "charm", skill: 215, des: "请雷公劈一小片，成本是一张黄纸。" },
    { id: 114, name: "虎卫", main: "power", range: 50, skill: 209, des: "贵，但是一下比一下狠。" },
    { id: 115, name: "锤兵", main: "power", range: 45, skill: 218, favour: 141, blunt: true, des: "抡起来砸一片，望楼也怕他。" },
    { id: 116, name: "狼牙兵", main: "power", range: 50, skill: 220, blunt: true, des: "一棒下去，对面先数星星。" },
    { id: 117, name: "火巫", main: "wit", range: 200, bullet: "fireBall", skill: 228, favour: 210, cry: "woman", des: "放火成片，越烧越来劲。兀突骨最怕她。" },
    { id: 118, name: "水兵", main: "agility", range: 55, skill: 226, des: "滑不留手，泼完水就躲。" },
    { id: 119, name: "投石兵", main: "power", range: 220, bullet: "stone", skill: 223, favour: 218, des: "石头落地砸一圈，对付箭塔正好。" },
    { id: 120, name: "吹箭手", main: "agility", range: 200, bullet: "dart", skill: 224, des: "毒针专治大块头，矿也省。" },
    { id: 121, name: "陷阵兵", main: "power", range: 60, skill: 221, favour: 235, des: "杀上头以后，力士也得让路。" },
    { id: 122, name: "战象", main: "power", range: 70, type: 2, skill: 213, cry: "beast", des: "一头象就是一堵会走的墙。" },
    { id: 123, name: "锦帆贼", main: "agility", range: 45, skill: 203, favour: 236, des: "打倒一个捡一袋柴火，还爱偷投石车。" },
    { id: 124, name: "西凉铁骑", main: "power", range: 65, skill: 222, favour: 238, des: "冲得最狠，一路冲到敌军医面前。" },
    { id: 125, name: "鬼兵", main: "wit", range: 45, skill: 204, cry: "ghost", des: "让活的腿软，让倒下的换边站。" },
    { id: 126, name: "死士", main: "agility", range: 45, skill: 206, des: "一爪撕掉一大块，自己也活不久。" },
    { id: 127, name: "校刀手", main: "power", range: 60, skill: 234, des: "刀重，脾气更重，常常多补一刀。" },
]);
