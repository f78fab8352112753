/*
 * Builds sample screens of the social windows from invented data, without a server. The default
 * export maps a skin name to a function that puts that screen up when called. Chat screens fill
 * the proxies first and then open the real hall panel; leaderboards skip their panels and put a
 * view into a bare RankUI by hand. Each starts from exampleLord, so the player's own data exists
 * before a view reads it.
 */
import { RankReward } from "../config/ids/Board";
import { Layers } from "../core/Layers";
import { place } from "../engine/Place";
import { Time } from "../engine/Time";
import { exampleLord } from "../lobby/exampleLord";
import { ChatData } from "../model/chat/ChatData";
import { ChatProxy } from "../model/chat/ChatProxy";
import { FriendData } from "../model/chat/FriendData";
import { FriendProxy } from "../model/chat/FriendProxy";
import { UnionProxy } from "../model/union/UnionProxy";
import { FriendApplyData } from "../net/req/chat/FriendApplyData";
import { RankData } from "../net/req/rank/RankData";
import { RankProxy } from "../net/req/rank/RankProxy";
import { AccountVO } from "../net/store/AccountVO";
import { StoreProxy } from "../net/store/StoreProxy";
import { ChatHallPanel } from "./chat/ChatHallPanel";
import type { ChatHallUI } from "./chat/ChatHallUI";
import { ChatApplyUI } from "./friend/ChatApplyUI";
import type { ARankUI } from "./rank/ARankUI";
import { RankBrUI } from "./rank/RankBrUI";
import { RankHellUI } from "./rank/RankHellUI";
import { RankPetUI } from "./rank/RankPetUI";
import { RankRewardPanel } from "./rank/RankRewardPanel";
import { RankUI } from "./rank/RankUI";

const ME = 7;

/** A lord in the middle of a chat, without a server. */
function chat(): ChatHallPanel {
    exampleLord();
    // Gives the player the uid ME, which the sample messages below use for his own lines.
    StoreProxy.instance.cache.account = new AccountVO({ uid: ME, username: "zhoucang", password: "" } as never);
    // The content array is positional: type, param, name, text, a number derived from the uid, and
    // vip.
    const say = (uid: number, name: string, text: string, vip = 0, type = 0, param = 0): ChatData =>
        new ChatData({ sid: 1, uid, time: "", content: [type, param, name, text, 10 + uid, vip] });
    const [everybody, friends, guild] = ChatProxy.instance.handles;
    ChatProxy.instance.topic = "你家主公，今天被谁气到了？";
    everybody.list = [
        say(1, "常山<赵>子龙", "幽冥塔三十层怎么打？", 3),
        say(2, "卖草鞋的", "带两个奶妈。"),
        say(ME, "周扛刀", "奶妈也会哭的。", 12),
        say(3, "江东小霸王孙伯符", "吕布又跑了，谁看见他往哪边去了？三十个字的话要放得下才行啊。", 1),
        say(ME, "周扛刀", "没看见。"),
        say(4, "貂蝉本人", "在我这儿排队呢。", 8),
        say(5, "阿斗", "困"),
    ];
    // Here type is 1 and param is the other side's uid: 2 writes to 7, and 7 answers to 2.
    friends.list = [
        say(2, "卖草鞋的", "明天一起打军团关？", 0, 1, ME),
        say(ME, "周扛刀", "几点？", 12, 1, 2),
        say(2, "卖草鞋的", "中午。", 0, 1, ME),
    ];
    guild.list = everybody.list.slice(0, 3);
    FriendProxy.instance.list = [
        new FriendData(2, "卖草鞋的", 1),
        new FriendData(4, "貂蝉本人", 1),
        new FriendData(5, "江东小霸王孙伯符", 0),
    ];
    FriendProxy.instance.setDotEnable(4);
    // Set by hand, since no reply will deliver the friends.
    FriendProxy.instance.listLoaded = true;
    const hall = new ChatHallPanel();
    hall.show();
    return hall;
}

/** A leaderboard in its window, with the player at the fourth place. */
const board = (tab: 0 | 1 | 2, newUI: () => ARankUI, extra: (place: number) => unknown[], own: number) => (): void => {
    exampleLord();
    const window = new RankUI();
    // Pressing the tab only changes its look and reports the index; no RankPanel listens, so the
    // board is added below. The handler gets null for the event.
    window[`btnTab${tab}`].emit("pointerdown", null as never);
    const view = window.group.addChild(newUI());
    const names = ["常山赵子龙", "卖草鞋的", "江东小霸王孙伯符", "周扛刀", "阿斗"];
    const rows = Array.from({ length: 12 }, (_, i) => {
        // Same order as the extras sent by RankChildPanel.submit, with the board's own numbers
        // from index 4 on.
        const entry = [names[i % 5], 90 - i, 129_000 - 7000 * i, 601 + i, ...extra(i)];
        // The index is zero-based and the place is one more. The first score, 12,000,000, is above
        // the limit of RankBrItem and is shortened; the second, 6,000,000, is written in full.
        return new RankData(i + 1, { value: i, score: Math.floor(12_000_000 / (i + 1)), extra: JSON.stringify(entry) });
    });
    // Rank 4 makes the reward box visible. On the tower board the fourth row has index 3 and floor
    // 90 - 15 = 75, equal to the own value passed in.
    view.initilize(rows, 4, own);
    place(window, { centerX: 0, centerY: 0 });
    Layers.popLayer.addChild(window);
};

export default {
    CHAT_HALL_UI: () => void chat(),
    CHAT_FRIEND_UI: () => void (chat().UI as ChatHallUI).btnTab1.emit("pointerdown", null as never),
    CHAT_UNION_UI: () => {
        const hall = chat();
        // Set before the press, so the tab's handler already finds it.
        UnionProxy.instance.enterID = 1;
        (hall.UI as ChatHallUI).btnTab2.emit("pointerdown", null as never);
    },
    CHAT_APPLY_UI: () => {
        exampleLord();
        const view = new ChatApplyUI();
        // The time is given in seconds, counted back from now: the three samples applied 20
        // seconds, under 7 minutes and over a day ago.
        const apply = (uid: number, nickname: string, seconds: number): FriendApplyData =>
            new FriendApplyData(JSON.stringify({ uid, nickname, level: 30, vip: 0, time: Time.now() / 1000 - seconds }));
        view.initilize([apply(1, "江东小霸王孙伯符", 20), apply(2, "卖草鞋的", 400), apply(3, "阿斗", 100_000)]);
        place(view, { centerX: 0, centerY: 0 });
        Layers.popLayer.addChild(view);
    },
    RANK_BR_UI: board(
        0,
        () => new RankBrUI(),
        () => [],
        98_210,
    ),
    RANK_HELL_UI: board(
        1,
        () => new RankHellUI(),
        place => [90 - 5 * place],
        75,
    ),
    RANK_PET_UI: board(
        2,
        () => new RankPetUI(),
        () => [],
        31_000,
    ),
    RANK_REWARD_UI: () => {
        exampleLord();
        // The panel shows itself inside initilize, so it needs no placing here.
        new RankRewardPanel().initilize(RankProxy.instance.getList(RankReward.POWER));
    },
};
