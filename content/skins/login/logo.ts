/*
 * Builds the first screen with logo and health advice, and the popup that offers an update. In
 * that popup btnOK and groupBar share one centre, so the progress bar takes the place of the
 * button and the two must not be visible together.
 */
import { popup, screen } from "../kit";
import { gold, image } from "../kitButtons";
import { bar } from "../kitCells";
import { column, named, put, stack } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * The break makes two lines of 28 characters each. At size 15 a line is about 420 wide, and two
 * lines of 26 need 52 of the height of 58.
 */
const ADVICE = "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。<br>适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。";

/**
 * The logo is centred by numbers, 120 + 560 + 120 = 800. The advice ends at 226 + 58 = 284, just
 * inside the group's height of 290, so a third line would need a taller group.
 */
export const SCENE_LOGO_UI = screen(
    put({ is: "image", key: "LOGO_BG_jpg" }, { left: 0, right: 0, top: 0, bottom: 0 }),
    put(
        {
            ...named(
                "group",
                stack(
                    put(image("LOGO_png", 560, 170), { left: 120, top: 0 }),
                    put(words("健康游戏忠告", "bright", { size: 18, spacing: 3 }), { centerX: 0, top: 196 }),
                    put(words(ADVICE, "light", { size: 15, line: 26, h: 58, outline: undefined, colour: "#e8c9a0" }), {
                        centerX: 0,
                        top: 226,
                    }),
                ),
            ),
            w: 800,
            h: 290,
        },
        // clear of the loading bar and its runner
        { centerX: 0, centerY: -84 },
    ),
);

/** New files for the native app. */
export const HOT_UPDATE_UI = popup(
    "更新",
    "S",
    [
        label("txt", "text", { w: 360, size: 16, h: 60 }),
        stack(
            put(gold("btnOK", "下载更新"), { centerX: 0, centerY: 0 }),
            put(
                { ...named("groupBar", column(bar("imgBar", 340), label("txtPer", "name", { w: 340 }))), w: 340, h: 50 },
                { centerX: 0, centerY: 0 },
            ),
        ),
    ],
    { close: null },
);
