/*
 * Lays out the way through the realms: a gate, a map that code fills with stages, a menu for
 * switching between realms, and the windows to enter or sweep a stage. The map's `imgBG` has no
 * picture key here, so code must supply one for each realm. Both kinds of stage marker take their
 * stars and danger sign from the same helpers in `../stageMap`, so a change there reaches both.
 */
import { board, framed, screen, wayOut } from "../kit";
import { dotted, icon, image, round } from "../kitButtons";
import { listGround } from "../kitCells";
import { hole, put, row, skin } from "../kitLayout";
import { label } from "../kitText";
import { danger, mapName, nameBoard, starBar, threeStars } from "../stageMap";
import { stageEnter, stageSweep } from "../stageWindows";

/** The gate; code hangs the lock before it. */
export const REALM_ENTRY_UI = screen(
    { is: "image", key: "REALM_ENTRY_BG_jpg", touch: "self" },
    put(image("BTN_CLOSE_png", 46, 48, "btnClose"), { left: 12, top: 10 }),
);

/** The map of a realm, as wide as the screen; stages, boxes and ways are put in by code. */
export const REALM_WORLD_UI = screen(
    { is: "image", name: "imgBG", touch: "self" },
    hole("groupTown"),
    ...mapName,
    starBar("imgBar"),
    put(
        {
            ...row(
                round("btnCamp", "noto:crossed-swords", "武将"),
                dotted(round("btnDepot", "noto:backpack", "仓库", "gold"), "imgDotDepot"),
                dotted(round("btnPack", "noto:scroll", "锦囊", "silk"), "imgDotPack"),
                round("btnPet", "noto:paw-prints", "宠物", "jade"),
            ),
            gap: 4,
        },
        { right: 92, bottom: 8 },
    ),
    put(round("btnWorld", "noto:television", "换台", "red", 68), { right: 10, bottom: 8 }),
);

/** Its foot is at (40, 65). */
export const REALM_TOWN_ITEM0 = skin(
    80,
    130,
    put({ is: "image", name: "imgTown", key: "BTN_REALM_MINI_png", w: 84, h: 76 }, { left: 0, top: 0 }),
    threeStars(11, 68, 20),
    danger(58, 6),
);

/** With the name of the stage; its foot is at (47, 90). */
export const REALM_TOWN_ITEM1 = skin(
    94,
    180,
    put({ is: "image", name: "imgTown", key: "BTN_REALM_LARGE_png", w: 100, h: 102 }, { left: 0, top: 0 }),
    nameBoard(92),
    threeStars(15, 116, 22),
    danger(72, 8),
);

/** Code lays the list at (35, 96), 200 x 400. */
export const REALM_MENU_UI = skin(
    270,
    540,
    put(framed(250, 466, []), { left: 10, top: 46 }),
    put(board("换台"), { left: 30, top: 32 }),
    listGround(35, 96, 200, 400),
    wayOut({ centerX: 0, top: 517 }),
);

/**
 * A row as wide as the menu's list, 200. `imgKuang` lies over the plain card and isn't wrapped in
 * `hidden`, so a new row shows it until code turns it off.
 */
export const REALM_MENU_ITEM = skin(
    200,
    70,
    { is: "image", key: "CARD_png" },
    { is: "image", name: "imgKuang", key: "CARD_ON_png" },
    put(icon("noto:television", 40), { left: 12, top: 14 }),
    put(label("txtName", "name", { w: 130, size: 18, align: "left" }), { left: 62, top: 10 }),
    put(image("LABEL_STAR_png", 20), { left: 61, top: 39 }),
    put(label("txtStar", "note", { w: 80, size: 14, align: "left" }), { left: 84, top: 39 }),
);

/**
 * The keys are what `stageEnter` asks for, and the values are the part names used in this window.
 */
export const REALM_ENTER_UI = stageEnter({ enemies: "scrollEnemy", drops: "scrollDrop", stars: "txtStar" }, "小台不掉东西，首胜有赏。");

/**
 * Names again go by role: `lord` gets `txtExp0` and `hero` gets `txtExp1`, so swapping them would
 * swap the two figures.
 */
export const REALM_SWEEP_UI = stageSweep({ amount: "txtChoose", energy: "txtNeed", lord: "txtExp0", hero: "txtExp1" });
