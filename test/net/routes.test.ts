/*
 * Sends the client's requests to a real server, one area of the game after another, and checks
 * what the client makes of the replies. A spy on `HttpProxy.send` notes the class of each request,
 * and the last test compares these names with the request files on disk. One player goes through
 * all tests, so the clock, name, guild, mails and session that one test leaves behind are what the
 * next begins with. Two further players talk to the server directly and act as friends, applicants
 * and guild members. Where a request should be refused, the test uses `ask` and expects null,
 * because `answer` would throw.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Counter } from "../../src/config/ids/Counter";
import { Good } from "../../src/config/ids/Good";
import { SerBossProxy } from "../../src/model/boss/SerBossProxy";
import { SheepProxy } from "../../src/model/boss/SheepProxy";
import { FriendProxy } from "../../src/model/chat/FriendProxy";
import { DuelProxy } from "../../src/model/duel/DuelProxy";
import { GoodProxy } from "../../src/model/good/GoodProxy";
import { HeroProxy } from "../../src/model/hero/HeroProxy";
import { LordProxy } from "../../src/model/lord/LordProxy";
import { MarkProxy } from "../../src/model/mark/MarkProxy";
import { UnionProxy } from "../../src/model/union/UnionProxy";
import { ask } from "../../src/net/ask";
import { HttpProxy } from "../../src/net/HttpProxy";
import { Cert_Submit_Req } from "../../src/net/req/account/Cert_Submit_Req";
import { Cert_Update_Req } from "../../src/net/req/account/Cert_Update_Req";
import { Check_Sensitive_Req } from "../../src/net/req/account/Check_Sensitive_Req";
import { Login_Req } from "../../src/net/req/account/Login_Req";
import { Login_Uid_Req } from "../../src/net/req/account/Login_Uid_Req";
import { QS_Check_Login_Req } from "../../src/net/req/account/QS_Check_Login_Req";
import { Rename_Req } from "../../src/net/req/account/Rename_Req";
import { RZ_Check_Login_Req } from "../../src/net/req/account/RZ_Check_Login_Req";
import { Chat_Online_Req } from "../../src/net/req/chat/Chat_Online_Req";
import { Chat_Open_Req } from "../../src/net/req/chat/Chat_Open_Req";
import { Friend_Add_Apply_Req } from "../../src/net/req/chat/Friend_Add_Apply_Req";
import { Friend_Apply_Agree_Req } from "../../src/net/req/chat/Friend_Apply_Agree_Req";
import { Friend_Apply_Get_Req } from "../../src/net/req/chat/Friend_Apply_Get_Req";
import { Friend_Apply_Refuse_Req } from "../../src/net/req/chat/Friend_Apply_Refuse_Req";
import { Friend_Del_Req } from "../../src/net/req/chat/Friend_Del_Req";
import { Friend_Get_List_Req } from "../../src/net/req/chat/Friend_Get_List_Req";
import { Gm_Add_MassMail_Req } from "../../src/net/req/gm/Gm_Add_MassMail_Req";
import { Gm_Add_SystemMail_Req } from "../../src/net/req/gm/Gm_Add_SystemMail_Req";
import { Gm_add_PersonMail_Req } from "../../src/net/req/gm/Gm_add_PersonMail_Req";
import { Gm_Black_Req } from "../../src/net/req/gm/Gm_Black_Req";
import { Gm_Chat_Addblack_Req } from "../../src/net/req/gm/Gm_Chat_Addblack_Req";
import { Gm_Chat_Delblack_Req } from "../../src/net/req/gm/Gm_Chat_Delblack_Req";
import { Gm_Chat_Getall_Req } from "../../src/net/req/gm/Gm_Chat_Getall_Req";
import { Gm_Copy_Req } from "../../src/net/req/gm/Gm_Copy_Req";
import { Gm_Forbid_Req } from "../../src/net/req/gm/Gm_Forbid_Req";
import { Gm_Login_Req } from "../../src/net/req/gm/Gm_Login_Req";
import { Gm_Rank_Req } from "../../src/net/req/gm/Gm_Rank_Req";
import { Gm_Topic_Req } from "../../src/net/req/gm/Gm_Topic_Req";
import { Zhibiao_Add_Req } from "../../src/net/req/gm/Zhibiao_Add_Req";
import { Zhibiao_Count_Req } from "../../src/net/req/gm/Zhibiao_Count_Req";
import { Zhibiao_Uid_Req } from "../../src/net/req/gm/Zhibiao_Uid_Req";
import { Exchange_Req } from "../../src/net/req/mail/Exchange_Req";
import { Mail_Remove_Req } from "../../src/net/req/mail/Mail_Remove_Req";
import { Mail_Reward_Req } from "../../src/net/req/mail/Mail_Reward_Req";
import { MailProxy } from "../../src/net/req/mail/MailProxy";
import { Alipay_Confirm_Order_Req } from "../../src/net/req/pay/Alipay_Confirm_Order_Req";
import { Alipay_Create_Order_Req } from "../../src/net/req/pay/Alipay_Create_Order_Req";
import { Indent_Confirm_Req } from "../../src/net/req/pay/Indent_Confirm_Req";
import { Indent_Get_Process_Req } from "../../src/net/req/pay/Indent_Get_Process_Req";
import { Indent_Timepay_Req } from "../../src/net/req/pay/Indent_Timepay_Req";
import { QS_Create_Order_Req } from "../../src/net/req/pay/QS_Create_Order_Req";
import { Wxpay_Create_Order_Req } from "../../src/net/req/pay/Wxpay_Create_Order_Req";
import { Bird_Get_Ban_Req } from "../../src/net/req/rank/Bird_Get_Ban_Req";
import { Boss_Battle_End_Req } from "../../src/net/req/rank/Boss_Battle_End_Req";
import { Boss_Battle_Start_Req } from "../../src/net/req/rank/Boss_Battle_Start_Req";
import { Boss_Get_Status_Req } from "../../src/net/req/rank/Boss_Get_Status_Req";
import { Duel_Enter_Req } from "../../src/net/req/rank/Duel_Enter_Req";
import { Duel_Get_Rival_Req } from "../../src/net/req/rank/Duel_Get_Rival_Req";
import { Get_Player_Lord_Req } from "../../src/net/req/rank/Get_Player_Lord_Req";
import { Rank_Get_Opponent_Req } from "../../src/net/req/rank/Rank_Get_Opponent_Req";
import { Rank_Submit_Req } from "../../src/net/req/rank/Rank_Submit_Req";
import { Sheep_Add_Score_Req } from "../../src/net/req/rank/Sheep_Add_Score_Req";
import { Sheep_Get_Rank_Req } from "../../src/net/req/rank/Sheep_Get_Rank_Req";
import { Farwar_Enter_Req } from "../../src/net/req/union/Farwar_Enter_Req";
import { Farwar_Finish_Req } from "../../src/net/req/union/Farwar_Finish_Req";
import { Farwar_Start_Req } from "../../src/net/req/union/Farwar_Start_Req";
import { Farwar_Win_Req } from "../../src/net/req/union/Farwar_Win_Req";
import { Union_Addapply_Req } from "../../src/net/req/union/Union_Addapply_Req";
import { Union_Agreeapply_Req } from "../../src/net/req/union/Union_Agreeapply_Req";
import { Union_Cession_Req } from "../../src/net/req/union/Union_Cession_Req";
import { Union_CheckCreate_Req } from "../../src/net/req/union/Union_CheckCreate_Req";
import { Union_CheckIn_Req } from "../../src/net/req/union/Union_CheckIn_Req";
import { Union_Create_Req } from "../../src/net/req/union/Union_Create_Req";
import { Union_Dismiss_Req } from "../../src/net/req/union/Union_Dismiss_Req";
import { Union_Donate_Req } from "../../src/net/req/union/Union_Donate_Req";
import { Union_Enter_Req } from "../../src/net/req/union/Union_Enter_Req";
import { Union_Fire_Req } from "../../src/net/req/union/Union_Fire_Req";
import { Union_Get_Apply_Req } from "../../src/net/req/union/Union_Get_Apply_Req";
import { Union_Get_List_Req } from "../../src/net/req/union/Union_Get_List_Req";
import { Union_Get_Log_Req } from "../../src/net/req/union/Union_Get_Log_Req";
import { Union_Get_Member_Req } from "../../src/net/req/union/Union_Get_Member_Req";
import { Union_Hire_Req } from "../../src/net/req/union/Union_Hire_Req";
import { Union_Kick_Req } from "../../src/net/req/union/Union_Kick_Req";
import { Union_Notice_Req } from "../../src/net/req/union/Union_Notice_Req";
import { Union_Quit_Req } from "../../src/net/req/union/Union_Quit_Req";
import { Union_Refuseapply_Req } from "../../src/net/req/union/Union_Refuseapply_Req";
import { Save_Req } from "../../src/net/store/Save_Req";
import { StoreProxy } from "../../src/net/store/StoreProxy";
import { at, Player } from "../server/Player";
import { stopServers } from "../server/start";
import { staffedFile } from "../server/withStaff";
import { answer, online, register } from "../worlds/online";

/**
 * Only the keys of the glob are used, so no module is loaded by it. A request class must bear the
 * name of its file, since the spy notes class names and these are file names.
 */
const classes = Object.keys(import.meta.glob("../../src/net/{req,store,clock}/**/*_Req.ts")).map(file => /(\w+)\.ts$/.exec(file)![1]);
/**
 * Filled by the spy in `beforeAll` and read by the last test.
 */
const sent = new Set<string>();
let game: Awaited<ReturnType<typeof online>>;
let password: string;
let uid: number;
let friend: Player;
let third: Player;

/** All tests of this file use one player, in their order. */
beforeAll(async () => {
    const staffed = await staffedFile();
    password = String(staffed.password);
    // Stands in for the platforms' login check: the token "good" gives back the uid, and anything
    // else is refused with null.
    const identify = async (_: number, token: string, uid: string) => (token === "good" ? uid : null);
    // The three addresses are the ways in which a local connection can appear: IPv4, IPv6, and
    // IPv4 written as IPv6. The login by uid in a later test comes from there.
    game = await online({ identify, developers: ["127.0.0.1", "::1", "::ffff:127.0.0.1"], payment: "sandbox" }, staffed.file);
    // Taken before the spy is installed, as the wrapper has to call the real method and not
    // itself.
    const { send } = HttpProxy.prototype;
    // Needs a `function` with its own `this`, because the spy sits on the prototype and must pass
    // on the instance it was called on.
    vi.spyOn(HttpProxy.prototype, "send").mockImplementation(function (this: HttpProxy, request, ...rest) {
        sent.add(request.constructor.name);
        send.call(this, request, ...rest);
    });
    // Comes after the spy, so that the requests for registering and the first login are counted
    // too.
    await register("liubei-1", "刘备");
    uid = StoreProxy.instance.cache.account!.uid;
    // Later tests put hero 101 into teams and ranking entries. The save below brings these heroes
    // to the server before that.
    for (const id of [101, 102, 103, 104, 105]) HeroProxy.instance.addEmploy(id, 0);
    await answer(new Save_Req());
    // These two have no client state of their own; whatever they do goes straight to the server's
    // routes.
    friend = await new Player(game.url, "关羽").create("guanyu-1");
    third = await new Player(game.url, "张飞").create("zhangfei");
});
afterAll(() => {
    vi.restoreAllMocks();
    vi.unstubAllGlobals();
    stopServers();
});

test("accounts", async () => {
    // Logs in again to the account that `register` made, with the same name and password.
    await answer(new Login_Req(), false, 0, "liubei-1", "secret-1");
    expect(StoreProxy.instance.cache.account).toMatchObject({ username: "liubei-1", password: "secret-1", channel: 0 });
    await answer(new Cert_Submit_Req(), "11010519491231002X", "刘备");
    expect(await ask(new Cert_Update_Req(), 40)).toBeNull();
    expect(await answer(new RZ_Check_Login_Req(), "good", "77")).toEqual([expect.any(String)]);
    // The token is not "good", so `identify` gives null and the client shows the failure noted
    // below.
    expect(await ask(new RZ_Check_Login_Req(), "bad", "77")).toBeNull();
    expect(game.said.at(-1)).toBe("popText:登录信息验证失败（0），请重试！");
    expect(await ask(new QS_Check_Login_Req(), "bad", "77")).toBeNull();
    // The ranking entry and the guild's leader are checked under this new name further down.
    await answer(new Rename_Req(), "玄德");
    expect(StoreProxy.instance.store.nickname).toBe("玄德");
    await answer(new Check_Sensitive_Req(), 1, "云长");
});

test("payments", async () => {
    // The order is confirmed at once, with no payment in between; the server runs with sandbox
    // payments.
    const [order] = await answer(new QS_Create_Order_Req(), 5);
    expect(await answer(new Indent_Confirm_Req(), order)).toEqual([{ price: 6, reward: "1001&60", type: 4, id: 5 }]);
    // The client's own state has to follow the confirmation. These totals cannot be read off the
    // reply: it names 60 of the good, while the balance stands at 120.
    expect([
        StoreProxy.instance.store.curPay.v,
        MarkProxy.instance.getValue(Counter.VIP_EXP),
        GoodProxy.instance.getNum(Good.INGOT),
    ]).toEqual([6, 24, 120]);
    // Sums what was paid between the two times. It has to come before the next order is paid, so
    // that only the 6 of the first one counts.
    expect(await answer(new Indent_Timepay_Req(), at(0), at(23))).toEqual([6]);
    // Created and paid but never confirmed with `Indent_Confirm_Req`, so this order has to show up
    // in the list of pending ones.
    const [alipay] = await answer(new Alipay_Create_Order_Req(), 2);
    const [paid] = await answer(new Alipay_Confirm_Order_Req(), alipay);
    // The time is that of the test's clock, which still stands at noon.
    expect(await answer(new Indent_Get_Process_Req())).toEqual([[{ order_id: paid, shopid: 2, create_time: "2026-05-10 12:00:00" }]]);
    expect(await answer(new Wxpay_Create_Order_Req(), 1)).toEqual([{ id: expect.any(String), detail: {} }]);
});

test("boards and arenas", async () => {
    // The clock stays in the evening for the tests that follow; the guild's log depends on it.
    game.now = at(19);
    const [rankNum, rankList] = await answer(new Rank_Submit_Req(), 0, 900, false, 50, ["玄德", 1, 900, 101, "3天", 6]);
    // Ranks count from 1 and the list from 0.
    expect(rankList[rankNum - 1]).toMatchObject({ uid, score: 900, rankNum });
    // Six extras were sent, and the last two, "3天" and 6, come back empty. The separator is the
    // full-width comma.
    expect(rankList[rankNum - 1].strExtra).toBe("玄德，1，900，101，，");
    const team = "101&0&10&101";
    expect(await answer(new Duel_Enter_Req(), 1, 100, true, 10, ["玄德", 101, "1&2&3&0", team, "", "3天", 6, 1])).toHaveLength(2);
    // The reply itself is not looked at: the request fills the list in `DuelProxy`, which is read
    // next.
    await answer(new Duel_Get_Rival_Req());
    const [rival] = DuelProxy.instance.list;
    // No other player has entered in this file, yet there must be at least five rivals to choose
    // from.
    expect(DuelProxy.instance.list.length).toBeGreaterThanOrEqual(5);
    expect(rival).toMatchObject({ uid: expect.any(Number), nickname: expect.any(String), level: expect.any(Number) });
    expect(rival.teamMain.length).toBeGreaterThan(0);
    // The lord arrives as a JSON string, so it has to be parsed before its heroes can be counted.
    expect(JSON.parse((await answer(new Get_Player_Lord_Req(), rival.uid))[0]).hero.length).toBeGreaterThan(0);
    await answer(new Rank_Submit_Req(), 8, 1000, true, 20, ["玄德", 50, 1, [101, 102]]);
    const [opponent] = await answer(new Rank_Get_Opponent_Req(), 8, 0);
    // Extras count from 0, so 3 is the fourth one, where the player's own entry carries the hero
    // ids [101, 102]. It must come back as a list of numbers and not as text.
    expect(opponent.getExtra(3)).toEqual(expect.arrayContaining([expect.any(Number)]));
    await answer(new Sheep_Add_Score_Req(), 5, 2);
    await answer(new Sheep_Get_Rank_Req());
    expect(SheepProxy.instance.getRankNum(2)).toBeGreaterThan(0);
    expect(await answer(new Boss_Battle_Start_Req())).toEqual([0]);
    // Lets ten seconds of fight pass between start and end. The clock is not set back, so
    // everything later happens at 19:00:10.
    game.now += 10_000;
    await answer(new Boss_Battle_End_Req(), 1000);
    await answer(new Boss_Get_Status_Req());
    // 1000 points of damage were reported, so the boss had 1,000,000 before.
    expect(SerBossProxy.instance.curHP.v).toBe(999_000);
    expect(await answer(new Bird_Get_Ban_Req())).toEqual([expect.stringMatching(/^\d+(&\d+)*$/)]);
});

test("chat and friends", async () => {
    // Asked before the player opens the chat himself, so nobody is counted yet.
    expect(await answer(new Chat_Online_Req())).toEqual([0]);
    await answer(new Chat_Open_Req());
    await answer(new Friend_Add_Apply_Req(), third.uid);
    // Both apply with an empty name and level 0. The list below still shows 关羽 with level 30, so
    // the server uses what it knows of a player and not what the request claims.
    for (const player of [friend, third]) await player.send("friend_addapply", { oppoUid: uid, nickname: "", level: 0, vip: 0 });
    const [applies] = await answer(new Friend_Apply_Get_Req());
    expect(applies).toContainEqual(expect.objectContaining({ uid: friend.uid, nickname: "关羽", level: 30 }));
    // One application is accepted and the other refused, so that both routes are used with a real
    // application behind them.
    await answer(new Friend_Apply_Agree_Req(), friend.uid);
    await answer(new Friend_Apply_Refuse_Req(), third.uid);
    await answer(new Friend_Get_List_Req());
    // The friend is found only after the list was fetched, since the request stores it in
    // `FriendProxy`.
    expect(FriendProxy.instance.getFriend(friend.uid)).toMatchObject({ nickname: "关羽", isOnline: false });
    await answer(new Friend_Del_Req(), friend.uid);
});

test("the guild and its war", async () => {
    const union = UnionProxy.instance;
    // Without a guild the request is still accepted, and its content is null.
    expect(await answer(new Union_Enter_Req())).toEqual([null]);
    // The list already has a guild in it before this file creates one, which gives the player
    // something to apply to.
    const [guilds] = await answer(new Union_Get_List_Req());
    expect(await answer(new Union_Addapply_Req(), guilds[0].unionID)).toEqual([guilds[0].getExtra(0)]);
    await answer(new Union_CheckCreate_Req(), "桃园");
    await answer(new Union_Create_Req(), "桃园");
    // Entering again after the creation loads the guild's data, which the checks below read from
    // `UnionProxy`.
    await answer(new Union_Enter_Req());
    expect(union.data).toMatchObject({ unionname: "桃园", leaderName: "玄德" });
    expect(LordProxy.instance.vo.isUnion).toBe(true);
    await answer(new Union_CheckIn_Req());
    // Lets another player apply to the guild that the client is in. The id is read at each call,
    // so this works only while the player is a member.
    const join = (player: Player) => player.get("union_addapply", { unionID: union.enterID, extra: [player.name, 0, 30, 100] });
    for (const player of [friend, third]) await join(player);
    // Sorted, because the order of the applications is not part of what is tested.
    expect((await answer(new Union_Get_Apply_Req()))[0].map(apply => apply.nickname).sort()).toEqual(["关羽", "张飞"]);
    await answer(new Union_Refuseapply_Req(), third.uid);
    await answer(new Union_Agreeapply_Req(), friend.uid);
    // An accepted applicant starts at level 3; being hired below raises him to 2, so a lower
    // number is a higher rank.
    expect(union.data!.getMember(friend.uid)).toMatchObject({ nickname: "关羽", level: 3 });
    await answer(new Union_Hire_Req(), friend.uid);
    // The members are fetched again, so that the level is read from the server's answer.
    await answer(new Union_Get_Member_Req());
    expect(union.data!.getMember(friend.uid)!.level).toBe(2);
    await answer(new Union_Fire_Req(), friend.uid);
    await answer(new Union_Notice_Req(), "同心协力");
    expect(await answer(new Union_Donate_Req(), 1)).toEqual([100]);
    // The time is 19:00 from the test of the boards plus the ten seconds of the boss fight. Adding
    // to the clock in an earlier test changes this line.
    expect(await answer(new Union_Get_Log_Req())).toEqual([expect.stringMatching(/^2026-05-10 19:00:10 .+\n/)]);
    await answer(new Farwar_Enter_Req());
    await answer(new Farwar_Start_Req(), 1);
    // A stage has to be started before it can be won, and the won one then appears in `finish`.
    expect((await answer(new Farwar_Win_Req(), 1))[0].finish).toEqual([1]);
    await answer(new Farwar_Start_Req(), 2);
    // Ending stage 2 without a win must release its lock. Joined to text, empty strings, null and
    // undefined all look the same, so any of them counts as free.
    expect((await answer(new Farwar_Finish_Req(), 2))[0].lock.join("")).toBe("");
    await answer(new Union_Kick_Req(), friend.uid);
    // He was removed just before, so he has to apply and be accepted once more to be a member who
    // can take over the guild.
    await join(friend);
    await answer(new Union_Agreeapply_Req(), friend.uid);
    // Hands the guild to the friend, so that the player can quit and the guild goes on without
    // him.
    await answer(new Union_Cession_Req(), friend.uid);
    await answer(new Union_Quit_Req());
    expect(union.isJoin).toBe(false);
    // The player has left, so the notice must be refused.
    expect(await ask(new Union_Notice_Req(), "…")).toBeNull();
    await answer(new Union_CheckCreate_Req(), "西蜀");
    // A second guild is needed for the dismissal, as the first one now belongs to the friend.
    await answer(new Union_Create_Req(), "西蜀");
    await answer(new Union_Dismiss_Req());
});

test("the staff, in place of the player", async () => {
    // Sent while the player is still logged in, since the login below replaces his session. Nobody
    // waits for it; the count at the end of this test shows that it arrived.
    new Zhibiao_Add_Req().send(1, 101);
    // The name and password come from `staffedFile`. From here on, requests go out in the name of
    // the staff.
    await answer(new Gm_Login_Req(), "warden", password);
    await answer(new Gm_Add_SystemMail_Req(), "公告", "。", "1001&5");
    // The next test looks for this mail by its title and claims both of its goods.
    await answer(new Gm_add_PersonMail_Req(), 1, uid, "包子", "趁热。", "1001&5|1008&1");
    await answer(new Gm_Add_MassMail_Req(), 1, [uid, friend.uid], "多谢", "。", "1001&1");
    // Board 0 is the one on which the player entered his 900 points.
    expect((await answer(new Gm_Rank_Req(), 0))[0].map(entry => entry.uid)).toContain(uid);
    await answer(new Gm_Black_Req(), 0, uid);
    await answer(new Gm_Topic_Req(), "三国");
    // No chat message was sent in this file, so the list is empty.
    expect(await answer(new Gm_Chat_Getall_Req())).toEqual([[]]);
    await answer(new Gm_Chat_Addblack_Req(), third.uid, 1);
    await answer(new Gm_Chat_Delblack_Req(), third.uid);
    await answer(new Gm_Forbid_Req(), third.uid, true);
    expect(game.said.at(-1)).toBe("audio:AUDIO_ERROR");
    await answer(new Gm_Copy_Req(), 1, friend.uid, 1, third.uid);
    const [uids] = await answer(new Zhibiao_Uid_Req(), "2026-05-10");
    expect(uids).toContain(uid);
    // Asks for the same 1 and 101 that were sent at the top of this test. Of all the uids of that
    // day, just one has reported them.
    expect(await answer(new Zhibiao_Count_Req(), uids, "2026-05-10", 3, 1, 101)).toEqual([[uids.length, 1]]);
});

test("the developer's login, with the mail that came meanwhile", async () => {
    // Takes the client back from the staff's session to the player by his uid alone, without a
    // password.
    await answer(new Login_Uid_Req(), String(uid));
    // The scene changes some time after the reply has been accepted, so the test has to wait for
    // it.
    await expect.poll(() => game.said.at(-1)).toBe("scene:home");
    const mail = MailProxy.instance.list.find(one => one.info.title === "包子")!;
    const [rewards] = await answer(new Mail_Reward_Req(), mail.info.id);
    // The goods written as "1001&5|1008&1" come as two rewards, in the same order.
    expect(rewards.map(({ id, amount }) => [id, amount])).toEqual([
        [1001, 5],
        [1008, 1],
    ]);
    // Removed only after its goods were taken.
    await answer(new Mail_Remove_Req(), mail.info.id);
    // The spaces around the code are meant: a code typed with them must still be accepted.
    expect((await answer(new Exchange_Req(), " roast "))[0][0].amount).toBe(88);
});

// Has to stay the last test and cannot pass when run alone, because the tests above fill `sent`.
test("no request was left out", async () => {
    // These two are exempt from the check. `Zhibiao_Add_Req` is sent nevertheless, in the test of
    // the staff.
    const beside = ["Zhibiao_Add_Req", "Server_Time_Req"];
    // Comparing with an empty list makes a failure print the names of the requests that no test
    // sends. A new request file fails here until a test uses it.
    expect(classes.filter(name => !sent.has(name) && !beside.includes(name))).toEqual([]);
});
