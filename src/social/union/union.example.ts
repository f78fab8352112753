/*
 * Sets up the guild's windows with invented data, so that they can be viewed without a server. The
 * default export maps a layout's name to a function without arguments that prepares the state and
 * shows the view. Most entries go through one of two helpers: tab puts a view into the hall and
 * fills it by hand, house opens a whole panel. Both call lead first, which writes the lord,
 * account, guild and goods into the shared proxies.
 */
import { UnionGoal } from "../../config/ids/Progress";
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { AssetDict } from "../../core/load/AssetDict";
import type { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { place } from "../../engine/Place";
import { exampleLord } from "../../lobby/exampleLord";
import { GoodProxy } from "../../model/good/GoodProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { RankUnionData } from "../../model/union/RankUnionData";
import { UnionData } from "../../model/union/UnionData";
import { UnionProxy } from "../../model/union/UnionProxy";
import { UnionTaskProxy } from "../../model/union/UnionTaskProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { UnionApplyData } from "../../net/req/union/UnionApplyData";
import { AccountVO } from "../../net/store/AccountVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { UnionApplyUI } from "./UnionApplyUI";
import { UnionAttPanel } from "./UnionAttPanel";
import { UnionCessionPanel } from "./UnionCessionPanel";
import { UnionCreatePanel } from "./UnionCreatePanel";
import { UnionDonatePanel } from "./UnionDonatePanel";
import { UnionHallUI } from "./UnionHallUI";
import { UnionInforUI } from "./UnionInforUI";
import { UnionJoinUI } from "./UnionJoinUI";
import { UnionMemberUI } from "./UnionMemberUI";
import { UnionShopPanel } from "./UnionShopPanel";
import { UnionTaskPanel } from "./UnionTaskPanel";

/**
 * The account's uid and also that of the first member, which makes the player the guild's leader.
 */
const ME = 1;
/**
 * Milliseconds, the unit of the clock's stamp.
 */
const HOUR = 3_600_000;
const NAMES = [
    "周扛刀",
    "江东小霸王孙伯符",
    "卖草鞋的",
    "阿斗",
    "常山赵子龙",
    "貂蝉本人",
    "诸葛村夫",
    "张翼德卖肉",
    "曹老板",
    "小乔",
    "董胖子",
    "庞统",
    "许褚",
];

/** A lord who leads a guild, without a server. */
function lead(level = 60): UnionData {
    exampleLord(level);
    // Just three fields are given; the cast lets the incomplete object through the type check.
    StoreProxy.instance.cache.account = new AccountVO({ uid: ME, username: "zhoucang", password: "" } as never);
    const now = TimeProxy.instance.cur.stamp;
    // Index 0 gets level 1, indices 1 and 2 level 2, the others 3. Merit falls by 310 a member, so
    // the thirteenth (i = 12) still has 4200 - 3720 = 480. The eight skin ids repeat: i = 9 takes
    // the second again, and extra becomes "[607]".
    const guild = new UnionData({
        union_id: 1024,
        unionname: "三国扛把子互助会",
        exp: 2600,
        notice: "今晚八点打军团战，第七关留给阿斗练手。",
        create_time: "2026-05-10 12:00:00",
        applyNum: 2,
        members: NAMES.map((nickname, i) => ({
            ...{ uid: ME + i, nickname, level: i ? (i < 3 ? 2 : 3) : 1, merit: 4200 - 310 * i, battlerate: 12_900_000 - 880_000 * i },
            time: "2026-05-10 12:00:00",
            extra: JSON.stringify([[601, 607, 612, 606, 615, 609, 410, 413][i % 8]]),
        })),
    });
    // Replaces the fixed date with times relative to now. The last member, i = 12, was seen 7.2
    // hours ago, which stays under the eight hours after which showMembers leaves normal members
    // out.
    for (const [i, member] of guild.members.entries()) member.time = now - i * HOUR * 0.6;
    UnionProxy.instance.data = guild;
    LordProxy.instance.setUnion(true);
    for (const [good, amount] of [
        [1000, 1_234_567],
        [1017, 860],
        [1022, 95],
    ])
        GoodProxy.instance.addItem(good, amount, false);
    SceneManager.willSave = false;
    return guild;
}

const show = (view: LayoutEUI): void => {
    place(view, { centerX: 0, centerY: 0 });
    Layers.popLayer.addChild(view);
};

/** A tab in its hall, which a server would fill. */
const tab =
    <UI extends LayoutEUI>(index: 0 | 1 | 2, newUI: () => UI, fill: (view: UI, guild: UnionData) => void) =>
    (): void => {
        const guild = lead();
        const hall = new UnionHallUI();
        hall.initilize(guild);
        // Imitates a tap, so the hall marks the tab by its own handler. The event is null, so a
        // handler that reads it would fail here.
        hall[`btnTab${index}`].emit("pointerdown", null as never);
        const view = hall.addChild(newUI());
        // Counted from the hall's corner, as the view is its child.
        view.position.set(70, 133);
        fill(view, guild);
        show(hall);
    };

/**
 * Takes a factory and not a finished panel, so that lead has filled the proxies before any
 * constructor reads them.
 */
const house = (newPanel: () => { show(): void }) => (): void => {
    lead();
    newPanel().show();
};

/**
 * The tuples go to the constructor of UnionApplyData as they are, so their order must match what
 * it expects.
 */
const APPLICANTS: [string, number, number, number, number][] = [
    ["江东小霸王孙伯符二号机啊", 12, 88, 12_345_678, 31],
    ["卖草席的", 0, 21, 34_500, 32],
];

export default {
    UNION_UI: () => {
        lead();
        // The jump waits in the callback until the home group has been checked.
        AssetDict.checkGroup(ConstData.GROUP_HOME, () => void SceneManager.instance.jump(SceneID.UNION));
    },
    UNION_INFOR_UI: tab(
        0,
        () => new UnionInforUI(),
        view => {
            // Hours run from 10 to 19 and then start over, and the gain cycles through 10, 15 and
            // 20: i = 11 gives 11:20:31 and +20.
            const lines = NAMES.map((name, i) => `2026-05-10 1${i % 10}:20:31 ${name}捐献，军团经验+${10 + 5 * (i % 3)}`);
            view.showLog(lines.join("\n"));
            view.refreshUnion();
        },
    ),
    UNION_MEMBER_UI: tab(
        1,
        () => new UnionMemberUI(),
        (view, { members }) => view.initilize(members),
    ),
    UNION_APPLY_UI: tab(
        2,
        () => new UnionApplyUI(),
        view => view.initilize(APPLICANTS.map(applicant => new UnionApplyData(applicant))),
    ),
    UNION_CESSION_UI: house(() => new UnionCessionPanel({ refreshUnion: () => {} })),
    UNION_DONATE_UI: house(() => new UnionDonatePanel()),
    UNION_ATT_UI: house(() => new UnionAttPanel()),
    UNION_SHOP_UI: house(() => new UnionShopPanel()),
    UNION_TASK_UI: () => {
        lead();
        // Has to stand between lead and show, which is why house is not used: the progress must
        // exist before the panel lists the tasks.
        UnionTaskProxy.instance.addProcess(UnionGoal.DONATION, 2);
        new UnionTaskPanel().show();
    },
    UNION_CREATE_UI: house(() => new UnionCreatePanel()),
    UNION_JOIN_UI: () => {
        // Sets up the lord alone, without lead, as the list of guilds to join is meant for a lord
        // who has none.
        exampleLord();
        const view = new UnionJoinUI();
        // Ten of the names become guilds of falling rank. The last, i = 9, gets 10 - 9 = 1, 47 -
        // 27 = 20 and a score of 48,000,000; the second alone has apply set to 1.
        const guilds = NAMES.slice(0, 10).map((name, i) => {
            const extra = JSON.stringify([`${name}的军团`, name, 10 - i, 47 - 3 * i]);
            return new RankUnionData(i + 1, { value: i + 1, score: 129_000_000 - 9_000_000 * i, extra, apply: i === 1 ? 1 : 0 });
        });
        view.initilize(guilds);
        show(view);
    },
};
