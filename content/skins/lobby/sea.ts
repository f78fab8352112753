import { screen } from "../kit";
import { image, knob, red } from "../kitButtons";
import { glass } from "../kitCells";
import { hole, named, put, stack } from "../kitLayout";
import { label, words } from "../kitText";

/** Code lays seven by seven cells of 102 x 68 into `groupTile`, the first at (72, 57). */
export const YHTX_GAME_UI = screen(
    put({ is: "image", key: "FUBEN_MAP_BG_jpg", w: 1600, h: 540, touch: "self" }, { centerX: 0, top: 0 }),
    put(
        {
            ...stack(
                put({ is: "rect", colour: "#2a100b", radius: 16, w: 734, h: 496 }, { left: 11, top: 13 }),
                put({ is: "rect", colour: "#d9993a", radius: 14, w: 730, h: 492 }, { left: 13, top: 15 }),
                put({ is: "rect", colour: "#1f7fc0", radius: 11, w: 724, h: 486 }, { left: 16, top: 18 }),
                put(hole("groupTile", 960, 540), { left: 0, top: 0 }),
                put({ ...glass(), w: 196, h: 384 }, { left: 752, top: 72 }),
                put(words("远航探险", "title"), { left: 790, top: 86 }),
                put(label("txtLeft", "light", { w: 130, h: 60, size: 20, line: 28 }), { left: 768, top: 136 }),
                put(knob("btnAdd", "ADD"), { left: 898, top: 158 }),
                put({ ...red("btnMove", "开船", "L", 150), middle: true }, { left: 775, top: 232 }),
                put(label("txtTip", "bright", { w: 180, h: 50, size: 18, text: "随风漂着……" }), { left: 760, top: 232 }),
                put(
                    {
                        ...named(
                            "btnAuto",
                            stack(
                                put(words("自动开船", "light", { size: 17 }), { left: 8, top: 8 }),
                                put(image("RADIO_SWITCH0_png", 70, 35, "imgAuto"), { left: 96, top: 3 }),
                            ),
                        ),
                        w: 176,
                        h: 42,
                        middle: true,
                    },
                    { left: 762, top: 312 },
                ),
                put(words("按住格子，<br>看看那里有什么。", "light", { size: 15, line: 22 }), { left: 790, top: 378 }),
                put(knob("btnHelp", "HELP"), { left: 862, top: 12 }),
                put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { left: 904, top: 8 }),
            ),
            w: 960,
            h: 540,
        },
        { centerX: 0, top: 0 },
    ),
);
