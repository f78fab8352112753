/*
 * Describes the popups for logging in, registering and entering a real name with its ID number, as
 * plain data built once when the module loads. Nothing here reacts to a tap; the names given to
 * the parts are the handles for other code. The login popup lays groupMenu and group over the same
 * area, so one has to be hidden while the other is in use.
 */
import { actions, popup } from "../kit";
import { gold, jade, wood } from "../kitButtons";
import { column, named, type Part, put, row, stack } from "../kitLayout";
import type { TextStyleName } from "../kitText";
import { input, words } from "../kitText";

/** What the field is for, and the field. */
const line = (text: string, field: Part, style: TextStyleName = "name"): Part => row(words(text, style, { w: 74, align: "right" }), field);

/**
 * The size stands after the spread, so it wins over a size from inside. Without an outline the key
 * is left out altogether, not passed as undefined.
 */
const choice = (name: string, key: string, text: string, colour: string, outline?: string): Part => ({
    ...named(
        name,
        stack(
            { is: "image", key },
            put(words(text, "name", { size: 20, colour, ...(outline && { outline }) }), { centerX: 0, centerY: -2 }),
        ),
    ),
    w: 250,
    h: 50,
    middle: true,
});

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * The two buttons of groupMenu have their centres at -44 and 18, thus 62 apart; with a height of
 * 50 each, 12 stay free between them.
 */
export const ACCOUNT_UI = popup("登录", "S", [
    stack(
        put(
            named(
                "groupMenu",
                stack(
                    put(choice("btnTap", "BTN_JADE_png", "TapTap登录", "#fbfff0", "#245409"), { centerX: 0, centerY: -44 }),
                    put(choice("btnAccount", "BTN_GOLD_png", "账号登录", "#fffdf0", "#7a3206"), { centerX: 0, centerY: 18 }),
                    put(words("头一回来？进去点“注册账号”。", "note", { size: 14 }), { centerX: 0, bottom: 2 }),
                ),
            ),
            fill,
        ),
        put(
            named(
                "group",
                column(
                    line("账号", input("txtName", "6到12位，字母开头", 12)),
                    line("密码", input("txtPwd", "请输入密码", 64, 250, true)),
                    actions(wood("btnReg", "注册账号"), gold("btnOK", "登录")),
                ),
            ),
            fill,
        ),
    ),
]);

/**
 * The names txtName and btnOK occur in ACCOUNT_UI too: they are unique within one popup, not
 * across them.
 */
export const ACCOUNT_REG_UI = popup(
    "注册账号",
    [450, 320],
    [
        line("账号", input("txtName", "6到12位，字母开头", 64)),
        line("密码", input("txtPwd0", "6到12位，字母开头", 64, 250, true)),
        line("再输一遍", input("txtPwd1", "和上面一样", 64, 250, true)),
        actions(gold("btnOK", "注册")),
    ],
);

export const CERT_UI = popup(
    "实名认证",
    [450, 310],
    [
        words("按照规定，进入游戏前请先完成实名认证。<br>信息只用来核对年龄，不会保存。", "note", { h: 42 }),
        line("姓名", input("txtName", "证件上的姓名", 20)),
        line("身份证号", input("txtNum", "18位号码", 24)),
        actions(jade("btnSubmit", "提交认证")),
    ],
    { close: "beside" },
);
