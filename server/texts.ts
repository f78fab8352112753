import { Board } from "../src/config/ids/Board";

/** Everything that the server says to players. */
export const TEXTS = {
    request: "请求有误，请重试！",
    tooLarge: "数据过大，无法处理！",
    tooOften: "操作太频繁，请稍后再试！",
    session: "登录已失效，请重新登录！",
    elsewhere: "账号已在别处登录！",
    locked: "账号已被封禁，请联系客服！",

    account: "账号或密码错误！",
    accountTaken: "账号已被注册！",
    accountForm: "账号和密码须以字母开头，由6到12位字母、数字、横线组成，且不能相同！",
    closedLogin: "暂不支持该登录方式！",
    ticket: "请先登录账号！",
    certificate: "身份证号码有误，请检查！",
    server: "服务器不存在或未开放！",

    role: "请先创建角色！",
    roleExists: "该服务器已有角色！",
    save: "存档数据有误，未能保存！",
    nameTaken: "名字已被使用！",
    word: "含有敏感词，请修改！",
    noPlayer: "玩家不存在！",

    /** What the chat is about until a game master says otherwise. */
    topic: "你家主公，今天被谁气到了？",

    product: "商品不存在！",
    payClosed: "暂未开放充值！",
    order: "订单不存在或已完成！",
    mail: "邮件不存在或已领取！",
    code: "礼包码无效！",
    codeUsed: "礼包码已被使用！",

    board: "排行榜不存在！",
    noOpponent: "暂时没有合适的对手，请稍后再试！",
    bossClosed: "首领将于19:00至21:00现身！",
    region: "地区不存在！",

    muted: "你已被禁言！",
    lineLength: "发言须为1到30个字！",
    notFriend: "对方不是你的好友！",
    self: "不能添加自己！",
    friendAlready: "对方已经是你的好友！",
    friendsFull: "好友数量已达上限！",
    appliesFull: "对方的好友申请太多，请稍后再试！",
    noApply: "申请已失效！",
    noGuildLine: "你还没有加入军团！",

    guildMember: "你已经加入了军团！",
    noGuild: "军团不存在！",
    guildFull: "军团人数已满！",
    guildApplied: "已经申请过该军团！",
    otherGuild: "对方已加入其他军团！",
    notMember: "对方不在军团中！",
    deputies: "副团长最多3名！",
    donation: "今日捐献次数已用完！",
    notice: "公告须为1到200个字！",
    stage: "关卡不存在！",
    stageDone: "关卡已被攻克！",

    staff: "没有权限！",
    attachment: "附件物品不存在或格式错误！",
    noSave: "来源账号没有存档！",
} as const;

/** What a guild's log tells of its members. */
export const GUILD_LOG = {
    founded: (name: string) => `${name}创建了军团`,
    joined: (name: string) => `${name}加入了军团`,
    left: (name: string) => `${name}离开了军团`,
    removed: (name: string) => `${name}被请出了军团`,
    led: (name: string, heir: string) => `${name}将团长之位传给了${heir}`,
    raised: (name: string) => `${name}升任副团长`,
    lowered: (name: string) => `${name}不再担任副团长`,
    donated: (name: string, exp: number) => `${name}捐献，军团经验+${exp}`,
    conquered: (name: string, stage: number) => `${name}攻克了第${stage}关`,
};

/** What comes with a day's ranking, by board. */
export const MAILS: Record<number, [title: string, text: string]> = {
    [Board.DUEL]: ["对决排名奖励", "昨日的拳头今日的赏。你在对决中名列第###0，奖品请收好。"],
    [Board.BOSS]: ["首领讨伐奖励", "首领倒下之前，你出的力排在第###0。这是你的一份。"],
    [Board.SOLO]: ["擂台排名奖励", "擂台收工，你站到了第###0。换双新鞋，明天再来。"],
};
