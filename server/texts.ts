/*
 * Holds the wording of refusals, guild log lines and ranking mails, so that other modules refer to
 * a key and not to a sentence. Limits named in the sentences, such as 30 characters or 19 to 21
 * o'clock, are plain text and must be changed by hand along with the rule they describe. In
 * `MAILS`, the marker `###0` is replaced by the rank when rewards are settled; only its first
 * occurrence is replaced, so a text should hold it once. A rewarded board without an entry there
 * would make settling fail.
 */
import { Board } from "../src/config/ids/Board";

/** Everything that the server says to players. */
export const TEXTS = {
    request: "请求有误，请重试！",
    tooLarge: "数据过大，无法处理！",
    tooOften: "点得太频繁了，歇口气再来。",
    session: "登录已失效，请重新登录！",
    elsewhere: "账号已在别处登录！",
    locked: "账号已被封禁，请联系客服！",

    account: "账号或密码不对，再看一眼。",
    accountTaken: "这个账号有人用了，换一个。",
    accountForm: "账号和密码用字母开头，只用字母、数字、-和_，6到12位，两个不能一样。",
    closedLogin: "暂不支持该登录方式！",
    ticket: "请先登录账号！",
    certificate: "身份证号码有误，请检查！",
    tooYoung: "本游戏适合12岁及以上的玩家，长大了再来！",
    uncertified: "请重新登录，先完成实名认证！",
    server: "服务器不存在或未开放！",

    role: "请先创建角色！",
    roleExists: "该服务器已有角色！",
    save: "存档数据有误，未能保存！",
    nameTaken: "这名字有人叫了，换一个。",
    word: "里面有不让说的词，改一改。",
    noPlayer: "没有这位主公，看看编号对不对。",

    /** The topic of the chat until a game master sets one. */
    topic: "你家主公，今天被谁气到了？",

    product: "商品不存在！",
    payClosed: "暂未开放充值！",
    order: "订单不存在或已完成！",
    bought: "买过了，别再掏钱。还没到手就去商城查订单。",
    mail: "这封信领过了，或者过期了。",
    code: "这个兑换码没用，看看有没有抄错。",
    codeUsed: "这个兑换码用过了。",

    board: "排行榜不存在！",
    noOpponent: "眼下没有合适的对手，过会儿再来。",
    bossClosed: "首领只在19点到21点见客。",
    bossFights: "今天打够了，明天再来。",
    region: "地区不存在！",

    muted: "你被禁言了，先歇歇嗓子。",
    crowd: "大家都抢着说话，等几秒再来。",
    lineLength: "一句话最多30个字。",
    notFriend: "你们还不是好友。",
    self: "不用加自己，你们早就认识。",
    friendAlready: "早就是好友了。",
    friendsFull: "好友满了，先删一位。",
    hisFriendsFull: "他的好友满了，晚点再加。",
    appliesFull: "他门口排满了人，晚点再来。",
    noApply: "申请已失效！",
    noGuildLine: "先加入一个军团。",

    guildMember: "你已经有军团了。",
    noGuild: "没有这个军团，看看编号对不对。",
    guildFull: "这个军团满员了。",
    guildApplied: "已经申请过了，等回话。",
    otherGuild: "他已经有军团了。",
    notMember: "他不在这个军团里。",
    deputies: "副团长最多三位，先免一位。",
    donation: "今天捐完了，明天再来。",
    notice: "公告写1到200个字。",
    stage: "关卡不存在！",
    stageDone: "这关有人打下来了，换一关。",

    staff: "没有权限！",
    notMuted: "这位主公没被禁言，看看编号对不对。",
    attachment: "附件物品不存在或格式错误，装备每项只能写一件！",
    noSave: "来源账号没有存档！",
} as const;

/** The lines of a guild's log. */
export const GUILD_LOG = {
    // The functions return finished text, so a line keeps the name that was passed, whatever the
    // player is called later.
    founded: (name: string) => `${name}创建了军团`,
    joined: (name: string) => `${name}加入了军团`,
    left: (name: string) => `${name}离开了军团`,
    removed: (name: string) => `${name}被请出了军团`,
    // The former leader comes first, the heir second; both are strings, so the type check does not
    // notice a swap.
    led: (name: string, heir: string) => `${name}将团长之位传给了${heir}`,
    raised: (name: string) => `${name}升任副团长`,
    lowered: (name: string) => `${name}不再担任副团长`,
    // The plus sign is part of the text: 20 ends the line with "+20".
    donated: (name: string, exp: number) => `${name}捐献，军团经验+${exp}`,
    // The stage number is printed as passed, without an offset: 3 gives "第3关".
    conquered: (name: string, stage: number) => `${name}攻克了第${stage}关`,
};

/** The mails with the rewards of a day's ranking, by board. */
export const MAILS: Record<number, [title: string, text: string]> = {
    [Board.DUEL]: ["对决排名奖励", "白天的拳头，晚上的赏。对决你排第###0名，奖品收好。"],
    [Board.BOSS]: ["首领讨伐奖励", "打首领，你出的力排第###0名。这是你的一份。"],
    [Board.SOLO]: ["擂台排名奖励", "擂台收工，你站到了第###0名。换双新鞋，明天再来。"],
};
