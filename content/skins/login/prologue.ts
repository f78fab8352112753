/*
 * Builds the opening scene and the popup that asks for the player's name. The scene starts with
 * the plain room; groupTV and groupMain lie over it, both hidden, and other code reveals them.
 * Within groupTV the picture img1 is hidden too and covers img0 exactly, so showing it is enough
 * to replace the picture.
 */
import { actions, popup, scenery, screen } from "../kit";
import { gold, image } from "../kitButtons";
import { column, hidden, named, type Part, put, row, stack } from "../kitLayout";
import { input, words } from "../kitText";

/**
 * The position in the list gives both name and height: txt0 at 265, txt1 at 292, txt2 at 319.
 * Reordering the lines therefore changes which name belongs to which text.
 */
const LINES = ["话说天下大势", "分久必合，合久必分", "今晚大结局，千万别走开"];
const stage = { w: 960, h: 540 };
const wide = (key: string): Part => put(scenery(key, 1200), { centerX: 0, top: 0 });
const onScreen = { left: 66, top: 74 };

/** The room is there while the player still looks for a name. */
export const SCENE_PROLOGUE_UI = screen(
    wide("PROLOGUE_ROOM_jpg"),
    put(
        hidden({
            ...named(
                "groupTV",
                stack(
                    wide("PROLOGUE_ROOM_jpg"),
                    put(image("PROLOGUE_SHOW_jpg", 828, 392, "img0"), onScreen),
                    put(hidden(image("PROLOGUE_OFF_png", 828, 392, "img1")), onScreen),
                    ...LINES.map((text, i) =>
                        put(
                            { ...words(text, "light", { size: 21, colour: "#ffe9b0" }), name: `txt${i}` },
                            { centerX: 0, top: 265 + 27 * i },
                        ),
                    ),
                ),
            ),
            ...stage,
        }),
        { left: 0, top: 0 },
    ),
    put(hidden({ ...named("groupMain", stack(wide("PROLOGUE_CELLAR_jpg"))), ...stage }), { left: 0, top: 0 }),
);

/**
 * The column sets the order from top to bottom, and btnRand shares a row with the field txtInput.
 */
export const NAME_CREATE_UI = popup(
    "主公贵姓",
    "S",
    [
        column(
            words("廖化的花名册只剩最后一行，写上你的大名。", "note", { size: 14 }),
            row(input("txtInput", "请输入名字", 12), image("BTN_DICE_png", 48, 52, "btnRand")),
            actions(gold("btnOK", "就叫这个")),
        ),
    ],
    { close: null },
);
