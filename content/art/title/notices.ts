/** An announcement: its title, then its text; "&" and "###" part them in the file, so neither may stand in a text. */
type Entry = [title: string, ...lines: string[]];

const head = (text: string): string => `<font color="#c8301a" size="19">${text}</font>`;

const NEWS: Entry = [
    "最新公告",
    head("平安城招主公啦！"),
    "",
    "平安城被判官一笔关进了幽冥塔，眼下还缺一位主公。有没有经验都行，穿睡衣来的优先。",
    "",
    head("进城须知"),
    "一、先给廖化穿好七件家当，再谈打仗。",
    "二、幽冥塔往下赢，乡亲就一位位放出来，城里的店越开越多。",
    "三、打输了别灰心，喝碗姜汤再来。",
    "四、出门记得点亮信号塔，手机等着满格。",
    "",
    head("账号安全"),
    "廖化不会问你要密码。问你要密码的，都不是廖化。",
];

const AGE: Entry = [
    "适龄提示",
    head("本游戏适合12岁及以上的玩家"),
    "",
    "一、本游戏是一款三国题材的塔防策略游戏，画面为卡通风格，故事轻松诙谐，没有恐怖血腥的内容。",
    "二、游戏中有聊天和军团功能，聊天内容由服务器过滤，请勿向他人透露个人信息。",
    "三、开启实名认证的服务器，会在进入游戏前核对年龄。",
    "四、未成年人请在监护人陪同下游玩，合理安排时间。",
    "",
    "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。",
];

const HELP: Entry = [
    "联系我们",
    head("遇到难处怎么办"),
    "",
    "登录后，点城里的“设置”，再点“客服”，那里有联系方式。",
    "进不了城的，请先检查网络，再点一次“进入游戏”。",
    "忘了密码或被封号的，点开画面下方的《用户协议》，从那里找客服。",
    "",
    "反馈时请写明所在的区和主公的名字，判官最喜欢填好的表格。",
];

const text = (...entries: Entry[]): string => entries.map(([title, ...lines]) => `${title}&${lines.join("<br>")}`).join("###");

/** Files of announcements by resource key; entry 0 is the news, entry 1 the age rating. */
export const NOTICES: Record<string, string> = {
    notice_txt: text(NEWS, AGE, HELP),
    notice200_txt: text(NEWS, AGE),
};
