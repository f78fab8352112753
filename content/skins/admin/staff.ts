/*
 * Describes the windows with which staff log in, send mail, read rankings, lock accounts, copy
 * saves, set a topic and watch the chat. All of it is plain data built once when the module loads;
 * nothing here reacts to a tap. Small helpers give the windows one look: a labelled field becomes
 * a part, parts go into a popup, and only the login and the menu are also laid over the
 * full-screen picture. Parts carry names such as "txtUid", some repeated across windows, so a name
 * is only unique within its own window or list entry.
 */
import type { SkinNode } from "../../../src/engine/Theme";
import { actions, centred, popup, screen } from "../kit";
import { gold, jade, red, wood } from "../kitButtons";
import { listGround } from "../kitCells";
import { type Part, put, row, skin } from "../kitLayout";
import { input, label, words } from "../kitText";

/** A window before a picture of its own. */
const office = (window: SkinNode): SkinNode => screen({ is: "image", key: "UI_SCREEN_BG6_jpg", touch: "self" }, centred(window));

/**
 * Shared by all windows but the login, which passes its own options without a close button. "as
 * const" keeps the two words as literal types; otherwise they would widen to string.
 */
const BUTTON = { close: "button", frame: "WOOD" } as const;

/** What a field is for, and the field. */
const line = (text: string, field: Part, w = 74): Part => row(words(text, "name", { w, align: "right" }), field);

/**
 * With close set to null, the login button is the only button of this window.
 */
export const GM_LOGIN_UI = office(
    popup(
        "管理登录",
        "S",
        [
            line("账号", input("txtUser", "管理员账号", 32)),
            line("密码", input("txtPwd", "管理员密码", 64, 250, true)),
            actions(gold("btnLogin", "登录", "L", 160)),
        ],
        { close: null, frame: "WOOD" },
    ),
);

/**
 * The gap stands after the spread because it must replace whatever gap the row brings. Four
 * buttons of 190 and three gaps of 28 take 844, which fits the menu's width of 920.
 */
const tools = (...buttons: Part[]): Part => ({ ...row(...buttons), gap: 28 });

export const GM_UI = office(
    popup(
        "管理台",
        [920, 300],
        [
            tools(
                wood("btnMailSys", "全服邮件", "L", 190),
                wood("btnMailOne", "个人邮件", "L", 190),
                wood("btnMass", "群发邮件", "L", 190),
                wood("btnTopic", "聊天话题", "L", 190),
            ),
            tools(
                wood("btnRank", "排行榜", "L", 190),
                wood("btnAccount", "封号解封", "L", 190),
                wood("btnCopy", "复制存档", "L", 190),
                wood("btnChat", "聊天监控", "L", 190),
            ),
        ],
        BUTTON,
    ),
);

/** Code lays the attachments of 360 x 280 at (532, 124). */
const letter = (title: string, address: Part[]): SkinNode => {
    const lines = [
        ...address,
        line("标题", input("txtTitle", "标题", 50, 360)),
        line("内容", input("txtContent", "正文", 500, 360)),
        line("附件", row(input("txtGood", "物品&数量|物品&数量", 500, 262), jade("btnAdd", "添加", "M", 88))),
    ];
    // Lines are 42 high and 54 apart: five of them start at 96, 150, 204, 258 and 312, and the
    // last ends at 354, well above the send button at 436. Width and height follow the spread to
    // override the row's own. 62 + 446 ends at 508, left of the attachments at 532.
    return popup(
        title,
        "L",
        [
            ...lines.map((part, i) => put({ ...part, w: 446, h: 42 }, { left: 62, top: 96 + 54 * i })),
            put(words("附件清单", "note"), { left: 532, top: 92 }),
            listGround(532, 124, 360, 280),
            put(gold("btnSend", "发送", "L", 170), { left: 395, top: 436 }),
        ],
        BUTTON,
    );
};

/**
 * Here uid is the prompt shown in the empty field, not an id, and most is the limit of its text.
 */
const address = (uid: string, most: number): Part[] => [
    line("区服", input("txtServer", "区服号", 6, 360)),
    line("玩家", input("txtUid", uid, most, 360)),
];

/**
 * Without address lines this window has no "txtServer" and no "txtUid", so code shared with the
 * other two letters can't count on them.
 */
export const GM_MAIL_SYSTEM_UI = letter("全服邮件", []);
export const GM_MAIL_PERSON_UI = letter("个人邮件", address("玩家ID", 12));
/**
 * The same single field takes a whole list here, hence the higher limit: 384 ids of 12 characters
 * with their commas need 4991.
 */
export const GM_MASS_UI = letter("群发邮件", address("玩家ID，用英文逗号隔开", 5000));

/**
 * An attachment in the letter's list, exactly as wide as that list; seven of them fill its height
 * of 280 if they touch.
 */
export const GM_MAIL_ITEM = skin(
    360,
    40,
    put({ is: "image", key: "CARD_png", w: 360, h: 40 }, { left: 0, top: 0 }),
    put(label("txt", "name", { w: 250, align: "left" }), { left: 12, top: 8 }),
    put(red("btnDel", "删除", "S", 72), { left: 280, top: 3 }),
);

/** Code lays the entries of 900 x 300 at (30, 160). */
export const GM_RANK_UI = popup(
    "排行榜",
    "XL",
    [
        put({ ...line("榜号", row(input("txtID", "榜号", 4, 200), gold("btnRead", "读取", "M"))), w: 420, h: 42 }, { left: 270, top: 76 }),
        put(words("0战力　1对决　2世界首领　3斗鸟场　4伏击战　5地下城　6幽冥塔　7宠物　8擂台", "note"), { centerX: 0, top: 126 }),
        listGround(35, 160, 890, 300),
    ],
    BUTTON,
);

/**
 * Two entries fit side by side in the list's 900, with 30 to spare. The text ends at 350, just
 * before the button at 360.
 */
export const GM_RANK_ITEM = skin(
    435,
    62,
    put({ is: "image", key: "CARD_png", w: 435, h: 62 }, { left: 0, top: 0 }),
    put(label("txtInfo", "text", { w: 340, h: 56, size: 13, line: 19, align: "left" }), { left: 10, top: 3 }),
    put(red("btnBlack", "封榜", "S", 66), { left: 360, top: 14 }),
);

const form = (title: string, size: [number, number], ...parts: Part[]): SkinNode => popup(title, size, parts, BUTTON);

export const GM_FORBID_UI = form(
    "封号解封",
    [430, 230],
    line("玩家", input("txtID", "玩家ID", 12)),
    actions(red("btnLock", "封号"), jade("btnUnlock", "解封")),
);

/**
 * Source above, target below. Both rows use the same widths, so that server and player stand under
 * each other and a swapped pair is easily noticed.
 */
export const GM_COPY_UI = form(
    "复制存档",
    [520, 280],
    row(words("从", "name"), input("txtFromSid", "区服号", 6, 140), input("txtFromUid", "玩家ID", 12, 220)),
    row(words("到", "name"), input("txtToSid", "区服号", 6, 140), input("txtToUid", "玩家ID", 12, 220)),
    actions(gold("btnConfirm", "复制")),
);

export const GM_TOPIC_UI = form("聊天话题", [560, 230], input("txt", "大家今天聊什么？", 100, 480), actions(gold("btnOK", "发布")));

/** Code lays the lines of 930 x 400 at (15, 112). */
export const GM_CHAT_UI = form(
    "聊天监控",
    [936, 524],
    put(
        {
            ...row(
                words("玩家", "name"),
                input("txtUid", "玩家ID", 12, 200),
                jade("btnFree", "解除禁言", "M", 120),
                wood("btnReset", "刷新", "M"),
            ),
            ...{ w: 600, h: 42 },
        },
        { left: 180, top: 60 },
    ),
);

/**
 * Buttons of 64 at steps of 68 leave 4 between them: they start at 572, 640, 708, 776 and 844, and
 * the last ends at 908, inside the card's edge at 917.
 */
const ban = (index: number, text: string): Part => put(red(`btnBan${index}`, text, "S", 64), { left: 572 + 68 * index, top: 15 });

/**
 * The order of the durations sets the names: "btnBan0" is two hours and "btnBan4" thirty days, so
 * inserting one in the middle renames those after it. The text ends at 564, which leaves 8 before
 * the first button.
 */
export const GM_CHAT_ITEM = skin(
    925,
    62,
    put({ is: "image", key: "CARD_png", w: 904, h: 62 }, { left: 13, top: 0 }),
    put(label("txtInfo", "text", { w: 540, h: 56, size: 13, line: 19, align: "left" }), { left: 24, top: 3 }),
    ...["2小时", "1天", "3天", "7天", "30天"].map((text, i) => ban(i, text)),
);
